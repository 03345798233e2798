// Small scenery of the garden at war: what its gardeners left, and what its vegetables made of it. Origin at the foot.

import { beam, g, part } from '#kit/garden.js'
import { landmarks } from '#kit/garden-landmarks.js'
import { circle, common, curve, figure, group, move, named, path, soft, still, stroke, turn } from '#kit/lib.js'
import { clipped } from '#kit/topiary.js'

const straw = ['#FFF3B8', '#E3C77A', '#B3956A', '#7D6554']
const coat = ['#F0CDD3', '#C294A9', '#96708E', '#6B4F70']
const stone = ['#F3EBD2', '#C9BDB0', '#A1929A', '#75657A']
const tuft = (x, s = 1) => part(move(curve([[-12, 1, 'c'], [-17, -9, 'c'], [-8, -4], [-7, -17, 'c'], [-1, -5], [5, -14, 'c'], [6, -4], [14, -8, 'c'], [11, 1, 'c']]), { x, s }), g.hedge, { shade: 2, rim: 2 })

/** Sacks of seed, stacked like a parapet: each has two ears, and a picture of what sleeps in it. */
const sack = (x, y, r, print) => {
  const at = { x, y, r }
  const d = move(curve([[-26, -2], [-27, -15], [-31, -25, 'c'], [-22, -23], [0, -26], [22, -23], [31, -25, 'c'], [27, -15], [26, -2], [18, 2], [-18, 2]]), at)
  const carrot = 'M-9 -14Q-3 -19 3 -16Q10 -13 14 -9Q4 -6 -4 -8Q-9 -10 -9 -14Z'
  const turnip = 'M-8 -17Q0 -20 8 -17Q10 -9 1 -4Q-9 -8 -8 -17Z'
  return part(d, g.cloth, { shade: 5, on: print ? path(move(print === 1 ? carrot : turnip, at), g.pot[print === 1 ? 1 : 2]) + stroke(move(print === 1 ? 'M-9 -14L-14 -19M-9 -14L-16 -14' : 'M0 -19L-3 -24M0 -19L4 -24', at), g.hedge[2], 2) : '' })
}
const sacks = [sack(-50, -1, 0), sack(1, -1, 1, 2), sack(51, -1, -1), sack(-25, -27, 1, 1), sack(27, -27, -2), sack(2, -53, 3, 2), tuft(-82, 0.7)]

/** Tools that lean on each other, and a pot on top: it was somebody's helmet. */
const arms = [
  beam(-34, 1, 10, -104, 6), beam(34, 1, -12, -106, 6), beam(2, 1, 0, -112, 6),
  turn([part(soft([[-13, 2], [13, 2], [12, -22], [0, -30], [-12, -22]], 4), g.tin, { shade: 4 })], { x: 13, y: -110, r: 22 }),
  turn([beam(-16, 0, 16, 0, 6, g.tin), ...[-14, -5, 4, 13].map((x) => beam(x, 0, x, -14, 3.4, g.tin))], { x: -16, y: -112, r: -22 }),
  part(soft([[-15, -84, 3], [-10, -110, 4], [12, -110, 4], [17, -84, 3]], 3), g.pot, { shade: 5 }), part(soft([[-20, -88], [21, -86], [20, -76], [-20, -78]], 3), g.pot, { shade: 3 }),
]

/** Shears, driven into the ground by somebody who was done with the hedge. */
const shears = [
  turn([part(soft([[-7, 3], [-10, -74], [5, -74], [5, 3]], 2), g.tin, { shade: 4 }), part(soft([[-8, -72], [4, -72], [22, -146], [10, -149]], 3), g.pot, { shade: 4 })], { x: -7, r: 11 }),
  turn([part(soft([[-5, 3], [-5, -74], [10, -74], [7, 3]], 2), g.tin, { shade: 4 }), part(soft([[-4, -72], [8, -72], [-10, -149], [-22, -146]], 3), g.pot, { shade: 4 })], { x: 7, r: -11 }),
  part(circle(0, -68, 6), g.tin, { shade: 2, rim: 2 }), tuft(-14, 0.8), tuft(16, 0.7),
]

