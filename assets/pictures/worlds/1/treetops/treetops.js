// The trees of the first level: home, pines whose boughs are steps, and a fallen giant. Origin at the foot.
import { circle, common, curve, figure, limb, path, soft, stroke } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { cloth, timber } from '#kit/weathered.js'
import { cushion } from '../scenery.js'

const line = { out: 1.6, inner: 2 }
const branch = (points, widths) => ({ d: limb(points, widths, 9), c: c.trunk, shade: 3, rim: 2.4, ...line })
const leaves = (x, y, wide, high, seed) => cushion(x, y, wide, high, c.leaf, seed)

/** The oldest tree, in which Brinco lives. */
const home = (() => {
  const trunk = curve([
    [-92, 2, 'c'], [-62, -14], [-46, -54], [-44, -130], [-58, -206], [-96, -262], [-150, -318], [-190, -362, 'c'], [-160, -366, 'c'], [-118, -322],
    [-62, -276], [-22, -252], [4, -262], [46, -306], [84, -366, 'c'], [120, -366, 'c'], [92, -296], [52, -222], [40, -150], [44, -70], [64, -18], [104, 2, 'c'], [40, -6], [4, 3], [-34, -5],
  ])
  const bark = stroke('M-20 -40q8 -40 2 -86M14 -30q-6 -30 0 -64M-30 -170q-2 -30 -22 -54M18 -176q4 -34 26 -62M-84 -276q-20 -22 -44 -40', c.trunk[2], 3)
  const knot = path(circle(-2, -150, 17, 21), c.trunk[3]) + path(circle(0, -148, 13, 17), '#FFE9AE') + stroke('M0 -166V-130M-14 -148H14', c.trunk[3], 3)
  const box = [
    { d: soft([[52, -196], [86, -198], [84, -150], [54, -150]], 3), c: timber, shade: 4, rim: 2.4, ...line, on: path(circle(69, -176, 7), c.trunk[3]) },
    { d: soft([[44, -194], [69, -216], [94, -196], [90, -190], [69, -206], [48, -188]], 2), c: cloth, shade: 2, rim: 2, ...line },
  ]
  return figure([
    leaves(-208, -300, 190, 70, 5), leaves(150, -292, 200, 74, 8),
    branch([[30, -150], [52, -152], [78, -150]], [12, 9, 8]), branch([[-46, -190], [-74, -206], [-92, -228]], [18, 12, 5]),
    leaves(-40, -412, 250, 84, 6),
    { d: trunk, c: c.trunk, shade: 11, rim: 6, ...line, on: bark + knot }, box,
    leaves(-186, -352, 270, 92, 4), leaves(118, -356, 250, 88, 9), leaves(-96, -420, 230, 86, 2), leaves(60, -428, 210, 80, 7),
  ])
})()

const pine = (() => {
  const trunk = curve([[-40, 2, 'c'], [-24, -12], [-19, -60], [-26, -150], [-14, -250], [-22, -350], [-8, -420, 'c'], [10, -420, 'c'], [6, -350], [14, -250], [4, -150], [16, -60], [24, -12], [44, 2, 'c'], [4, -3]])
  const bark = stroke('M-6 -40q5 -34 -1 -70M-8 -176q6 -30 4 -62M2 -96q4 -16 2 -34M-4 -290q-4 -20 -4 -44', c.trunk[2], 2.8)
  return figure([
    leaves(60, -392, 180, 66, 3), leaves(-66, -376, 190, 70, 5),
    branch([[-18, -150], [-38, -170], [-48, -192]], [14, 9, 4]), branch([[6, -214], [30, -232], [42, -256]], [13, 8, 4]),
    { d: trunk, c: c.trunk, shade: 7, rim: 5, ...line, on: bark },
    leaves(6, -404, 230, 92, 6),
  ])
})()

/** A fallen giant, seen from inside: its hollow trunk, torn open at both ends. Two knotholes let the day in. */
const hollow = (() => {
  const bark = ['#F6E4C0', '#D2B492', '#AE9482', '#857062']
  const wall = ['#F0DDBD', '#DBC3A2', '#C8AD90', '#A48C78']
  const torn = [[-296, -300], [-300, -262], [-334, -236], [-306, -214], [-312, -176], [-338, -150], [-316, -122], [-322, -84], [-344, -54], [-322, -34], [-330, 2]]
  const other = [[300, -300], [296, -270], [322, -246], [308, -206], [314, -170], [342, -132], [318, -108], [320, -70], [338, -40], [330, 2]]
  const inside = (side, x) => side.map(([at, y], i) => [at + x + (i % 3) * Math.sign(x) * 4, y])
  const room = curve([...inside(torn, 34).map(([x, y], i) => (i ? [x, y] : [x, y, 'c'])), ...inside(other, -34).toReversed()], { tension: 0.3 })
  const grain = stroke(
    'M-246 -206Q-190 -216 -176 -206M-70 -214Q40 -226 84 -212M196 -206Q230 -212 256 -206M-250 -104Q-214 -112 -186 -104M-64 -100Q20 -110 82 -98M206 -98Q240 -104 266 -98M-240 -44Q-120 -56 -40 -44M60 -40Q150 -52 250 -42',
    wall[2], 4,
  )
  const beam = (x, y, r) => path(soft([[x - r * 0.9, y], [x + r * 0.9, y - 4], [x + r * 4, 2], [x - r * 0.2, 2]], 2), '#FFFBE6', 'opacity=".5"')
  const knot = (x, y, r) => path(circle(x, y, r * 1.45, r * 1.3), wall[2]) + path(circle(x, y, r * 1.12, r), wall[3]) + path(circle(x + 2, y + 3, r, r * 0.86), '#EFF6EC')
  return figure([
    { d: soft([...torn, ...other.toReversed()], 3), c: bark, shade: 6, rim: 5, ...line },
    { d: room, c: wall, flat: true, ...line, on: path(common(room, 'M-400 -330H400V-226Q0 -262 -400 -226Z'), wall[2]) + grain + beam(-124, -150, 27) + beam(146, -156, 21) + knot(-124, -152, 27) + knot(146, -158, 21) },
  ])
})()

export const pictures = {
  treetop: { box: [-345, -520, 690, 528], density: 1.5, frames: { home, pine, hollow } },
}
