// The rings of the ball court. Those of stone are seen from their side, in two halves: one behind a player who flies
// through, one in front. The golden ones lead home.
import { hanging, part, stone } from '#kit/greenery.js'
import { circle, common, figure, frames, minus, move, path, stroke } from '#kit/lib.js'

const gold = ['#FFF6C8', '#F4B93E', '#C47A33', '#4A2A26']

const band = minus(circle(0, 0, 56, 172), circle(2, 0, 25, 138))
const far = common(band, 'M-80 -190H0V190H-80Z')
const near = common(band, 'M0 -190H80V190H0Z')
const marks = (side) => [-120, -74, -26, 26, 74, 120].map((y) => move('M-6 -4L0 4L6 -4', { x: side * Math.sqrt(1 - (y / 156) ** 2) * 41, y, s: 1.1 })).join('')
const half = (d, side, more) => figure([part(d, stone, { shade: 7, rim: 4, on: stroke(marks(side), stone[2], 3.2) }), ...more])

// lying flat, to be fallen through
const disc = minus(circle(0, 0, 104, 34), circle(0, -2, 76, 17))
const behind = common(disc, 'M-120 -60H120V0H-120Z')
const before = common(disc, 'M-120 0H120V60H-120Z')

/** The golden ring. A player who flies into its light falls out of the other one. */
const round = minus(circle(0, 0, 96), circle(2, 1, 68))
const around = (count, draw) => Array.from({ length: count }, (_, i) => draw((i * 360) / count)).join('')

/** The seam of a ball, wound up: the light turns by a sixth of a turn, then all is as before. */
const swirl = (r) =>
  path(circle(0, 0, 72), '#FFD96B') + path(circle(0, 0, 46), '#FFEBA0') + path(circle(0, 0, 20), '#FFFDF0') +
  stroke(around(6, (a) => move('M14 0Q36 -4 42 -26Q48 -44 66 -48', { r: a + r })), '#FFFDF0', 6)

const golden = (r) =>
  `<g opacity=".28">${path(circle(0, 0, 124), '#FFE9A0')}</g>` +
  swirl(r) +
  figure([
    part(round, gold, { shade: 8, rim: 5, on: stroke(around(12, (a) => move('M-7 -87L0 -79L7 -87', { r: a })), gold[2], 4) }),
    hanging(-82, -62, 44, 34, 4), hanging(34, -92, 40, 28, 7),
  ])

export const pictures = {
  goldenRing: { box: [-126, -126, 252, 252], frames: frames([0, 15, 30, 45], golden) },
  hoopBack: { box: [-114, -46, 228, 92], frames: { '0.0': figure([part(behind, gold, { shade: 4, rim: 3 })]) } },
  hoopFront: { box: [-114, -46, 228, 92], frames: { '0.0': figure([part(before, gold, { shade: 6, rim: 4, on: stroke([-70, -36, 0, 36, 70].map((x) => move('M-6 -3L0 4L6 -3', { x, y: 25 - (x / 104) ** 2 * 12 })).join(''), gold[2], 3) }), hanging(-84, 10, 36, 24, 5)]) } },
  ringBack: { box: [-66, -182, 132, 364], frames: { '0.0': half(far, -1, [hanging(-44, -110, 34, 34, 4)]) } },
  ringFront: { box: [-66, -182, 132, 364], frames: { '0.0': half(near, 1, [hanging(10, -166, 36, 30, 7)]) } },
}
