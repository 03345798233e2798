// Scenery of the city without light: what stands about on roofs and in back yards. Origin at the foot. It is paler than
// what can be stood on, and no edge of it shines.
import { crack } from '#kit/danger.js'
import { circle, common, curve, figure, group, limb, move, named, path, soft, stroke, turn } from '#kit/lib.js'
import { halo, n } from '#kit/night.js'
import { c } from '#kit/palette.js'

const part = (d, c, more) => ({ d, c, shade: 4, rim: 3, out: 1.6, inner: 2, ...more })
const bar = (x0, y0, x1, y1, w, c = n.tin, more) => {
  const l = Math.hypot(x1 - x0, y1 - y0)
  const [dx, dy] = [(-(y1 - y0) / l) * (w / 2), ((x1 - x0) / l) * (w / 2)]
  return part(soft([[x0 + dx, y0 + dy], [x1 + dx, y1 + dy], [x1 - dx, y1 - dy], [x0 - dx, y0 - dy]], 2), c, { shade: 2, rim: 2, ...more })
}
const box = (x, y, w, h, c, more) => part(soft([[x - w / 2, y - h], [x + w / 2, y - h], [x + w / 2, y], [x - w / 2, y]], 3), c, more)
/** Lines of light or shade across a thing. */
const rows = (list, c, w = 2.4) => stroke(list.map(([x, y, l]) => `M${x} ${y}h${l}`).join(''), c, w)

