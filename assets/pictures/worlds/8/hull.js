// Riveted hulls with a deck on top, and what hangs in the air between them: girders, kites, ladders.
import { ground } from '#kit/ground.js'
import { circle, common, curve, edge, figure, move, path, soft, still, stroke } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { banded, petrol, rivets, steel } from '#kit/steel.js'

const T = 64
const hull = { plates: ['#4F7585', '#4A6F7F'], joint: '#2C4C5D', lit: '#6A8E9C', dark: '#3A5C6C', deep: '#2C4C5D', line: '#1B2C3C' }
const deck = ['#FFF4EA', '#C6C5CA', '#8F9AA8', hull.line]

/** Two courses of plates; joints at 0 and 64, in the lower one at 32. The second kind has a porthole. */
function plates(port) {
  let s = path(`M-2 -2H${T + 2}V${T + 2}H-2Z`, hull.joint)
  for (const [x, y, w, tone] of [[0, 0, 64, 0], [-32, 32, 64, 1], [32, 32, 64, 1]]) {
    const d = soft([[x + 0.9, y + 0.9], [x + w - 0.9, y + 0.9], [x + w - 0.9, y + 31.1], [x + 0.9, y + 31.1]], 2)
    s += path(d, hull.plates[tone]) + path(edge(d, -1.8, -2.4), hull.dark) + path(edge(d, 1.5, 1.6), hull.lit)
    s += path([[x + 6, y + 7], [x + w - 6, y + 7], [x + 6, y + 25], [x + w - 6, y + 25]].map(([a, b]) => circle(a, b, 1.7)).join(''), hull.joint)
  }
  if (port) s += path(circle(32, 16, 10.4), hull.joint) + path(circle(32, 16, 8.8), hull.lit) + path(circle(32, 16, 6.2), '#263F50') + path(common(circle(32, 16, 6.2), 'M24 20L36 8L39 8L26 24Z'), '#6F98A6')
  return s
}

/** The deck. An end is 'open', or let into a 'wall' that rises there; without one it runs on. */
function upper(kind, left, right) {
  const from = left ? 1.8 : -8
  const to = right ? T - 1.8 : T + 8
  const under = path(`M${left ? 6 : -2} 18H${right ? T - 6 : T + 2}V27H${left ? 6 : -2}Z`, hull.joint)
  const lines = (left === 'open' ? `M5 12V${T + 2}` : '') + (right === 'open' ? `M${T - 5} 12V${T + 2}` : '')
  const slab = soft([[from, 2, 4], [to, 2, 4], [to, 19, 4], [from, 19, 4]], 4)
  const slots = [16, 48].map((x) => `M${x - 6} 12.4h12`).join('')
  return under + (lines && stroke(lines, hull.line, 4)) + figure([{ d: slab, c: deck, shade: 4.4, rim: 4, out: 1.8, on: stroke(slots, deck[2], 2.6) + (kind === '2' ? stroke('M32 3V19', deck[3], 2) : '') }])
}

/** The wall behind cells and halls: it can be stretched both ways. Softer and darker than any hull that carries. */
function bulkhead() {
  const [wall, low, lit, seam] = ['#4F6B79', '#425C6A', '#6B8794', '#3B5361']
  const outline = soft([[4, 4], [252, 4], [252, 252], [4, 252]], 10)
  const inner = [64, 128].flatMap((x) => [64, 128].map((y) => `M${x} ${y}h64v64h-64Z`)).join('')
  return path(outline, wall) + path(edge(outline, -7, -8), low) + path(edge(outline, 5, 5), lit) + stroke(`${inner}M64 4V252M128 4V252M192 4V252M4 64H252M4 128H252M4 192H252`, seam, 2.6, 'opacity=".7"') + path([64, 128, 192].flatMap((x) => [64, 128, 192].map((y) => circle(x, y, 4))).join(''), seam)
}

