// The old mudfish of the quenching pools: the same round back to land on, grown over with cooled lava, and a jaw like a ladle.
import { badge } from '#kit/badge.js'
import { circle, common, curve, edge, figure, frames, limb, minus, move, path, soft, still, stroke, turn } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { glare } from '#kit/thistle.js'

const mud = ['#FFC39A', '#E0573C', '#A4333F', '#4A172B']
const far = [mud[2], mud[2], mud[2], mud[3]]
const crust = ['#A79DB4', '#5F5870', '#443D58', '#2B2238']
const web = curve([[9, -7], [11, 3], [2, 7], [-12, 7], [-36, 8, 'c'], [-40, 0], [-29, -1], [-31, -7], [-19, -5], [-9, -10], [1, -13]])

/** A drumstick from a to b. */
function drum(a, b, wide) {
  const l = Math.hypot(b[0] - a[0], b[1] - a[1])
  const r = (Math.atan2(b[1] - a[1], b[0] - a[0]) * 180) / Math.PI
  return move(curve([[-wide * 0.8, 0], [-wide * 0.3, -wide], [l * 0.45, -wide * 0.95], [l, -wide * 0.55], [l + wide * 0.5, 0], [l, wide * 0.5], [l * 0.45, wide * 0.9], [-wide * 0.3, wide]]), { x: a[0], y: a[1], r })
}

/**
 * Origin 75 px above its belly, which is also the floor. up: how high it holds itself; jaw: 0 shut .. 1; full: cheeks;
 * knee and ankle of the near leg.
 */
function fish({ up = 0, lean = 0, squash = 1, jaw = 0.2, full = 0, knee = [40, 60], ankle = [26, 68], toes = 0, tail = 0, blink, hot }) {
  const body = curve([[-74, 38], [-70, 14], [-52, -5], [-24, -13], [8, -11], [36, 2], [56, 20], [64, 32], [58, 44], [36, 56], [4, 64], [-34, 62], [-64, 54]])
  const drop = jaw * 20
  const scoop = curve([[-80, 42 + drop * 0.9, 'c'], [-60, 48 + drop * 0.6], [-34, 47], [-10, 38, 'c'], [0, 50], [-8 + full * 4, 64 + full * 5], [-30, 72 + drop * 0.3 + full * 5], [-58, 71 + drop * 0.5 + full * 3], [-78, 58 + drop]])
  const gape = curve([[-74, 36, 'c'], [-40, 28], [-8, 34, 'c'], [-30, 56], [-76, 48 + drop, 'c']])
  const belly = common(body, curve([[-10, 46, 'c'], [12, 42], [40, 36], [70, 32, 'c'], [70, 80, 'c'], [-20, 80, 'c']]))
  const plates = [[-46, -30, 26], [-20, -34, 33], [8, -32, 32], [34, -18, 27]].map(([x, y, r], i) => common(body, soft([[x - 15, y - 10], [x + 14, y - 10], [x + 17, y + r * 0.7 + 6, 5], [x + 2, y + r + 13 - (i % 2) * 5, 4], [x - 12, y + r * 0.8 + 7, 5]], 3)))
  const cracks = path(common(body, curve([[-64, -20, 'c'], [60, -20, 'c'], [60, 14], [34, 22], [0, 14], [-40, 12], [-66, 8]])), '#FF9A4A')
  const back = cracks + plates.map((d) => path(d, crust[1]) + path(edge(d, -2.6, -3), crust[2]) + path(edge(d, 2, 2.6), crust[0])).join('')
  const eye = blink
    ? stroke('M-62 20l15 4M-34 24l15 -4', mud[3], 3.6)
    : glare(-54, 22, 8, 20, mud[3], { look: -0.7 }) + glare(-27, 22, 10.6, -18, mud[3], { look: -0.9 })
  const fang = (x, y, w, h) => path(soft([[x - w / 2, y], [x + w / 2, y], [x - 1, y + h]], 1), '#FFFBE6')
  const uppers = [[-66, 37.6, 8, 9], [-52, 35, 7, 7], [-38, 34, 8, 9], [-24, 34.4, 6, 6]].map((a) => fang(...a)).join('')
  const lowers = [[-74, 46 + drop * 0.86, 9, -13], [-59, 49 + drop * 0.6, 8, -9], [-45, 49.6 + drop * 0.3, 9, -12], [-30, 47.6, 7, -8]].map((a) => fang(...a)).join('')
  const fin = (x, y, r, s) => ({ d: move(soft([[-8, -6, 3], [12, -16, 4], [26, -9, 3], [20, -2, 2], [27, 6, 3], [14, 12, 4], [-6, 7, 3]], 3), { x, y, r, s }), c: c.pink, shade: 3, rim: 2.4, on: stroke(move('M-1 -2L16 -8M1 3L16 6', { x, y, r, s }), c.pink[2], 2.4) })
  const rudder = turn([{ d: soft([[-8, -8, 4], [20, -34, 5], [30, -12, 4], [23, -3, 3], [32, 12, 4], [16, 22, 6], [-6, 8, 4]], 4), c: c.pink, shade: 4, rim: 3, on: stroke('M2 -5L20 -22M7 -1L23 -6M5 4L18 13', c.pink[2], 2.6) }], { x: 62, y: 30, r: tail })
  const whisker = (x, y, r) => ({ d: move(limb([[0, 0], [-10, 6], [-22, 4], [-28, -5]], [5, 4, 3, 2], 8), { x, y, r }), c: mud, shade: 0, rim: 1.4 })
  // a mouthful of hot mud shines through the cheek
  const cheek = full ? [{ d: circle(-18, 52, 14 + full * 10, 12 + full * 9), c: ['#FFE3B0', '#FF9A4A', '#E0573C', mud[3]], shade: 5, rim: 4, on: path(circle(-20, 50, 4 + full * 6, 3 + full * 5), '#FFC46A') }] : []
  const leg = (dx, shadow) => {
    const light = shadow ? { c: far, shade: 0, rim: 0 } : { c: mud, shade: 3.4, rim: 2.8 }
    return [{ d: move(web, { x: ankle[0] + dx, y: ankle[1], r: toes }), ...light, c: shadow ? far : c.pink }, { d: drum([knee[0] + dx, knee[1]], [ankle[0] + dx, ankle[1]], 7.5), ...light }, { d: drum([30 + dx * 0.6, 40 - up], [knee[0] + dx, knee[1]], 15), ...light }]
  }
  const trunk = [
    rudder, { d: gape, c: ['#D2403A', '#7A1428', '#7A1428', mud[3]], flat: true, on: hot ? path(common(gape, circle(-40, 50, 30, 15)), '#C92F38') + path(common(gape, circle(-44, 51, 18, 9)), '#FF8A3C') : '' }, { svg: lowers },
    { d: scoop, c: mud, shade: 5, rim: 3.6, on: path(common(scoop, curve([[-84, 64 + drop * 0.8, 'c'], [-40, 63 + drop * 0.2], [4, 56, 'c'], [4, 90, 'c'], [-84, 90, 'c']])), '#FFD19C') }, whisker(-66, 66 + drop * 0.7, -8),
    { d: minus(body, curve([[-90, 34, 'c'], [-70, 38], [-40, 33], [-8, 36, 'c'], [-14, 62], [-40, 74], [-90, 74, 'c']])), c: mud, shade: 5, rim: 4, on: path(belly, '#FFD19C') + back + eye }, { svg: uppers }, ...cheek,
    fin(10, 44, 24 + tail * 0.4, 0.86),
  ]
  return figure([leg(16, true), turn(trunk, { y: -up + (1 - squash) * 72, r: lean, sx: 2 - squash, sy: squash }), leg(0)])
}