const tank = [
  bar(-44, 0, -36, -84, 9), bar(48, 0, 38, -84, 9), bar(-42, -14, 40, -74, 5), bar(44, -14, -38, -74, 5), bar(-10, 0, -8, -84, 7), bar(20, 0, 16, -84, 7),
  part(soft([[-58, -186], [62, -186], [56, -80], [-52, -80]], 5), n.brick, { shade: 14, rim: 6, on: stroke('M-34 -184L-30 -82M-8 -184L-6 -82M20 -184L18 -82M44 -184L40 -82', n.brick[2], 2.4) }),
  part(soft([[-60, -160], [64, -160], [63, -150], [-59, -150]], 2), n.tin, { shade: 2 }), part(soft([[-56, -110], [60, -110], [59, -100], [-55, -100]], 2), n.tin, { shade: 2 }),
  part(curve([[-74, -182, 'c'], [-24, -206], [10, -240, 'c'], [36, -206], [80, -182, 'c'], [2, -176]]), n.tin, { shade: 8, rim: 5 }),
]
const pot = (x, h, w, tilt = 0) => turn([
  part(soft([[-w * 0.42, 0], [-w * 0.34, -h], [w * 0.34, -h], [w * 0.42, 0]], 2), n.cloth, { shade: 4 }), part(soft([[-w * 0.5, -h - 3], [w * 0.5, -h - 3], [w * 0.5, -h + 5], [-w * 0.5, -h + 5]], 3), n.cloth, { shade: 2 }),
], { x, r: tilt })
const chimney = [
  turn(pot(-20, 34, 20, -4), { y: -52 }), turn(pot(4, 44, 22), { y: -52 }), turn(pot(26, 28, 18, 5), { y: -52 }),
  box(2, 0, 74, 48, n.brick, { shade: 7, on: rows([[-30, -32, 18], [4, -32, 22], [-18, -16, 20], [16, -16, 18]], n.brick[2]) }), box(2, -46, 86, 10, n.brick, { shade: 2 }),
]
const aerial = [
  bar(0, 0, 8, -140, 6), bar(-34, -112, 50, -124, 4), bar(-26, -90, 42, -99, 4), bar(-18, -68, 34, -74, 4), ...[-30, -10, 14, 40].map((x, i) => bar(x, -120 - i * 2, x + 1, -104 - i * 3, 3)),
  bar(2, -40, -26, 0, 3), bar(3, -40, 30, 0, 3),
]
const skylight = [
  { svg: path(curve([[-80, 0, 'c'], [-60, -62], [0, -84], [60, -62], [80, 0, 'c']]), '#FFC45A', 'opacity=".16"') },
  part(curve([[-56, 0, 'c'], [-52, -30], [-28, -54], [4, -60], [36, -50], [56, -26], [58, 0, 'c']]), ['#FFF3C4', '#E8B878', '#B88478', n.tin[3]], { shade: 9, rim: 4, on: stroke('M-30 -54Q-36 -26 -34 0M2 -60V0M34 -52Q40 -26 38 0M-54 -24H56', n.tin[3], 2.6) }),
  box(1, 1, 128, 9, n.tin, { shade: 2 }),
]
const sheetOf = (x, w, h, c, lift) => part(curve([[x, -100, 'c'], [x + w, -98, 'c'], [x + w + lift, -98 + h * 0.6], [x + w + lift * 1.7, -98 + h, 'c'], [x + w * 0.5 + lift, -96 + h * 0.94], [x + lift * 1.4, -99 + h, 'c'], [x + lift * 0.6, -99 + h * 0.5]]), c, { shade: 5 })
const washing = [
  bar(-104, 0, -98, -124, 8), bar(104, 0, 100, -124, 8), bar(-112, -112, -86, -114, 6), bar(88, -114, 114, -112, 6),
  { svg: stroke('M-98 -112Q0 -88 100 -112', n.tin[3], 2.4) },
  sheetOf(-72, 46, 62, n.cloth, 8), sheetOf(-16, 30, 44, n.window.with(3, n.cloth[3]).with(0, '#FFF0D8').with(1, '#D8B6A8').with(2, '#A98A9C'), 7), sheetOf(24, 50, 56, n.wall, 9),
]
/** A sign without power: an umbrella in dull tubes on a scaffold. */
const tube = (d, on) => stroke(d, '#2A2F6A', 8) + stroke(d, on ? '#F2B0D8' : '#8A78C4', 4)
const umbrella = 'M-52 -132Q-46 -190 0 -194Q48 -190 54 -132Q40 -146 27 -132Q14 -146 0 -132Q-14 -146 -26 -132Q-40 -146 -52 -132M0 -194V-206M0 -132V-92Q2 -78 14 -80Q22 -82 22 -92'
const sign = [
  bar(-62, 0, -62, -196, 7), bar(64, 0, 64, -196, 7), bar(-62, -8, 64, -64, 4), bar(64, -8, -62, -64, 4),
  part(soft([[-78, -214], [82, -218], [80, -66], [-76, -70]], 6), ['#6C7CC0', '#353E82', '#2A3270', '#202760'], { shade: 6, rim: 4, on: tube(umbrella, false) + tube('M-34 -110l-6 14M36 -112l-6 14M52 -104l-5 12', true) }),
]
const fan = [
  box(0, 0, 92, 64, n.tin, { shade: 8, rim: 4 }),
  part(circle(-12, -32, 23), ['#4A5AA0', '#2A3676', '#222C66', n.tin[3]], { shade: 0, rim: 3, on: [0, 90, 180, 270].map((r) => path(move(curve([[0, 0, 'c'], [5, -10], [14, -17, 'c'], [15, -6], [6, 2]]), { x: -12, y: -32, r: r + 12 }), n.tin[1])).join('') + path(circle(-12, -32, 4), n.tin[0]) }),
  { svg: rows([[20, -46, 18], [20, -36, 18], [20, -26, 18], [20, -16, 18]], n.tin[2], 3) },
]
const bucket = [
  part(soft([[-20, -34], [20, -34], [15, 0], [-15, 0]], 3), n.tin, { shade: 5 }), part(circle(0, -34, 20, 5), ['#DDF0FF', '#7FA8E8', '#7FA8E8', n.tin[3]], { flat: true }),
  { svg: stroke('M-18 -32Q0 -62 18 -32', n.tin[3], 2.4) + path(curve([[2, -74, 'c'], [6, -64], [2, -58], [-2, -64]]), '#CFE6FF') + stroke('M-26 -44l-5 -5M26 -44l5 -5', '#CFE6FF', 2.2) },
]
const plants = [
  part(limb([[-22, -24], [-30, -46], [-44, -50]], [4, 4, 2]), n.leaf, { shade: 1 }), part(curve([[-44, -52, 'c'], [-56, -46], [-58, -34, 'c'], [-46, -38]]), n.leaf, { shade: 2 }),
  ...[[-14, -18], [2, 6], [18, 20]].map(([x, r]) => part(move(curve([[-6, 0, 'c'], [-9, -20], [-2, -40, 'c'], [7, -20], [6, 0, 'c']]), { x, y: -22, r }), n.leaf, { shade: 2 })),
  box(0, 0, 74, 24, n.cloth, { on: rows([[-30, -12, 60]], n.cloth[2]) }),
]

