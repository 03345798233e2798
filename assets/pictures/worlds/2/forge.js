// Large scenery of the fire caves, which the giants left behind: one piece for a screenful. Origin at the foot.
import { circle, common, curve, edge, figure, frames, limb, minus, move, path, soft, stroke, turn, union } from '#kit/lib.js'

// Pale tones and a soft line, because it neither stops nor hurts the player. Embers light it from below, in place of shade.
// [rim, colour, light from below, line, seam]
export const stone = ['#C6BCC9', '#A193A7', '#CDA097', '#6A5E76', '#85788F']
export const iron = ['#CFD7E1', '#97A2B5', '#C4A4A2', '#5B6379', '#78839A']
export const brass = ['#DDD0BB', '#AF9B89', '#D3A689', '#6E5F6A', '#8D7A76']
export const hide = ['#D9B9AD', '#AB837F', '#D09A88', '#6A5163', '#8B6671']
export const dead = ['#CBC1C7', '#9A8C99', '#C6A199', '#625870', '#7D6F83']
const night = ['#6B5F75', '#5C5169', '#4E4560', stone[3]]
export const part = (d, tones, more) => ({ d, c: tones, shade: 4, rim: 3, out: 1.6, inner: 2, ...more })
export const box = (x0, y0, x1, y1, r = 3) => soft([[x0, y0], [x1, y0], [x1, y1], [x0, y1]], r)
export const rivets = (list, colour = iron[3], r = 2) => path(list.map(([x, y]) => circle(x, y, r)).join(''), colour)

/** Half buried, one horn broken: a helmet as large as a house. */
const helmet = (() => {
  const dome = curve([[-108, 30, 'c'], [-113, -48], [-94, -108], [-44, -146], [18, -150], [74, -122], [106, -66], [112, 30, 'c']])
  const slit = (s) => part(move(curve([[-92, -34], [-58, -46], [-22, -46], [-17, -22], [-30, -8], [-70, -10]]), { sx: s }), night, { shade: 0, rim: 0 })
  return turn([
    part(limb([[-92, -74], [-134, -96], [-152, -146], [-134, -196]], [42, 36, 24, 5], 10), stone, { shade: 7, on: stroke('M-110 -72l8 -22M-130 -88l16 -14M-146 -116l20 -4', stone[4], 2.6) }),
    part(soft([[90, -92], [124, -106], [132, -126, 1], [140, -112, 1], [150, -120, 1], [154, -92], [118, -58], [92, -54]], 5), stone, { shade: 6, on: stroke('M112 -100l10 28', stone[4], 2.6) }),
    part(dome, iron, { shade: 12, rim: 5, on: stroke('M-58 -76q10 8 4 20M46 -116l12 12l-4 12', iron[4], 2.6) }),
    part(curve([[-44, -144], [-22, -168], [12, -174], [38, -152], [34, -138], [2, -146], [-26, -140]]), brass, { on: rivets([[-20, -152], [6, -158]], brass[3]) }),
    slit(1), slit(-1), part(soft([[-15, -56], [15, -56], [11, 30], [-11, 30]], 3), brass, { shade: 5 }),
    part(limb([[-116, -44], [-60, -63], [0, -69], [60, -63], [116, -46]], [20, 22, 24, 22, 20], 14), brass, { shade: 5, on: rivets([[-92, -52], [-50, -64], [0, -69], [50, -64], [92, -53]], brass[3], 2.6) }),
  ], { r: -7 })
})()

/** Where the iron was melted: its mouth still glows behind the grate. */
const furnace = (() => {
  const body = soft([[-92, 14], [-84, -128, 12], [-50, -166, 14], [46, -170, 14], [82, -130, 12], [92, 14]], 4)
  const arch = (w, top, y = 14) => `M${-w} ${y}V${top + w}A${w} ${w} 0 0 1 ${w} ${top + w}V${y}Z`
  const seams = stroke('M-88 -36H-54M-86 -78H-56M-84 -116H-44M54 -36H90M56 -78H86M44 -116H82M-70 -36V-78M70 -78V-116M-62 -116V-146M8 -146V-168M-20 -126V-146M36 -122V-146M-48 -146H56', stone[4], 2.6)
  return [
    part(soft([[-30, -150], [-26, -262], [32, -264], [38, -150]], 3), stone, { shade: 9, on: stroke('M-28 -186H36M-27 -224H34M4 -186V-224M-10 -224V-260M16 -152V-186', stone[4], 2.6) }),
    part(box(-38, -274, 44, -256, 4), brass, { on: rivets([[-24, -265], [4, -265], [30, -265]], brass[3]) }),
    part(limb([[78, -60], [122, -64], [128, -110], [126, -176]], [24, 24, 24, 24], 14), brass, { shade: 6 }), part(box(110, -136, 142, -122), brass), part(box(108, -188, 144, -172), brass),
    part(body, stone, { shade: 11, rim: 5, on: seams }), part(arch(52, -112), brass, { shade: 4 }),
    part(arch(38, -94), ['#FBD0A6', '#F3B791', '#E59C80', brass[3]], { shade: 0, rim: 0, on: path(common(arch(38, -94), circle(0, 4, 34, 44)), '#FBD0A6') + stroke('M-19 0V-86M0 0V-92M19 0V-86M-38 -34H38', night[2], 5) }),
  ]
})()

