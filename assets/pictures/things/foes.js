// The fly and the first thistle. Like all foes they have slanted eyes and hot colours. Facing left.

import { circle, common, curve, figure, group, minus, move, path, soft, stroke, turn } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { spitting, thistle } from '#kit/thistle.js'

function moth({ wing, y, blink }) {
  // A fat felt body on wings far too small for it. wing: degrees from straight up.
  const fan = (far) => {
    const fore = curve([[0, 4], [-9, -12], [-10, -28], [0, -38], [11, -32], [13, -16], [6, 0]])
    const hind = curve([[2, 4], [9, -12], [18, -20], [26, -15], [24, -3], [12, 5]])
    return turn([
      { d: hind, c: c.wing, shade: far ? 30 : 3, rim: far ? 0 : 2 },
      { d: fore, c: c.wing, shade: far ? 30 : 4, rim: far ? 0 : 3, on: far ? '' : path(circle(1, -25, 5, 6), c.wing[2]) + path(circle(0.4, -26, 2.3, 2.9), c.wing[0]) },
    ], far ? { x: 9, y: -13, r: wing * 0.8 - 14, s: 0.8 } : { x: 19, y: -10, r: wing + 14, s: 0.94 })
  }
  const body = curve([[-31, 2], [-28, -12], [-15, -21], [2, -21.5], [19, -17], [31, -6], [36, 4], [29, 12], [14, 18], [-6, 20], [-24, 15]])
  const head = circle(-17, 0, 19.5, 30)
  const collar = minus(common(body, soft([[-14, -40], [4, -40], [13, -22], [9, -15], [15, -8], [10, -1], [15, 7], [9, 12], [12, 20], [4, 40], [-14, 40]], 3)), head)
  const feeler = (x, far) => ({ d: curve([[x + 2.4, -15], [x + 1.6, -25], [x - 2, -33], [x - 9, -38], [x - 15, -36], [x - 13, -30], [x - 6, -27], [x - 2.4, -21], [x - 1.8, -15]]), c: c.wing, rim: far ? 0 : 2, shade: far ? 30 : 2 })
  const [ex, ey] = [-18, -2]
  const brow = `M${ex - 12} ${ey - 7.4}Q${ex - 6} ${ey - 7} ${ex - 2} ${ey - 2.6}Q${ex + 4} ${ey - 8.4} ${ex + 15} ${ey - 9}`
  const ball = (x, r, p) => {
    const open = minus(circle(x, ey + 0.6, r, r * 1.16), `${brow}V${ey - 30}H${ex - 20}Z`)
    return path(open, '#FFFBE6') + path(common(circle(x - p, ey + 1.6, r * 0.52, r * 0.64), open), '#35142C')
  }
  const face =
    (blink ? stroke(`M${ex - 9} ${ey + 1.6}q3 2.4 6 0M${ex + 2} ${ey + 1.6}q4 2.8 10 0`, c.moth[3], 2.4) : ball(ex - 6.4, 5, 1) + ball(ex + 6.8, 7, 1.6)) +
    stroke(brow, c.moth[3], 3.8) + stroke(`M${ex - 6} ${ey + 12.4}q5.4 -4 11 -0.4`, c.moth[3], 2.4)
  const wool = path(collar, c.cream[1]) + path(minus(collar, move(collar, { x: -2, y: -7 })), c.cream[2]) + stroke(collar, c.moth[3], 2.2)
  return group(
    figure([feeler(-19, true), fan(true), { d: body, c: c.moth, shade: 5, rim: 3.4, on: wool + stroke('M23 -8q3 5 1.6 10M17 10q3 -1 5 -3.4', c.moth[2], 3) + face }, feeler(-9), fan(false)]),
    { y },
  )
}
const mothFrames = {
  '0.0': moth({ wing: -6, y: 2 }), '0.1': moth({ wing: 44, y: 0 }), '0.2': moth({ wing: 92, y: -3 }), '0.3': moth({ wing: 36, y: -1, blink: true }),
}

export const pictures = {
  Fly: { box: [-46, -60, 112, 88], frames: mothFrames },
  piranha: { box: [-50, -46, 100, 78], frames: spitting(thistle) },
}
