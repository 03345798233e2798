// The golden ring of the ball court hangs from lianas: whoever flies into its light falls out of it at home.
import { hanging, leaf, part } from '#kit/greenery.js'
import { circle, figure, frames, minus, move, path, stroke } from '#kit/lib.js'

const gold = ['#FFF6C8', '#F4B93E', '#C47A33', '#4A2A26']
const band = minus(circle(0, 0, 96), circle(2, 1, 68))
const around = (count, draw) => Array.from({ length: count }, (_, i) => draw((i * 360) / count)).join('')

/** The seam of a ball, wound up: the light turns by a sixth of a turn, then all is as before. */
const swirl = (r) =>
  path(circle(0, 0, 72), '#FFD96B') + path(circle(0, 0, 46), '#FFEBA0') + path(circle(0, 0, 20), '#FFFDF0') +
  stroke(around(6, (a) => move('M14 0Q36 -4 42 -26Q48 -44 66 -48', { r: a + r })), '#FFFDF0', 6)

const ring = (r) =>
  `<g opacity=".28">${path(circle(0, 0, 124), '#FFE9A0')}</g>` +
  stroke('M-58 -60L-70 -640M58 -60L70 -640', leaf[3], 6) +
  swirl(r) +
  figure([
    part(band, gold, { shade: 8, rim: 5, on: stroke(around(12, (a) => move('M-7 -87L0 -79L7 -87', { r: a })), gold[2], 4) }),
    hanging(-82, -62, 44, 34, 4), hanging(34, -92, 40, 28, 7),
  ])

export const pictures = { goldenRing: { box: [-126, -260, 252, 386], frames: frames([0, 15, 30, 45], ring) } }