/** A sword, stuck in the ground. */
const sword = turn([
  part(soft([[-27, 24], [-29, -186], [29, -186], [27, 24]], 2), iron, { shade: 14, rim: 5, on: path('M-5 -180H5V-20L0 -6L-5 -20Z', iron[4]) + stroke('M-24 -70l8 8l-8 8M22 -120l-7 6l7 8', iron[3], 2.4) }),
  part(box(-12, -262, 12, -196), hide, { on: stroke('M-12 -212l24 -8M-12 -228l24 -8M-12 -244l24 -8', hide[4], 3) }),
  part(limb([[-78, -204], [-36, -190], [0, -192], [36, -190], [78, -206]], [12, 20, 24, 20, 12], 12), brass, { shade: 5, on: rivets([[-48, -192], [48, -193]], brass[3]) }),
  part(soft([[-17, -284], [0, -294], [17, -284], [19, -266], [0, -256], [-19, -266]], 5), brass, { shade: 5 }),
], { r: 6 })

/** What came out of the furnaces besides iron. */
const lump = (x, y, w, h, tones = stone) => part(curve([[x - w, y + 12, 'c'], [x - w * 0.92, y - h * 0.5], [x - w * 0.4, y - h], [x + w * 0.3, y - h * 0.94], [x + w * 0.88, y - h * 0.52], [x + w, y + 12, 'c']]), tones, { shade: 6, rim: 3.6 })
const cool = ['#CDC8D4', '#9A93A6', '#C4A19C', '#635B73', '#7D758B']
const slag = [
  lump(-18, -58, 62, 66, cool), lump(46, -34, 56, 52, cool), lump(-74, -20, 56, 52, cool), part(limb([[74, -12], [98, -82], [112, -126]], [8, 7, 7], 6), hide, { shade: 2 }),
  lump(0, 0, 76, 62, cool), lump(96, 0, 42, 36, cool), lump(-106, 0, 38, 32, cool),
  { svg: path(curve([[-34, -46], [-8, -54], [18, -50], [2, -44], [-16, -40]]), cool[0]) + stroke('M20 -34l14 10l-4 12M-50 -20l-10 8M-38 -96l12 8l-2 12', cool[4], 2.8) },
]

/** Old wood that has died standing, its thorns fallen off; a way leads through beneath it. */
const deadwood = (() => {
  const stem = (points, wide, c = dead) => part(limb(points, wide, 18), c, { shade: 5, rim: 3.4 })
  const far = [dead[4], dead[4], '#A98A90', dead[3]]
  const knot = (x, y, r, s = 1) => part(move(soft([[-10, 4], [10, 4], [6, -9], [-6, -9]], 5), { x, y, r, s }), dead, { shade: 2, rim: 2 })
  return [
    stem([[-112, 2], [-96, -84], [-34, -152], [46, -158], [104, -100], [120, 2]], [20, 17, 14, 15, 18, 22], far), stem([[60, -146], [104, -172], [122, -204], [112, -226]], [12, 9, 6, 2], far),
    [[-100, -66, -80], [-62, -132, -40], [8, -164, 4], [92, -118, 48], [116, -50, 84]].map((a) => knot(...a)),
    stem([[-84, 2], [-104, -60], [-76, -132], [-4, -176], [64, -148], [88, -76], [80, 2]], [26, 21, 18, 15, 17, 21, 26]), stem([[-60, -148], [-96, -178], [-100, -208], [-82, -222]], [13, 10, 7, 2]), stem([[-98, -66], [-134, -84], [-142, -110]], [11, 8, 2]),
    [[-104, -40, -92], [-92, -104, -60, 1.2], [-36, -166, -22, 1.1], [30, -166, 16, 1.2], [78, -122, 60], [92, -46, 86, 1.1], [-83, -84, 104, 0.9], [74, -96, -100, 0.9], [-6, -168, 178, 0.9]].map((a) => knot(...a)),
  ]
})()