/** A stack of insulators: discs that grow towards the foot. */
const stack = (x, y, h, w) => {
  const count = Math.round(h / 9)
  return [bar(x, y, x, y - h - 4, 6), ...Array.from({ length: count }, (_, i) => part(soft([[x - w * (0.66 + i * 0.06), y - h + i * 9], [x + w * (0.66 + i * 0.06), y - h + i * 9], [x + w * (0.74 + i * 0.06), y - h + i * 9 + 6], [x - w * (0.74 + i * 0.06), y - h + i * 9 + 6]], 3), n.cloth, { shade: 2, rim: 2 })), part(circle(x, y - h - 8, 6), n.tin, { shade: 2 })]
}
const bolt = (x, y, s, colour) => path(move(soft([[2, -16], [-9, 3], [-1, 3], [-4, 16], [9, -4], [1, -4], [7, -16]], 1), { x, y, s }), colour)
/** The player's face, her helmet askew. */
const fallen = group(
  figure([
    { d: circle(0, 4, 15, 14), c: c.skin, shade: 3, rim: 2, on: stroke('M-9 3l6 6M-3 3l-6 6M4 3l6 6M10 3l-6 6', c.skin[3], 2.6) },
    { d: curve([[-18, -1, 'c'], [-15, -15], [0, -20], [15, -14], [18, -2, 'c'], [30, 0], [31, 5, 'c'], [8, 2], [-10, 2]]), c: c.helmet, shade: 3, rim: 2 },
  ], { out: 2 }), { x: -20, y: -68, r: -24, s: 0.94 })
/** A broken heart, for all her life. */
const heart = curve([[0, 17, 'c'], [-12, 7], [-19, -4], [-16, -14], [-8, -16.5], [0, -10, 'c'], [8, -16.5], [16, -14], [19, -4], [12, 7]])
const broken = [-1, 1].map((side) => {
  const half = common(heart, `M${side * 30} -30L0 -30L5 -6L-4 1L4 8L0 30H${side * 30}Z`)
  return path(move(half, { x: 27 + side * 4, y: -68, r: side * 12, s: 0.94 }), n.wall[3])
}).join('')
const transformer = [
  stack(-58, -122, 54, 13), stack(0, -122, 66, 14), stack(58, -122, 54, 13),
  ...[-92, -78, 78, 92].map((x) => box(x, -18, 10, 92, n.tin, { shade: 3 })),
  box(0, -12, 148, 112, n.wall, { shade: 12, rim: 5, on: rows([[-60, -104, 120], [-60, -26, 120]], n.wall[2], 3) }),
  part(soft([[-30, -92], [30, -92], [30, -40], [-30, -40]], 5), n.window.with(3, n.wall[3]).with(1, '#C9986A').with(2, '#9A7266'), { shade: 3, on: bolt(0, -66, 1.2, n.wall[3]) }), box(0, 0, 212, 14, n.tin, { shade: 4 }),
]
const insulators = [stack(-24, -8, 44, 11), stack(20, -8, 62, 13), box(0, 0, 92, 10, n.tin, { shade: 3 })]
const drum = [
  part(circle(0, -37, 37), n.brick, { shade: 7, rim: 4, on: stroke([0, 45, 90, 135].map((r) => move('M-36 0L36 0', { y: -37, r })).join(''), n.brick[2], 2.4) }),
  part(circle(0, -37, 13), n.tin, { on: path(circle(0, -37, 5), n.tin[3]) }), { svg: stroke('M30 -14Q52 -2 70 -5T96 -3', n.tin[3], 5) + stroke('M30 -15Q52 -3 70 -6T96 -4', n.tin[1], 2) },
]
/** A notice that shows what a live wire does to the player. */
const notice = [
  bar(0, 0, 0, -60, 8),
  part(soft([[-50, -134], [50, -138], [54, -44], [-48, -42]], 6), ['#FFF6DC', '#F2DDB0', '#C9A98A', n.wall[3]], {
    rim: 4, on: crack(-36, 36, -114, { high: 15, wide: 6, tooth: 12, hot: '#4FB4FF', bed: 15 }) + fallen + broken,
  }),
]

