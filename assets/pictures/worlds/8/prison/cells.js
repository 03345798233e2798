// The prison's cells, under the gangway: pale, because the player can't get in. Origin at the foot, 320 px high.
import { circle, curve, figure, limb, minus, path, soft, stroke, turn } from '#kit/lib.js'
import { cloth, part, rod, rose, slate, steel, studs } from '#kit/pale.js'

const wall = ['#DCCFE2', '#B9A8C8', '#A08FB4', '#85759C']
const dark = ['#9787AE', '#8A7AA3', '#7D6D97', '#85759C']

const arch = (x, top, w, foot) => curve([[x - w, foot, 'c'], [x - w, top + w * 0.9], [x - w * 0.7, top + w * 0.26], [x, top], [x + w * 0.7, top + w * 0.26], [x + w, top + w * 0.9], [x + w, foot, 'c']])
const bars = (list) => list.map((points) => part(limb(points, points.map(() => 8), 12), steel, { shade: 2, rim: 2 }))
const straight = [-44, -15, 15, 44].map((x) => [[x, -88], [x, -160], [x, -226]])
const bent = [[[-44, -88], [-52, -160], [-44, -226]], [[-15, -88], [-40, -160], [-15, -226]], [[15, -88], [42, -160], [15, -226]], [[44, -88], [56, -160], [44, -226]]]
const stones = (list) => stroke(list.map(([x, y]) => `M${x} ${y}h26M${x + 12} ${y}v14`).join(''), wall[2], 3)

/** A cell. inside: the prisoner; front: things that hang out of it. */
const cell = (inside, grille, front = []) => figure([
  part(soft([[-124, 1], [-124, -302], [124, -302], [124, 1]], 4), wall, { shade: 10, on: stones([[-108, -250], [78, -270], [-104, -60], [82, -96], [-30, -34], [86, -24]]) }),
  part(arch(0, -246, 68, -84), dark, { shade: 0, rim: 0 }), inside, ...bars(grille),
  part(soft([[-80, -88], [80, -88], [74, -72], [-74, -72]], 3), wall, { shade: 4 }),
  part(soft([[-136, -320], [136, -320], [130, -298], [-130, -298]], 3), slate, { shade: 5, on: studs([[-110, -309], [-37, -309], [37, -309], [110, -309]], 2.4, slate[3]) }), ...front,
])

/** A small prisoner who hides. */
const dweller = (y) => path(curve([[-34, -88, 'c'], [-32, -118 + y], [-12, -138 + y], [14, -136 + y], [32, -116 + y], [36, -88, 'c']]), '#6F608B') + path(circle(-5.4, -113 + y, 5, 7) + circle(5.4, -113 + y, 5, 7), '#FFF4DE') + path(circle(-6.6, -112 + y, 2.4, 3.4) + circle(4.2, -112 + y, 2.4, 3.4), '#4E4168')
const shy = { svg: dweller(0) }
/** A prisoner who jumps up and down with joy, and waves a paper star out of the window. */
const merry = (y) => ({ svg: dweller(y) + path(curve([[-8, -101 + y, 'c'], [8, -101 + y, 'c'], [5, -92 + y], [-5, -92 + y]]), '#FFF4DE') })
const paper = ['#FFF6D8', '#F7DC92', '#DDB46E', '#967F85']
const spikes = Array.from({ length: 10 }, (_, i) => {
  const [a, r] = [(i * Math.PI) / 5 - Math.PI / 2, i % 2 ? 13 : 27]
  return [Math.cos(a) * r, Math.sin(a) * r - 62]
})
const waving = (y, r) => turn([rod(0, 4, 0, -50, 5), part(soft(spikes, 3), paper, { shade: 4 }), part(circle(0, 0, 9, 8), ['#8A7AA3', '#6F608B', '#6F608B', '#4E4168'], { shade: 0, rim: 0 })], { x: 30, y: -108 + y, r })

const moon = { svg: path(minus(circle(22, -196, 20), circle(32, -202, 18)), '#F6E3C6') + path(circle(-30, -150, 2.4) + circle(-8, -208, 2) + circle(34, -136, 2), '#F6E3C6') }
const days = { svg: stroke([0, 1].map((row) => [0, 1].map((i) => { const [x, y] = [-46 + i * 52, -186 + row * 46]; return `M${x} ${y}v26M${x + 9} ${y - 1}v26M${x + 18} ${y + 1}v26M${x + 27} ${y}v26M${x - 5} ${y + 20}L${x + 34} ${y + 5}` }).join('')).join(''), wall[0], 3.4) }

/** Sheets with knots in them, on which a prisoner has escaped. */
const sheets = [
  part(limb([[-4, -92], [2, -62], [-5, -34], [3, -8]], [13, 17, 16, 15], 10), cloth, { shade: 4 }),
  ...[[1, -64], [-4, -34]].map(([x, y]) => part(circle(x, y, 11, 8), cloth, { shade: 3 })),
]
const flower = [
  rod(30, -100, 32, -136, 4, slate, { shade: 0 }),
  ...[0, 1, 2, 3, 4].map((i) => part(circle(32 + Math.cos(i * 1.257) * 10, -142 + Math.sin(i * 1.257) * 10, 7), rose, { shade: 1.6, rim: 1.6 })), part(circle(32, -142, 5), cloth, { shade: 0, rim: 0 }),
  part(soft([[14, -110], [48, -110], [43, -86], [19, -86]], 3), rose, { shade: 4 }),
]
const socks = [
  { svg: stroke('M-66 -212Q0 -188 66 -214', slate[3], 3) },
  ...[[-34, -202], [6, -198], [42, -204]].map(([x, y], i) => part(curve([[x - 8, y, 'c'], [x + 8, y, 'c'], [x + 8, y + 30], [x + 22, y + 40], [x + 18, y + 50], [x - 2, y + 48], [x - 8, y + 36]]), i % 2 ? rose : cloth, { shade: 3 })),
]

const cells = { escaped: cell(moon, bent, sheets), flower: cell(days, straight, flower), socks: cell(shy, straight, socks) }
export const pictures = {
  cells: { box: [-142, -326, 284, 332], density: 1.5, frames: cells },
  neighbour: { box: [-142, -326, 284, 332], density: 1.5, frames: { '0.0': cell(shy, straight), '1.0': cell(merry(-8), straight, waving(0, 4)), '1.1': cell(merry(-20), straight, waving(-12, 30)) } },
}
