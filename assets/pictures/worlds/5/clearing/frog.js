// A frog that sits at the end of a board until the player comes. It looks to the right; origin between its feet.
import { part } from '#kit/greenery.js'
import { circle, curve, figure, limb, path, stroke, turn } from '#kit/lib.js'

const skin = ['#F4F7B0', '#A9D07A', '#74AE74', '#3C6F62']
const belly = '#FFF8DC'

const eye = (x, y, open) => [
  part(circle(x, y, 7), skin, { shade: 1.4, rim: 1.6 }),
  { svg: open ? path(circle(x + 1, y, 4.6), '#FFFFFF') + path(circle(x + 2, y, 2.4), skin[3]) : stroke(`M${x - 4} ${y + 1}q4 3 8 0`, skin[3], 2) },
]

function sits(open) {
  const body = curve([[-19, -3, 'c'], [-20, -16], [-6, -30], [12, -32], [22, -24], [17, -12], [12, -2, 'c']])
  const pale = path(circle(13, -13, 10, 9), belly, 'opacity=".8"') + stroke('M8 -21Q15 -17 22 -22', skin[3], 1.8)
  return figure([eye(7, -34, open), part(body, skin, { shade: 4, on: pale }), part(limb([[11, -14], [14, -6], [17, -1]], [4, 3, 4]), skin, { shade: 1, rim: 1 }), part(limb([[-12, -6], [-3, -12], [-8, -2], [4, -1]], [8, 6, 4, 3]), skin, { shade: 2, rim: 2 }), eye(15, -32, open)])
}

/** All its legs are stretched; `kick` draws the hind ones in again, as in swimming. */
function flies(kick) {
  const body = curve([[-18, -8, 'c'], [-12, -18], [4, -24], [20, -18], [22, -10], [10, -4], [-8, -3]])
  const hind = (y) => part(limb([[-12, -10], [-26 + kick * 10, -8 + y - kick * 8], [-42 + kick * 18, -6 + y * 2]], [7, 4, 4]), skin, { shade: 1.4, rim: 1.4 })
  return [hind(-4), part(limb([[10, -8], [24, -2], [33, -4]], [4, 3, 4]), skin, { shade: 1, rim: 1 }), part(body, skin, { shade: 3, on: path(circle(8, -4, 16, 6), belly, 'opacity=".8"') }), eye(13, -23, true), hind(4)]
}

export const pictures = {
  frog: {
    box: [-52, -48, 94, 58],
    frames: { '0.0': sits(true), '0.1': sits(false), '1.0': figure(turn(flies(0), { r: -24 })), '2.0': figure(flies(0)), '2.1': figure(flies(1)) },
  },
}
