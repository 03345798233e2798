// The hedge maze: a snail on the ramparts, clipped as high as a keep. The way up winds round its house.
import { svg, W, wrap } from '#kit/landscape.js'
import { circle, curve, group, limb, path, stroke } from '#kit/lib.js'
import { ball, block, clipped, cone, lawn, round } from '#kit/topiary.js'
import { archway, far, layers as garden, horizon, middle, peep } from '../backdrop.js'

/** Its foot at x, y; it creeps to the left. */
function snail(x, y) {
  const at = (points) => points.map(([a, b]) => [x + a, y + b])
  const around = (angle, reach) => [8 + Math.cos(angle) * reach, -176 + Math.sin(angle) * reach * 0.96]
  const house = clipped(at(Array.from({ length: 30 }, (_, i) => around((i * Math.PI) / 15 - 2, 166))), 13, 5, 0.16)
  const way = curve(at(Array.from({ length: 40 }, (_, i) => around(2.2 + i * 0.292, 132 * (1 - i / 39) ** 0.8 + 8))), { closed: false })
  const neck = limb(at([[-60, -34], [-150, -44], [-204, -92], [-226, -170]]), [56, 58, 50, 44], 12)
  const foot = clipped(at([[-180, -64], [60, -70], [190, -34], [262, 6], [-196, 8], [-206, -30]]), 13, 7, 0.16)
  const feeler = (a, b) => {
    const [u, v] = [x + a, y + b]
    return stroke(`M${x - 224} ${y - 186}Q${x + a / 2 - 116} ${v + 34} ${u} ${v}`, middle[0], 9) + ball(u, v - 6, 15, middle, 9, 8) + path(circle(u - 2, v - 6, 6), '#FFF9CE') + path(circle(u - 4, v - 5, 2.6), '#5C4058')
  }
  return (
    feeler(-262, -262) + feeler(-196, -276) + round(neck, [x - 256, y - 200, 230, 200], middle, { seed: 12, cut: 0.8 }) + round(foot, [x - 206, y - 70, 470, 80], middle, { seed: 15, cut: 0.86 }) +
    round(house, [x - 158, y - 336, 332, 320], middle, { leaf: 13, seed: 22, cut: 0.62 }) + stroke(way, middle[1], 17) + stroke(way, '#E8C29C', 9) + peep(x - 22, y - 262, 0.9) + peep(x + 18, y - 56)
  )
}

/** So wide that nobody sees two of it. */
const width = 2 * W
const ramparts =
  wrap(1010, 480, (x) =>
    snail(x, 474) + block(x - 330, 470, 560, 130, 670, middle, { step: 20, seed: 8, leaf: 10 }) + cone(x - 380, 600, 60, 190, middle, 3, 10) + archway(x - 40, 606) + peep(x - 210, 540) + peep(x + 130, 530), width) +
  wrap(2060, 400, (x) =>
    block(x - 260, 430, 150, 70, 670, middle, { step: 20, seed: 28, leaf: 10 }) + cone(x - 30, 600, 66, 250, middle, 2, 10) + ball(x + 60, 560, 52, middle, 4, 10) + block(x + 130, 500, 220, 80, 670, middle, { step: 20, seed: 18, leaf: 10 }) +
    archway(x + 240, 610) + peep(x - 190, 490), width) +
  wrap(250, 200, (x) => ball(x - 90, 570, 44, middle, 14, 10) + cone(x, 600, 58, 170, middle, 12, 10), width)
const grass = lawn(590, 9, ['#CFD28F', '#DAD99B', '#EFEEB6'], 64)

const hedge = (x) => block(x - 210, 420, 130, 60, 600, far, { step: 14, seed: 13, leaf: 8 }) + block(x - 40, 458, 220, 70, 600, far, { step: 14, seed: 16, leaf: 8 }) + cone(x - 64, 524, 40, 130, far, 8, 8)

export const layers = garden.with(1, { ...garden[1], svg: svg(horizon(hedge)) }).with(2, { ...garden[2], svg: svg(ramparts + grass + group(grass, { x: W }), '', width) })
