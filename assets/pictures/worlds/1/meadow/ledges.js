// The ledges of the green mountains.
import { figure, soft, still, stroke } from '#kit/lib.js'
import { c } from '#kit/palette.js'

const rope = ['#FFF3D0', '#E4C794', '#B48F6C', '#5B3A34']
/** Two poles lashed together: thin enough to jump through. */
function ledge() {
  const pole = (y, x) => ({ d: soft([[-62 + x, y - 4], [62 + x, y - 4], [62 + x, y + 4], [-62 + x, y + 4]], 4), c: c.wood, shade: 2, rim: 2 })
  const lash = (x) => ({ d: soft([[x - 5, -8], [x + 5, -8], [x + 5, 10], [x - 5, 10]], 3), c: rope, shade: 2, rim: 2, on: stroke(`M${x - 5} -1l10 -3M${x - 5} 6l10 -3`, rope[2], 1.8) })
  return figure([pole(6, 1), pole(-1, -1), lash(-46), lash(0), lash(46)])
}

export const pictures = {
  Jumpthru: { box: [-66, -13, 132, 28], slice: [43, 0, 43, 0], fits: [-62, -6, 62, 10], frames: still(ledge()) },
}
