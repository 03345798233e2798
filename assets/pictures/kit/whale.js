// The whale of the coral coast: wherever she is met, she has the same hide and the same face.
import { drift, ivory, part } from './flotsam.js'
import { circle, common, curve, edge, group, limb, move, path, stroke } from './lib.js'

export const hide = ['#DCE6FF', '#8FA2DC', '#6C7DBE', '#434F8C']
/** The tone between the pale folds of her throat. */
export const fold = '#B9B4BE'

/** The blush on her cheek. */
export const blush = (x, y, s = 1) => path(circle(x, y, 16 * s, 9 * s), '#F0B4C8', 'opacity=".75"')

/** Her left eye, 54 px wide. The lid: 0 is open, 1 shut. */
export function eye(lid) {
  const white = circle(0, 0, 27, 25)
  const brow = stroke('M-34 -34Q-4 -52 32 -32', hide[2], 7)
  if (lid === 1) return brow + path(circle(0, 0, 30, 28), hide[2]) + stroke('M-28 2Q0 20 28 2', hide[3], 6)
  const look = path(circle(-6, 3, 16, 17), '#3C4B73') + path(circle(-6, 3, 10, 11), '#1E2542') + path(circle(-12, -5, 5.6), '#FFFFFF') + path(circle(1, 10, 3), '#9FB7DA')
  const cover = path(common(white, move(circle(0, 0, 44, 30), { x: 0, y: -48 + lid * 36 })), hide[2])
  return brow + path(white, '#FFFDF2') + look + cover + stroke(white, hide[3], 5)
}

export const body = curve([[-262, -84], [-250, -128], [-200, -166], [-116, -180], [-20, -180], [74, -176], [140, -158], [200, -116], [236, -112, 'c'], [246, -92], [226, -58], [168, -34], [88, -14], [-20, 2], [-140, 4], [-220, -14], [-254, -46]])
export const flukes = curve([[214, -92, 'c'], [222, -126], [204, -158], [170, -176, 'c'], [212, -184], [240, -168], [250, -144, 'c'], [262, -170], [288, -188], [324, -184, 'c'], [294, -166], [276, -132], [246, -88, 'c']])
const belly = curve([[-270, -70, 'c'], [-226, -66], [-176, -72], [-120, -62], [-62, -34], [20, -18], [110, -20, 'c'], [60, 30, 'c'], [-280, 30, 'c']])
const fin = curve([[-92, -42, 'c'], [-58, -52], [-30, -40], [0, -8], [8, 20, 'c'], [-34, 16], [-76, -6]])

/** The whole whale, facing left, on the bed of the sea. Origin at her belly; her back is flat enough to stand on. */
export function whale(lid) {
  const smile = stroke('M-262 -72Q-214 -58 -176 -70Q-150 -80 -132 -66', hide[3], 4)
  const spots = [[-60, -156, 7], [-38, -146, 4.4], [-78, -144, 4], [96, -128, 5], [114, -118, 3.4], [-214, -134, 4.6], [-200, -146, 3.2]]
  const under = common(body, belly)
  const grooves = [0, 13, 26, 39].map((dy) => common(under, limb([[-270, dy - 50], [-160, dy - 46], [-100, dy * 0.9 - 32], [30, dy * 0.5 - 2]], [3, 3, 3, 3], 16))).join('')
  const on = path(under, ivory[1]) + path(common(edge(under, -6, -10), body), ivory[2]) + path(grooves, fold) + smile + blush(-128, -84, 0.7) + stroke('M-116 -172Q-104 -166 -90 -170', hide[3], 4) + spots.map(([x, y, r]) => path(circle(x, y, r), hide[0], 'opacity=".8"')).join('') + group(eye(lid), { x: -168, y: -98, s: 0.56 })
  return [
    part(flukes, hide, { shade: 6, rim: 4 }),
    part(body, hide, { shade: 12, rim: 6, on }),
    part(fin, hide, { shade: 7, rim: 4, on: stroke('M-64 -36Q-30 -22 -10 4', hide[2], 3) }),
    drift(-190, 84, 13), drift(10, 104, 15), drift(130, 40, 8),
  ]
}
