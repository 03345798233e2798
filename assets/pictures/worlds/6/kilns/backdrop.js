// Before the walled yard: the kilns in which all those pots are fired. They look like bottles, and their doors glow.
import { lit } from '#kit/can.js'
import { svg, W, wrap } from '#kit/landscape.js'
import { circle, common, curve, group, move, path, soft, stroke, union } from '#kit/lib.js'
import { ball, block, cone, lawn } from '#kit/topiary.js'
import { far, layers as garden, horizon, middle, peep } from '../backdrop.js'

const brick = ['#EBB493', '#9C6A84', '#C98F8A', '#FFE0B4']
const clay = ['#F0BE94', '#A56F80', '#CC9486', '#FFE6BE']
const fire = ['#FFF3B0', '#FFD77E']
/** So wide that nobody sees two of it. */
const width = 2 * W

/** lean: how far the neck has sunk to the side. */
const bottle = (lean = 0) => curve([[-104, 4, 'c'], [-112, -70], [-92, -150], [-46, -224], [-30 + lean, -286], [-34 + lean, -330, 'c'], [34 + lean, -330, 'c'], [30 + lean, -286], [46, -224], [92, -150], [112, -70], [104, 4, 'c']])

/** A kiln, its foot at x, y, 330 px high. Two windows and a door: it has a face. */
function kiln(x, y, s, lean) {
  const whole = bottle(lean)
  const courses = [-34, -74, -114, -154, -194, -234, -274].map((at) => `M-130 ${at}Q0 ${at + 9} 130 ${at}V${at + 3.4}Q0 ${at + 12.4} -130 ${at + 3.4}Z`).join('')
  const hoop = (at, half) => lit(curve([[-half, at, 'c'], [0, at + 7], [half, at, 'c'], [half, at + 11, 'c'], [0, at + 18], [-half, at + 11, 'c']]), [brick[1], '#7C5676', brick[1], brick[3]], 22)
  const door = curve([[-32, 2, 'c'], [-32, -38], [-18, -62], [0, -68], [18, -62], [32, -38], [32, 2, 'c']])
  const eye = soft([[-56, -134], [-20, -120], [-22, -104], [-50, -112]], 4)
  return group(
    lit(whole, brick, 26, 14) + path(common(whole, courses), brick[2]) + hoop(-96, 109) + hoop(-180, 76) + lit(soft([[-42 + lean, -336], [42 + lean, -336], [38 + lean, -316], [-38 + lean, -316]], 3), brick, 16 + lean, 0) +
      path(move(door, { s: 1.24 }), brick[1]) + path(door, fire[1]) + path(move(door, { s: 0.7 }), fire[0]) + stroke(eye + move(eye, { sx: -1 }), brick[1], 6) + path(eye + move(eye, { sx: -1 }), fire[0]),
    { x, y, s },
  )
}

/** Pots that wait for somebody to live in them. */
const pot = (x, y, s) => group(lit(soft([[-24, 2], [-34, -50], [34, -50], [24, 2]], 3), clay, 8, 0) + lit(soft([[-40, -66], [40, -66], [38, -48], [-38, -48]], 3), clay, 12, 0), { x, y, s })
const pile = (x, y) => [[-70, 0], [0, 0], [70, 0], [-35, -56], [36, -56], [0, -112]].map(([a, b]) => pot(x + a * 0.8, y + b * 0.8, 0.8)).join('') + peep(x - 4, y - 118, 0.7)

const smoke = union(...[[0, -4, 16], [10, -26, 20], [30, -46, 26], [66, -60, 32], [112, -62, 32], [156, -70, 24], [190, -70, 15]].map(([x, y, r]) => circle(x, y, r, r * 0.82)))
const yard =
  wrap(900, 460, (x) =>
    path(move(smoke, { x: x - 6, y: 246 }), '#B98694') + path(move(smoke, { x: x + 244, y: 318, s: 0.8 }), '#C5929A') + kiln(x + 240, 596, 0.8, 12) + kiln(x, 600, 1.04, -10) + block(x - 380, 506, 150, 60, 670, middle, { step: 18, seed: 8, leaf: 10 }) + pile(x - 180, 604) + cone(x + 372, 604, 54, 170, middle, 3, 10), width) +
  wrap(2020, 460, (x) =>
    path(move(smoke, { x: x + 2, y: 290, s: 0.9 }), '#C08C98') + kiln(x, 598, 0.92, 6) + pile(x + 196, 604) + block(x - 340, 490, 160, 70, 670, middle, { step: 20, seed: 28, leaf: 10 }) + peep(x - 270, 546) + cone(x - 140, 604, 58, 220, middle, 2, 10) + ball(x + 320, 566, 46, middle, 4, 10), width) +
  wrap(250, 200, (x) => ball(x - 90, 570, 44, middle, 14, 10) + cone(x, 600, 58, 170, middle, 12, 10), width)
const grass = lawn(590, 9, ['#CFD28F', '#DAD99B', '#EFEEB6'], 64)

/** Farther off the next ones, too small for faces. */
const chimneys = (x) => [[-130, 0.5], [10, 0.62], [150, 0.44]].map(([a, s]) => path(move(bottle(), { x: x + a, y: 522, s }), far[1])).join('') + block(x - 240, 478, 110, 50, 600, far, { step: 14, seed: 13, leaf: 8 }) + block(x + 60, 486, 170, 60, 600, far, { step: 14, seed: 16, leaf: 8 })

const [, hills, keep] = garden
export const layers = garden.with(1, { ...hills, svg: horizon(chimneys) }).with(2, { ...keep, svg: svg(yard + grass + group(grass, { x: W }), '', width) })
