// The falls: the oldest player of the giants sits by the river and fishes. He has been asleep for long, and his beard has
// become a fall itself.
import { bower, liana } from '#kit/jungle.js'
import { circle, common, curve, edge, limb, path, stroke } from '#kit/lib.js'
import { jungle } from '../backdrop.js'

const stone = ['#FFF3C0', '#DDB96F', '#83946E', '#5C7866']
const cloth = ['#FFF6C8', '#BDB87C', '#6F8D6E', '#4F7A6A']

/** Lit from the upper left, in shade on the lower right. */
const part = (d, [rim, lit, dark], deep = 12) => path(d, lit) + path(edge(d, -deep, -deep * 0.7), dark) + path(edge(d, 2.8, 3.4), rim, 'opacity=".85"')

function fisher(x, y) {
  const at = (points) => points.map(([a, b, c]) => [x + a, y + b, c])
  const shape = (points) => curve(at(points))
  const seat = shape([[-190, 470, 'c'], [-196, 300], [-150, 226], [-60, 214], [40, 222], [96, 262], [112, 350], [120, 470, 'c']])
  const back = shape([[-40, -18], [-104, 26], [-140, 110], [-138, 196], [-96, 240], [20, 244], [66, 200], [62, 96], [40, 12]])
  const thigh = limb(at([[-56, 204], [30, 196], [112, 200]]), [92, 86, 70], 10)
  const shin = limb(at([[112, 204], [118, 280], [112, 372]]), [66, 56, 50], 10)
  const foot = shape([[82, 360], [120, 352], [176, 372], [190, 396], [150, 404], [84, 402]])
  const arm = limb(at([[-62, 52], [-44, 128], [56, 136]]), [64, 54, 38], 12)
  const hand = circle(x + 72, y + 130, 25, 22)
  const rod = limb(at([[20, 168], [110, 84], [226, -46], [276, -130]]), [13, 11, 7, 4], 14)
  const head = shape([[-62, -96], [-70, -40], [-50, 6], [0, 22], [48, 8], [64, -34], [62, -96]])
  const ear = circle(x - 52, y - 52, 15, 20)
  const nose = shape([[52, -66], [70, -60], [88, -32], [72, -18], [50, -22]])
  const cap = shape([[-76, -84, 'c'], [-78, -128], [-44, -166], [6, -174], [52, -154], [74, -114], [76, -84, 'c'], [0, -98]])
  const peak = shape([[30, -100, 'c'], [82, -104], [132, -84], [142, -66], [92, -76], [34, -78, 'c']])
  const beard = shape([[-18, -10, 'c'], [26, -18], [74, -14, 'c'], [78, 40], [66, 104], [84, 176], [70, 214], [56, 300], [62, 420, 'c'], [-22, 420, 'c'], [-12, 300], [2, 214], [-20, 170], [-30, 84]])
  const whisker = shape([[18, -22], [52, -26], [96, -10], [118, 10, 'c'], [82, 14], [48, 2], [20, 16], [-22, 20, 'c'], [-12, -8]])
  const streak = (a, from, to, w) => shape([[a, from, 'c'], [a + w, (from + to) / 2], [a - 2, to, 'c'], [a - w * 0.6, (from + to) / 2]])
  const seam = (points) => stroke(curve(at(points), { closed: false }), cloth[3], 3, 'opacity=".55"')
  const green = (list) => list.map(([dx, dy, w, h, seed]) => bower(x + dx, y + dy, w, h, seed, '#79B184', '#C3D797', '#549A80')).join('')
  return (
    path(rod, '#8A8A62') + path(edge(rod, 2, 2), '#E4C683') + liana([x + 275, y - 128], [x + 268, y + 300], 0, 2.6, '#6B8472') +
    part(seat, stone, 18) + green([[-160, 252, 96, 30, 6], [86, 282, 60, 22, 3]]) + part(shin, cloth) + part(foot, stone, 7) + part(back, cloth, 18) + seam([[-88, 40], [-104, 130], [-92, 214]]) +
    part(thigh, cloth) + part(ear, stone, 5) + part(head, stone, 10) + part(nose, stone, 6) + stroke(curve(at([[22, -50], [34, -44], [46, -50]]), { closed: false }), stone[3], 5) +
    path(beard, '#F9F9E4') + [[6, 30, 190, 6], [34, 20, 150, 7], [56, 60, 200, 5], [14, 210, 400, 7], [40, 240, 410, 6]].map((a) => path(common(beard, streak(...a)), '#C6E0CC')).join('') +
    part(whisker, ['#C9DA98', '#86B985', '#5C9A80'], 5) + part(arm, cloth) + part(hand, stone, 6) +
    part(cap, cloth, 14) + seam([[2, -172], [26, -140], [30, -96]]) + seam([[-30, -168], [-42, -130], [-38, -94]]) + part(peak, cloth, 5) +
    green([[-50, -150, 88, 30, 3], [-118, 60, 70, 26, 5]])
  )
}

/** Spray hangs in the air. */
export const layers = jungle(fisher(636, 286), ['#FFFFFF', '#F4FFF6', '#CDEFE2', '#93CDBE', '#5FA89C'])
