// What grows and stands on the floating islands: trees that lean with the wind, heather, railings. Pale, with a soft line.
import { circle, curve, figure, limb, move, path, soft, still, stroke } from '#kit/lib.js'
import { cloth, cushion, links, part, rod, slate, steel, studs } from '#kit/pale.js'
import { c } from '#kit/palette.js'
import { tree } from '#kit/windtree.js'

const reed = ['#E9EFE4', '#A9BDB9', '#839C9F', '#5C7883']

function bush() {
  const heather = cushion(-4, 18, 100, 32, 9)
  const sprig = (x, y) => path(circle(x, y, 2.8) + circle(x + 5, y + 4, 2.2), '#FFF6EE')
  return figure([{ ...heather, on: heather.on + sprig(-28, 2) + sprig(-6, 6) + sprig(18, 0) + sprig(32, 9) }])
}

/** A sign for the way: a pennant on its pole, its arrow in the wind. */
function arrow() {
  const flag = curve([[-32, -38, 'c'], [-8, -42], [14, -38, 'c'], [38, -22, 'c'], [14, -4, 'c'], [-8, -2], [-32, -6, 'c']])
  return figure([
    { d: soft([[-33, -46, 3], [-25, -46, 3], [-23, 44], [-32, 44]], 2), c: c.wood, shade: 3, rim: 2.4 },
    { d: flag, c: c.teal, shade: 5, rim: 3.4, on: stroke('M-17 -22H15M5 -31L15 -22L5 -13', c.cream[1], 5.6) },
  ])
}

/** Small things that break the line of the ground. Origin at the foot. */
const bits = {
  tuft: figure([[-13, -16, -2], [-7, -26, 4], [-1, -20, 9], [5, -31, 15], [12, -17, 22]].map(([x, y, tip]) => part(curve([[x - 3, 1, 'c'], [x - 1, y * 0.5], [tip, y, 'c'], [x + 4, y * 0.5], [x + 4, 1, 'c']]), reed, { shade: 1.4, rim: 1.4 }))),
  flowers: (() => {
    const stem = (x, y) => stroke(`M${x * 0.2} 0Q${x * 0.3} ${y * 0.6} ${x} ${y}`, slate[3], 2.4)
    const bell = (x, y, r) => part(move(curve([[-5, 4, 'c'], [-5, -3], [0, -7], [5, -3], [5, 4, 'c'], [0, 2]]), { x, y, r }), cloth, { shade: 1.6, rim: 0 })
    return stem(-7, -17) + stem(9, -24) + figure([bell(-9, -15, 20), bell(-2, -21, -16), bell(8, -26, 10), bell(15, -19, -24)])
  })(),
  stone: figure([part(curve([[-20, 1, 'c'], [-18, -10], [-7, -17], [7, -14], [17, -7], [21, 1, 'c']]), slate, { on: stroke('M-3 -13l4 6l-3 5', slate[2], 2.2) })]),
  fence: figure([
    [-40, 0, 40].map((x) => [rod(x, 1, x, -31, 7, steel), part(circle(x, -34, 5), steel, { shade: 1.6, rim: 1.6 })]),
    [-30, -15].map((y) => part(limb([[-54, y + 2], [-40, y], [-20, y + 6], [0, y], [20, y + 6], [40, y], [54, y + 2]], [3.4, 3.4], 20), cloth, { shade: 1, rim: 1 })),
  ]),
}

/** A chain on which an island hangs. Its links repeat. */
const chain = links(0, -60, 60, 24)
const hook = figure([part(limb([[0, 30], [0, 46], [13, 56], [12, 70], [-1, 76], [-13, 66]], [9, 9, 10, 10, 9, 5], 14), steel), part(circle(0, 32, 8), slate, { shade: 2, rim: 2 })])
const shackle = figure([part(curve([[-17, 66, 'c'], [-18, 42], [0, 30], [18, 42], [17, 66, 'c'], [9, 66, 'c'], [9, 46], [0, 40], [-9, 46], [-9, 66, 'c']]), steel), part(soft([[-22, 62], [22, 62], [20, 78], [-20, 78]], 4), slate, { on: studs([[-10, 70], [10, 70]], 2, slate[3]) })])

export const pictures = {
  arbol: tree(),
  bush: { box: [-64, -32, 128, 60], frames: still(bush()) },
  BackgroundObjects: { box: [-60, -50, 120, 56], frames: bits },
  flecha: { box: [-46, -54, 94, 102], frames: still(arrow()) },
  chain: { box: [-26, -60, 52, 140], slice: [0, 35.5, 0, 69], frames: still(chain + shackle) },
  'chain hook': { box: [-26, -60, 52, 140], slice: [0, 35.5, 0, 69], frames: still(links(0, -60, 24, 24) + hook) },
}
