// The ring of the ball court seen from its side, in two halves: one behind whoever flies through, one in front.
import { hanging, part, stone } from '#kit/greenery.js'
import { circle, common, figure, minus, move, stroke } from '#kit/lib.js'


const band = minus(circle(0, 0, 56, 172), circle(2, 0, 25, 138))
const far = common(band, 'M-80 -190H0V190H-80Z')
const near = common(band, 'M0 -190H80V190H0Z')
const marks = (side) => [-120, -74, -26, 26, 74, 120].map((y) => move('M-6 -4L0 4L6 -4', { x: side * Math.sqrt(1 - (y / 156) ** 2) * 41, y, s: 1.1 })).join('')
const half = (d, side, more) => figure([part(d, stone, { shade: 7, rim: 4, on: stroke(marks(side), stone[2], 3.2) }), ...more])

// lying flat, to be fallen through
const disc = minus(circle(0, 0, 104, 34), circle(0, -2, 76, 17))
const behind = common(disc, 'M-120 -60H120V0H-120Z')
const before = common(disc, 'M-120 0H120V60H-120Z')

export const pictures = {
  hoopBack: { box: [-114, -46, 228, 92], frames: { '0.0': figure([part(behind, stone, { shade: 4, rim: 3 })]) } },
  hoopFront: { box: [-114, -46, 228, 92], frames: { '0.0': figure([part(before, stone, { shade: 6, rim: 4, on: stroke([-70, -36, 0, 36, 70].map((x) => move('M-6 -3L0 4L6 -3', { x, y: 25 - (x / 104) ** 2 * 12 })).join(''), stone[2], 3) }), hanging(-84, 10, 36, 24, 5)]) } },
  ringBack: { box: [-66, -182, 132, 364], frames: { '0.0': half(far, -1, [hanging(-44, -110, 34, 34, 4)]) } },
  ringFront: { box: [-66, -182, 132, 364], frames: { '0.0': half(near, 1, [hanging(10, -166, 36, 30, 7)]) } },
}
