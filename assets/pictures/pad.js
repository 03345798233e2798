// The touch buttons where thumbs rest. The title shows them, too.

import { circle, curve, edge, group, path, soft, still, stroke } from './kit/lib.js'
import { cream, slate } from './kit/signs.js'

export const sheet = 'common'

/** Half transparent, 120 px. */
const touch = (icon) => `<g opacity=".62">${path(circle(0, 0, 57), slate) + stroke(circle(0, 0, 56), cream, 5) + path(edge(circle(0, 0, 51), 5, 6), '#5E8EA3') + icon}</g>`
const arrow = (r) => group(path(soft([[-30, 0], [4, -30], [4, -13], [30, -13], [30, 13], [4, 13], [4, 30]], 6), cream), { r })
const pad = (icon) => ({ box: [-60, -60, 120, 120], frames: still(touch(icon)) })

export const pictures = {
  LeftButton: pad(arrow(0)),
  RightButton: pad(arrow(180)),
  // A hop: up from the ground, over, and down.
  JumpButton: pad(stroke('M-30 25H-12M12 25H30', cream, 8) + path(soft([[0, -36], [25, -8], [10, -8], [10, 14], [-10, 14], [-10, -8], [-25, -8]], 6), cream)),
  shoot: pad(path(curve([[-38, 2, 'c'], [6, -18], [10, 18]]), '#8FB3C0') + path(circle(9, 0, 22), cream) + stroke('M0 -15Q9 0 0 15M18 -15Q9 0 18 15', '#C9483F', 4)),
}