// in the air he draws his feet up: what flies below him is seen to miss them
const leap = { up: 7, lean: 7, squash: 1.04, knee: [46, 54], ankle: [44, 65], toes: -8, tail: -16 }
const high = { up: 8, squash: 1.02, knee: [52, 44], ankle: [48, 62], toes: 4, tail: -8 }
const fall = { up: 6, lean: -6, knee: [34, 56], ankle: [22, 66], toes: 10, tail: 10 }
/** Three hops. Frame 0 spits. In the last hop his cheeks fill and glow, so that players see the next shot come. */
const hunt = [
  { jaw: 1, up: 5, lean: 7, hot: true, tail: -18, knee: [44, 58] }, high, fall,
  leap, { ...high, tail: 10 }, fall,
  { ...leap, full: 0.6, jaw: 0.1 }, { ...high, full: 1.1, jaw: 0 }, { ...fall, full: 1.5, jaw: 0, blink: true },
]

/** Its spit, drawn ten times as large as it flies: hot mud, the same from both sides. */
const spit = (() => {
  const ball = (r, n, k) => soft(Array.from({ length: n * 2 }, (_, i) => { const a = (i * Math.PI) / n; const far = r * (i % 2 ? k : 1); return [Math.cos(a) * far, Math.sin(a) * far] }), 34)
  return figure([{ d: ball(128, 6, 0.84), c: mud, shade: 0, rim: 0, on: path(ball(98, 6, 0.84), '#FF8A3C') }], { out: 16, inner: 14 })
})()

export const pictures = {
  fishBossFace: badge('fish', fish({ jaw: 0.5 }), -34, 28, 56),
  fishBoss: { box: [-114, -36, 222, 138], frames: frames(hunt, fish) },
  NewObject10: { box: [-150, -150, 300, 300], density: 0.25, frames: still(spit) },
}
