// The tree of the floating islands. The wind comes from the left, always.
import { circle, curve, figure, limb, move, path, still, stroke } from './lib.js'
import { cushion, part, rose, timber } from './pale.js'

/** tones: those of its blossom, or of the snow that lies on it. Origin 112 px above the foot. */
export function tree(tones = rose) {
  const trunk = curve([[-30, 112, 'c'], [-20, 92], [-22, 58], [-18, 26], [-2, -8], [22, -34], [28, -30], [14, -2], [2, 28], [-2, 58], [0, 90], [12, 112, 'c']])
  const branch = (points, widths) => part(limb(points, widths), timber, { shade: 2.4, rim: 2 })
  const crown = (...at) => cushion(...at, tones)
  const svg = figure([
    crown(58, -62, 96, 36, 8), branch([[-8, 34], [18, 16], [44, 10]], [9, 7, 4]), branch([[-18, 50], [-36, 34], [-40, 22]], [8, 6, 4]),
    part(trunk, timber, { shade: 6, rim: 4.4, on: stroke('M-16 62q6 6 3 14M-14 24q5 6 4 12', timber[2], 2.4) }),
    crown(62, 6, 92, 32, 4), crown(-42, 16, 76, 30, 3), crown(10, -38, 118, 42, 6),
    // petals on the wind
    { svg: path([[104, 34, 20], [122, 20, -30], [96, 54, 50], [134, 46, 10]].map(([x, y, r]) => move(circle(0, 0, 4, 2.2), { x, y, r })).join(''), tones[1]) },
  ])
  return { box: [-104, -120, 250, 236], frames: still(svg) }
}