/** A barrow on its side; the wheel still points at the sky. */
const barrow = [
  beam(24, -30, 74, -10, 6), beam(22, -44, 76, -22, 6),
  part(soft([[-48, -2, 3], [-32, -50, 5], [36, -46, 5], [30, 1, 3]], 4), g.tin, { shade: 8, on: stroke('M-34 -12L28 -9', g.tin[2], 2.6) }),
  part(circle(-52, -40, 19), g.wood, { shade: 3, on: path(circle(-52, -40, 12), '#F0DDB8') + stroke('M-64 -40H-40M-52 -52V-28M-60 -48L-44 -32M-60 -32L-44 -48', g.wood[2], 2.6) + path(circle(-52, -40, 3.4), g.wood[3]) }),
  tuft(52, 0.7),
]

/** A glass bell, and the cabbage that sleeps under it. */
const bell = [
  part(curve([[-24, 0, 'c'], [-27, -16], [-16, -29], [0, -32], [16, -29], [27, -16], [24, 0, 'c']]), g.hedge, { on: stroke('M0 -31Q-5 -16 -2 -1M-18 -26Q-10 -14 -9 -1M18 -26Q12 -14 8 -1', g.hedge[2], 2.4) + stroke('M-15 -13q4 4 8 0M5 -13q4 4 8 0', g.hedge[3], 2.4) }),
  { svg: path(curve([[-34, 1, 'c'], [-35, -34], [-22, -58], [0, -66], [22, -58], [35, -34], [34, 1, 'c']]), '#F7F5DC', 'opacity=".36"') + path(curve([[-26, -10, 'c'], [-27, -34], [-16, -52], [-8, -56, 'c'], [-17, -40], [-19, -12, 'c']]), '#FFFFFF', 'opacity=".7"') + stroke(curve([[-34, 1, 'c'], [-35, -34], [-22, -58], [0, -66], [22, -58], [35, -34], [34, 1, 'c']]), g.tin[3], 2.6) },
  part(circle(0, -70, 6), g.tin, { shade: 2, rim: 2 }),
]
/** A trowel in the ground, a ribbon on it. */
const trowel = [
  part(soft([[-11, 2], [-14, -20], [0, -30], [14, -20], [11, 2]], 5), g.tin, { on: path('M0 -28L13 -19V2H0Z', g.tin[2]) }), beam(0, -26, 0, -46, 5, g.tin), part(soft([[-6, -44], [6, -44], [8, -74], [-8, -74]], 5), g.pot),
  part(curve([[-6, -48, 'c'], [-20, -44], [-30, -50, 'c'], [-24, -40], [-28, -32, 'c'], [-14, -36], [-4, -42, 'c']]), g.cloth, { shade: 2, rim: 2 }),
]
/** A slate for one who was pulled up: it says what grew here. */
const slate = [
  part(soft([[-22, 1, 2], [-25, -50, 8], [-4, -60, 14], [20, -52, 9], [23, 1, 2]], 6), stone, { shade: 6, on: stroke('M0 -42L-7 -28Q-1 -14 1 -12Q5 -16 8 -28L0 -42M-3 -42L-9 -49M1 -43L2 -52M4 -41L11 -47', stone[2], 2.6) }),
  part(curve([[-27, -44], [-20, -56], [-4, -62], [8, -58], [2, -52], [-8, -54], [-14, -42], [-20, -46]]), g.hedge, { shade: 2, rim: 2 }), tuft(-22, 0.7), tuft(24, 0.6),
]
/** A scarecrow that has seen enough. */
const scarecrow = [
  beam(0, 1, 0, -120, 7), beam(-52, -92, 52, -100, 6),
  part(soft([[-30, -104, 5], [30, -106, 5], [48, -92, 3], [24, -84, 3], [28, -34, 2], [14, -42], [4, -32], [-8, -42], [-18, -32], [-28, -40, 2], [-24, -82, 3], [-50, -84, 3]], 3), coat, { shade: 7, on: path(soft([[2, -74], [18, -72], [16, -56], [1, -58]], 2), g.pot[1]) + stroke('M2 -74L18 -72L16 -56L1 -58Z', coat[3], 2, 'stroke-dasharray="3 4"') }),
  [[-54, -90, -100], [54, -98, 80]].map(([x, y, r]) => part(move(curve([[-5, 4, 'c'], [-10, -12, 'c'], [-2, -6], [0, -16, 'c'], [3, -6], [10, -12, 'c'], [5, 4, 'c']]), { x, y, r }), straw, { shade: 2, rim: 1.6 })),
  part(circle(0, -122, 19, 18), g.cloth, { on: stroke('M-11 -126l7 7M-4 -126l-7 7M5 -126l7 7M12 -126l-7 7', g.cloth[3], 2.4) + stroke('M-7 -110Q0 -114 8 -110', g.cloth[3], 2.4) }),
  part(soft([[-30, -132, 3], [-17, -137], [-13, -160, 5], [14, -162, 5], [18, -138], [31, -135, 3]], 3), straw, { shade: 5, on: path('M-17 -144H20V-138H-18Z', g.pot[1]) }),
]
/** A skep on its bench: the bees have been called up. */
const hive = [
  beam(-26, 1, -24, -20, 6), beam(26, 1, 24, -20, 6), part(soft([[-40, -26], [40, -26], [38, -18], [-38, -18]], 2), g.wood),
  part(curve([[-33, -25, 'c'], [-35, -46], [-24, -72], [0, -82], [24, -72], [35, -46], [33, -25, 'c']]), straw, { shade: 9, rim: 4.4, on: stroke('M-36 -38Q0 -32 36 -38M-34 -51Q0 -45 34 -51M-27 -64Q0 -58 27 -64', straw[2], 2.6) + path('M-9 -25V-34Q0 -43 9 -34V-25Z', straw[3]) }),
]
/** Balls of box on a stem, in a pot: what stands where other worlds have trees. Origin 112 px above the foot. */
function tree() {
  const ball = (x, y, r, seed) => {
    const d = clipped(Array.from({ length: 12 }, (_, i) => [x + Math.cos((i * Math.PI) / 6 - 2) * r, y + Math.sin((i * Math.PI) / 6 - 2) * r]), 11, seed, 0.16)
    return part(d, g.hedge, { shade: 0, rim: 4, on: path(common(d, move(circle(0, 0, r, r * 1.3), { x: x + r * 0.9, y: y + r * 0.6 })), g.hedge[2]) })
  }
  return figure([beam(0, 80, 2, -80, 9), ball(4, 10, 30, 5), ball(0, -54, 44, 3), part(soft([[-26, 76], [26, 76], [20, 112, 2], [-20, 112, 2]], 3), g.pot, { shade: 6 }), part(soft([[-31, 68], [31, 68], [29, 80], [-29, 80]], 3), g.pot)])
}
/** An opening in a wall, with bars: shots pass between them, but the player doesn't. As wide as the wall. */
const grille = [
  part(soft([[-40, 0], [40, 0], [40, -104], [-40, -104]], 3), ['#5B4A66', '#3A2B47', '#2B1F38', '#231830'], { shade: 0, rim: 0 }),
  ...[-26, -9, 9, 26].map((x) => beam(x, 0, x, -104, 5, g.tin)), beam(-40, -52, 40, -52, 5, g.tin),
  part(soft([[-44, 4], [44, 4], [44, -7], [-44, -7]], 3), stone, { shade: 3 }), part(soft([[-44, -98], [44, -98], [44, -109], [-44, -109]], 3), stone, { shade: 3 }),
]
/** The outline of a plank that a switch shows: 120 px wide. */
const outline = [{ svg: stroke('M-56 -7V-20H56V-7Z', '#FFF6DC', 4, 'stroke-dasharray="11 9"') }]
/** A sign with an arrow: a label as gardeners stick it beside a seed. Origin 44 px above the foot. */
const label = figure([{ d: soft([[-6, -10], [6, -10], [2, 46], [-2, 46]], 1.5), c: g.timber, shade: 3, rim: 2.4 }, { d: soft([[-37, -36], [20, -38], [42, -21], [22, -4], [-36, -6]], 5), c: ['#FFFFFF', '#F3E6C6', '#C9B0A4', g.timber[3]], shade: 4, rim: 0, on: group(stroke('M-18 -21H15M6 -29L15 -21L6 -13', '#7C4A69', 5.4), {}) }])

export const pictures = {
  scenery: { box: [-156, -300, 312, 308], frames: { ...named({ sacks, arms, barrow, bell, trowel, slate, scarecrow, hive, shears, grille, outline }), ...landmarks } },
  arbol: { box: [-50, -104, 100, 220], frames: still(tree()) },
  flecha: { box: [-46, -46, 94, 94], frames: still(label) },
}
