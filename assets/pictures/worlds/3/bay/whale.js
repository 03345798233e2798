// The whale that sleeps under the pontoon, on the bed of the bay; now and then it looks who swims by. Origin at its belly.
import { drift, ivory, part } from '#kit/flotsam.js'
import { circle, common, curve, edge, figure, limb, path, stroke } from '#kit/lib.js'

const hide = ['#DCE6FF', '#8FA2DC', '#6C7DBE', '#434F8C']
const fold = '#B9B4BE'

const body = curve([[-262, -84], [-250, -128], [-200, -164], [-116, -180], [-20, -172], [74, -138], [148, -98], [204, -92], [236, -112, 'c'], [246, -92], [226, -58], [168, -34], [88, -14], [-20, 2], [-140, 4], [-220, -14], [-254, -46]])
const belly = curve([[-270, -70, 'c'], [-226, -66], [-176, -72], [-120, -62], [-62, -34], [20, -18], [110, -20, 'c'], [60, 30, 'c'], [-280, 30, 'c']])
const flukes = curve([[214, -92, 'c'], [222, -126], [204, -158], [170, -176, 'c'], [212, -184], [240, -168], [250, -144, 'c'], [262, -170], [288, -188], [324, -184, 'c'], [294, -166], [276, -132], [246, -88, 'c']])
const fin = curve([[-92, -42, 'c'], [-58, -52], [-30, -40], [0, -8], [8, 20, 'c'], [-34, 16], [-76, -6]])

/** How far its eye is open, 0..1. */
function eye(open) {
  const [x, y] = [-168, -92]
  if (!open) return stroke(`M${x - 15} ${y}Q${x} ${y + 12} ${x + 15} ${y}`, hide[3], 4)
  const white = circle(x, y, 14, 13 * open)
  return path(white, '#FFFFFF') + path(common(white, circle(x - 3, y + 1, 8.4, 9)), hide[3]) + path(circle(x - 6, y - 3 * open, 2.8), '#FFFFFF') + stroke(`M${x - 17} ${y - 4}Q${x} ${y - 22 * open - 4} ${x + 17} ${y - 2}`, hide[3], 4)
}

function whale(open) {
  const smile = stroke('M-262 -72Q-214 -58 -176 -70Q-150 -80 -132 -66', hide[3], 4)
  const spots = [[-60, -150, 7], [-38, -140, 4.4], [-78, -138, 4], [96, -98, 5], [114, -88, 3.4], [-214, -130, 4.6], [-200, -142, 3.2]]
  const under = common(body, belly)
  const grooves = [0, 13, 26, 39].map((dy) => common(under, limb([[-270, dy - 50], [-160, dy - 46], [-100, dy * 0.9 - 32], [30, dy * 0.5 - 2]], [3, 3, 3, 3], 16))).join('')
  const on = path(under, ivory[1]) + path(common(edge(under, -6, -10), body), ivory[2]) + path(grooves, fold) + smile + stroke('M-116 -172Q-104 -166 -90 -170', hide[3], 4) + spots.map(([x, y, r]) => path(circle(x, y, r), hide[0], 'opacity=".8"')).join('') + eye(open)
  return figure([
    part(flukes, hide, { shade: 6, rim: 4 }),
    part(body, hide, { shade: 12, rim: 6, on }),
    part(fin, hide, { shade: 7, rim: 4, on: stroke('M-64 -36Q-30 -22 -10 4', hide[2], 3) }),
    drift(-190, 84, 13), drift(10, 104, 15), drift(130, 40, 8),
  ])
}

export const pictures = {
  whale: { box: [-284, -204, 620, 226], density: 1.5, frames: Object.fromEntries([0, 0.45, 1, 0.45].map((open, i) => [`0.${i}`, whale(open)])) },
}