const canopy = (x, w, y, c) => Array.from({ length: 6 }, (_, i) => part(curve([[x - w / 2 + (i * w) / 6 + 6, y - 34, 'c'], [x - w / 2 + ((i + 1) * w) / 6 + 4, y - 34, 'c'], [x - w / 2 + ((i + 1) * w) / 6, y, 'c'], [x - w / 2 + ((i + 0.5) * w) / 6, y + 9], [x - w / 2 + (i * w) / 6, y, 'c']]), i % 2 ? c : n.window.with(3, n.cloth[3]).with(1, '#D8B0A0').with(2, '#A98088'), { shade: 3, rim: 2 }))
const booth = [
  bar(-62, 0, -62, -112, 7), bar(62, 0, 62, -112, 7), { svg: path('M-58 -104H58V-46H-58Z', '#FFC45A', 'opacity=".24"') },
  ...[-36, -4, 30].map((x, i) => part(circle(x, -60, 12), i === 1 ? n.leaf : n.cloth, { shade: 3, on: path(circle(x - 3, -63, 2) + circle(x + 4, -63, 2), n.cloth[3]) })), box(0, 0, 136, 48, n.brick, { shade: 6, rim: 4, on: rows([[-56, -24, 112]], n.brick[2]) }), canopy(0, 156, -104, n.cloth),
]
const bulbs = [
  bar(-112, 0, -108, -150, 7), bar(112, 0, 108, -150, 7),
  { svg: stroke('M-108 -146Q0 -84 108 -146', n.tin[3], 2.4) + [-86, -60, -33, 0, 33, 60, 86].map((x) => { const y = -115.4 + (x / 108) ** 2 * 31; return halo(x, y + 8, 15, '#FFC45A', 0.24, 2) + path(circle(x, y + 8, 5), '#FFE9B0') + stroke(`M${x} ${y}v3`, n.tin[3], 4) }).join('') },
]

const wreck = [
  part(soft([[-52, 0], [-54, -92], [-36, -84], [-24, -112], [-8, -96], [6, -124], [18, -98], [34, -104], [36, -70], [54, -62], [56, 0]], 3), n.brick, { shade: 9, rim: 4, on: rows([[-44, -70, 22], [-12, -70, 24], [-36, -48, 26], [4, -48, 26], [-46, -26, 22], [-10, -26, 28], [28, -26, 18]], n.brick[2]) }),
  part(soft([[58, 0], [54, -18], [76, -24], [86, 0]], 3), n.brick), part(soft([[-82, 0], [-78, -14], [-62, -16], [-58, 0]], 3), n.brick),
]
const siren = [
  bar(0, 0, 4, -104, 9), bar(-16, 0, 16, 0, 12),
  part(soft([[20, -116], [-8, -122], [-44, -146], [-50, -92], [-10, -102], [20, -102]], 4), n.tin, { shade: 6, rim: 4 }), part(circle(-47, -119, 8, 28), ['#5A6AB0', '#2A3272', '#222A62', n.tin[3]], { shade: 0, rim: 3 }),
  box(14, -98, 20, 24, n.cloth, { shade: 4 }),
]

/** Cables end 16 px to either side of its upper crossbar. */
const mast = [
  bar(0, 0, 6, -226, 10), bar(-34, -196, 44, -200, 7), bar(-26, -168, 36, -172, 6), bar(-20, -192, 2, -160, 4), bar(30, -196, 6, -162, 4),
  ...[[-30, -200], [5, -230], [40, -204], [-22, -172], [32, -176]].map(([x, y]) => part(soft([[x - 5, y - 11], [x + 5, y - 11], [x + 6, y], [x - 6, y]], 3), n.cloth, { shade: 2, rim: 2 })),
]

export { bar, box, part }

const objects = {
  tank, chimney, aerial, skylight, washing, sign, fan, bucket, plants, mast,
  transformer, insulators, drum, notice, booth, bulbs, wreck, siren,
}
export const pictures = {
  scenery: { box: [-122, -246, 244, 252], density: 1.5, frames: named(objects) },
}
