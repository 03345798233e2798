// The kitchen garden: a wind pump whose wheel is a sunflower, and it turns.
import { lit } from '#kit/can.js'
import { svg, W, wrap } from '#kit/landscape.js'
import { circle, common, curve, edge, group, move, path, soft, stroke, union } from '#kit/lib.js'
import { ball, block, cone, lawn } from '#kit/topiary.js'
import { archway, far, layers as garden, horizon, middle, peep } from '../backdrop.js'

const tin = ['#EDD6AE', '#A27B96', '#CFAFA0', '#FFF6D2']
const wood = ['#E6BC90', '#A27688', '#C79A8C', '#FBE0B4']
/** So wide that nobody sees two of it. */
const width = 2 * W
/** Where the wheel turns. */
const HUB = [1000, 250]

/** Its foot at x, y; the wheel's middle is 350 px above. */
function pump(x, y) {
  const leg = (a, b, w = 13) => lit(soft([[a - w / 2, 2], [b - w / 3, -346], [b + w / 3, -346], [a + w / 2, 2]], 2), wood, a > 0 ? a - w : 60, 0)
  const braces = [-20, -110, -196, -272].map((at, i) => {
    const [low, high] = [78 - i * 17, 78 - (i + 1) * 17]
    const top = [-110, -196, -272, -330][i]
    return `M${-low} ${at}L${high} ${top}M${low} ${at}L${-high} ${top}M${-low} ${at}H${low}`
  }).join('')
  const tank = soft([[-46, -190, 2], [46, -190, 2], [44, -120, 3], [-44, -120, 3]], 3)
  const hoops = 'M-60 -174H60V-168H-60ZM-60 -142H60V-136H-60Z'
  const tail = curve([[18, -352, 'c'], [70, -352], [104, -382, 'c'], [128, -356], [120, -322, 'c'], [70, -344], [18, -344, 'c']])
  return group(
    lit(tail, tin, 84, 0) + stroke(braces, wood[1], 5) + leg(84, 9) + leg(-84, -9) + lit(tank, tin, 12) + path(common(tank, hoops), tin[1]) + lit(soft([[-56, -192], [56, -192], [34, -216, 4], [-34, -216, 4]], 3), wood, 16, 0) + peep(-8, -152, 0.86),
    { x, y },
  )
}

function wheel() {
  const ring = (count, from, to, wide, turn) => union(...Array.from({ length: count }, (_, i) => move(curve([[-wide * 0.4, -from, 'c'], [-wide, -(from + to) / 2], [0, -to, 'c'], [wide, -(from + to) / 2], [wide * 0.4, -from, 'c']]), { r: (i * 360) / count + turn })))
  const back = ring(14, 44, 124, 17, 12.9)
  const front = ring(14, 44, 112, 18, 0)
  const seeds = [14, 26, 38].flatMap((r, row) => Array.from({ length: 6 + row * 5 }, (_, i) => circle(Math.cos((i * 2 * Math.PI) / (6 + row * 5) + row) * r, Math.sin((i * 2 * Math.PI) / (6 + row * 5) + row) * r, 3))).join('')
  return path(back, '#DCAB80') + path(front, '#F4D690') + path(edge(front, 2, 3), '#FFF2C4') + path(circle(0, 0, 52), '#AE8079') + path(circle(0, 0, 46), '#C59C84') + path(seeds, '#A2766F') + path(circle(0, 0, 7), tin[3])
}

/** A pumpkin as large as a cottage: somebody lives in it. */
function pumpkin(x, y, s) {
  const lobe = (a, w, h) => circle(a, -46, w, h)
  const whole = union(lobe(-46, 34, 40), lobe(46, 34, 40), lobe(-24, 34, 46), lobe(24, 34, 46), lobe(0, 32, 48))
  const seams = 'M-22 -88Q-46 -46 -24 -4M22 -88Q46 -46 24 -4M-44 -82Q-72 -46 -46 -10M44 -82Q72 -46 46 -10'
  const door = curve([[-14, 0, 'c'], [-14, -18], [0, -28], [14, -18], [14, 0, 'c']])
  return group(lit(soft([[-7, -88], [6, -88], [20, -116, 3], [4, -118, 3]], 2), [middle[0], middle[1], middle[1], middle[2]], 9, 0) + lit(whole, ['#EBB07C', '#B57C82', '#CB957F', '#FCE0AE'], 20, 18) + stroke(common(seams, seams), '#C68C7E', 3) + path(door, '#B57C82') + path(move(door, { s: 0.78 }), '#FFF6BC') + peep(-2, -58, 0.9), { x, y, s })
}

const beds =
  wrap(HUB[0], 400, (x) =>
    pump(x, 600) + block(x - 330, 492, 190, 70, 670, middle, { step: 18, seed: 8, leaf: 10 }) + block(x + 120, 520, 210, 80, 670, middle, { step: 20, seed: 18, leaf: 10 }) + archway(x + 214, 612) + pumpkin(x - 90, 602, 0.8) + cone(x - 372, 600, 56, 150, middle, 3, 10), width) +
  wrap(2080, 460, (x) =>
    block(x - 300, 500, 150, 60, 670, middle, { step: 20, seed: 28, leaf: 10 }) + pumpkin(x, 604, 1.5) + cone(x + 150, 604, 60, 210, middle, 2, 10) + ball(x + 226, 574, 46, middle, 4, 10) + peep(x - 240, 556), width) +
  wrap(300, 200, (x) => pumpkin(x - 60, 600, 0.62) + cone(x + 40, 600, 50, 150, middle, 12, 10), width)
const grass = lawn(590, 9, ['#CFD28F', '#DAD99B', '#EFEEB6'], 64)

const frames = (x) => block(x - 210, 440, 130, 60, 600, far, { step: 14, seed: 13, leaf: 8 }) + cone(x - 30, 524, 44, 150, far, 8, 8) + cone(x + 20, 524, 40, 110, far, 9, 8) + block(x + 60, 470, 160, 60, 600, far, { step: 14, seed: 16, leaf: 8 })

const [sky, hills, keep, hedges, light] = garden
export const layers = [
  sky,
  { ...hills, svg: horizon(frames) },
  { ...keep, svg: svg(beds + grass + group(grass, { x: W }), '', width) },
  { svg: svg(group(wheel(), { x: HUB[0], y: HUB[1] }), '', width), speed: keep.speed, turn: 28 },
  hedges,
  light,
]