/** A girder: the block to stand on. Its holes repeat. */
function girder() {
  const hole = (x) => path(soft([[x - 9, -3.6], [x + 9, -3.6], [x + 5, 3.4], [x - 5, 3.4]], 2.4), petrol[3]) + stroke(`M${x - 7} 4.6H${x + 7}`, petrol[0], 1.6)
  const end = (x) => ({ d: soft([[x - 12, -13], [x + 12, -13], [x + 12, 9], [x - 12, 9]], 3), c: petrol, shade: 3, rim: 2.4, on: rivets([[x - 6, -2], [x + 6, -2], [x - 6, 4.6], [x + 6, 4.6]], 1.8) })
  const link = (x, y, r) => stroke(move(circle(0, 0, 3.4, 5), { x, y, r }), petrol[3], 5) + stroke(move(circle(0, 0, 3.4, 5), { x, y, r }), steel[1], 2)
  return figure([
    { svg: link(-67, 13, 8) + link(-66, 21, -6) + link(67, 13, -8) },
    { d: soft([[-78, -10], [78, -10], [78, 7], [-78, 7]], 2), c: petrol, shade: 3, rim: 0, on: [-48, -16, 16, 48].map(hole).join('') },
    end(-67), end(67),
    { d: soft([[-80, -15, 3], [80, -15, 3], [80, -7.4, 3], [-80, -7.4, 3]], 3), c: deck, shade: 2.4, rim: 2.4 },
  ])
}

/** A kite lying on the wind: two spars, and cloth that sags between them. Thin enough to jump through. */
function kite() {
  const cloth = ['#FFE9DC', '#E7A9A4', '#BC7E88', '#4E2C47']
  const bay = (x) => ({ d: curve([[x - 20, 0, 'c'], [x - 18, 7], [x, 11], [x + 18, 7], [x + 20, 0, 'c']]), c: cloth, shade: 2.4, rim: 0 })
  const spar = { d: soft([[-62, -6], [62, -6], [62, 2], [-62, 2]], 4), c: c.wood, shade: 2, rim: 2.2 }
  const lash = (x) => ({ d: soft([[x - 4.5, -7], [x + 4.5, -7], [x + 4.5, 6], [x - 4.5, 6]], 3), c: ['#FFF3D0', '#E4C794', '#B48F6C', '#5B3A34'], shade: 2, rim: 1.6 })
  return figure([[-40, 0, 40].map(bay), spar, [-58, -20, 20, 58].map(lash)])
}

/** A rope ladder with steel rungs every 32 px. */
function ladder() {
  const rope = ['#FFF3D0', '#E4C794', '#B48F6C', '#5B3A34']
  const rail = (x) => ({ d: soft([[x - 3.6, -78, 3], [x + 3.6, -78, 3], [x + 3.6, 78, 3], [x - 3.6, 78, 3]], 3), c: rope, shade: 2, rim: 2 })
  const all = [-64, -32, 0, 32, 64]
  const rung = (y) => ({ d: soft([[-22, y - 4.4], [22, y - 4.4], [22, y + 4.4], [-22, y + 4.4]], 4), c: steel, shade: 2.4, rim: 2 })
  return figure([rail(-17), rail(17), all.map(rung)])
}

export const pictures = {
  blacklevel: { box: [0, 0, 256, 256], slice: [64, 64, 64, 64], frames: still(bulkhead()) },
  TiledCastlePlatform: banded(ground(hull, [plates(false), plates(true)], upper), steel),
  Platform: { box: [-88, -22, 176, 56], frames: still(girder()), slice: [24, 0, 24, 0], fits: [-80, -15, 80, 9] },
  Jumpthru: { box: [-68, -13, 136, 30], slice: [28, 0, 28, 0], fits: [-62, -6, 62, 10], frames: still(kite()) },
  Ladder: { box: [-29, -82, 58, 164], slice: [0, 34, 0, 34], fits: [-20, -78, 20, 78], frames: still(ladder()) },
}