/** A tap that nobody can turn any more, and the basin below it. */
const tap = (() => {
  const wheel = [minus(circle(0, 0, 34), circle(0, 0, 25)), ...[0, 45, 90, 135].map((r) => move(box(-30, -3.4, 30, 3.4, 1), { r })), circle(0, 0, 8)]
  return [
    part(box(34, -230, 74, 2, 2), brass, { shade: 9, rim: 4 }), [-196, -118, -24].map((y) => part(box(26, y, 82, y + 15, 4), brass, { on: rivets([[36, y + 7.5], [54, y + 7.5], [72, y + 7.5]], brass[3]) })),
    part(limb([[44, -156], [-10, -158], [-34, -146], [-38, -112]], [30, 30, 28, 28], 14), brass, { shade: 7 }), part(box(-56, -118, -20, -104, 4), brass),
    part(union(...wheel.map((d) => move(d, { x: 54, y: -158 }))), iron, { shade: 3, rim: 2.6 }),
    part(curve([[-102, -42, 'c'], [26, -42, 'c'], [20, -14], [4, 2, 'c'], [-80, 2, 'c'], [-96, -14]]), stone, { shade: 8, rim: 4, on: stroke('M-60 -22l8 8l-4 10M0 -30l-6 12', stone[4], 2.6) }),
    part(box(-112, -54, 36, -40, 4), stone), { svg: path(circle(-38, -54, 60, 4.6), '#CBE6E4') + path(circle(-38, -54.6, 22, 2.4), '#F4FFFB') },
  ]
})()

/** Great bellows that breathe by themselves. wide: how far they are open. */
function bellows(wide, i) {
  const at = (x, up) => [x, -64 - (x + 96) * 0.04 - up * (x + 96) * (0.1 + wide * 0.44)]
  const folds = [0.2, 0.4, 0.6, 0.8, 1]
  const right = folds.flatMap((k, n) => { const [x, y] = at(112, 1 - k); return n % 2 ? [[x - 3, y, 3]] : [[x + 15 * (0.5 + wide * 0.5), y, 3]] })
  const skin = soft([at(-84, 0), at(-84, 1), at(112, 1), ...right, at(110, 0)], 4)
  const creases = [0.25, 0.5, 0.75].map((k) => { const [x, y] = at(112, k); return `M-86 -65Q${x * 0.3} ${(y - 65) / 2 + 6} ${x} ${y}` }).join('')
  const tip = Math.atan2(at(112, 1)[1] - at(-84, 1)[1], 196) * (180 / Math.PI)
  const board = (y, r) => part(move(soft([[-14, -8, 6], [208, -8, 5], [208, 8, 5], [-14, 8, 6]], 4), { x: -92, y, r }), hide, { on: stroke(move('M14 1H80M104 -2H170', { x: -92, y, r }), hide[4], 2.4) })
  const gust = i > 3 ? [[-150, -68, 9], [-164, -74, 7 + i], [-178 - i * 2, -66, 6]].map(([x, y, r]) => path(circle(x, y, r), '#FFF3E2', 'opacity=".55"')).join('') : ''
  return gust + figure([
    part(soft([[-60, 1], [-44, -58], [-28, -58], [-34, 1]], 2), stone), part(soft([[66, 1], [62, -58], [80, -58], [94, 1]], 2), stone), part(box(-50, -30, 80, -20), stone, { shade: 2 }),
    part(skin, ['#F0D3BE', '#C79C8D', '#9E7678', hide[3]], { shade: 9, rim: 4, on: stroke(creases, hide[4], 3) }),
    board(-64, -2), board(-68, tip), part(soft([[-142, -74, 3], [-104, -82, 4], [-84, -80, 6], [-84, -54, 6], [-104, -52, 4], [-142, -62, 3]], 4), brass, { shade: 5, on: rivets([[-96, -67]], brass[3]) }),
  ])
}

/** Steam over a pool or a pipe: each cloud rises, swells and thins out. t: 0..1 */
const steam = (t) =>
  [[0, 0], [14, 0.34], [-12, 0.67]].map(([x, from]) => {
    const k = (t + from) % 1
    const r = 7 + k * 17
    const [cx, cy] = [x + k * 18, -8 - k * 96]
    const d = union(circle(cx, cy, r, r * 0.86), circle(cx - r * 0.9, cy + r * 0.4, r * 0.66), circle(cx + r * 0.9, cy + r * 0.34, r * 0.6))
    return path(d, '#F6F1EC', `opacity="${(0.62 * Math.sin((0.1 + k * 0.9) * Math.PI)).toFixed(2)}"`) + path(edge(d, -2, -3), '#FFE3C4', `opacity="${(0.5 * (1 - k)).toFixed(2)}"`)
  }).join('')

export const large = { helmet, furnace, sword, slag, deadwood, tap }
export const pictures = {
  bellows: { box: [-196, -180, 334, 186], frames: frames([0.1, 0.32, 0.58, 0.8, 0.52, 0.22], bellows) },
  steam: { box: [-40, -140, 112, 144], frames: frames([0, 1, 2, 3, 4, 5, 6, 7].map((i) => i / 8), steam) },
}
