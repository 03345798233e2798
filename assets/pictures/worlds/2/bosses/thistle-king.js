// The huge thistle that holds a gate, and the hedge of dead wood before it. It neither walks nor spits: it waits and snaps.
import { badge } from '#kit/badge.js'
import { circle, common, curve, figure, frames, limb, minus, move, path, soft, still, stroke, turn } from '#kit/lib.js'
import { glare } from '#kit/thistle.js'

const bloom = ['#FFB4C6', '#EC3A7C', '#AE2268', '#4B0F38']
const green = ['#B5CE92', '#64966A', '#3E6B60', '#173A3D']
const vine = ['#B9628F', '#78305D', '#57234A', '#351433']
const ember = ['#FF9A4C', '#C93A3C', '#6B1638', bloom[3]]
const ivory = ['#FFFFFF', '#FFF6DC', '#E3CDB4', bloom[3]]

/** Petals from one angle to the other around [x, y]: broad, because the road over them mustn't look spiky. */
function mane(from, to, count, [x, y], out, into) {
  const at = (deg, r, soft) => [x + Math.sin((deg * Math.PI) / 180) * r, y - Math.cos((deg * Math.PI) / 180) * r, soft]
  const step = (to - from) / count
  return Array.from({ length: count }, (_, i) => {
    const mid = from + (i + 0.5) * step
    const reach = out * (1 - 0.16 * Math.abs(mid / 90) ** 2)
    return [at(mid - step * 0.34, reach * 0.93, 12), at(mid - step * 0.06, reach, 9), at(mid + step * 0.28, reach * 0.91, 12), at(mid + step * 0.47, into, 2)]
  }).flat()
}
const fang = (x, y, w, h, r = 0) => ({ d: move(soft([[-w / 2, -3, 2], [w / 2, -3, 2], [w * 0.08, h, 1.4]], 2), { x, y, r }), c: ivory, shade: 2.6, rim: 0, out: 0.6 })
const thorn = (x, y, r, s = 1) => ({ d: move(curve([[-8, 4, 'c'], [-5, -14], [-6, -34, 'c'], [4, -14], [8, 4, 'c']]), { x, y, r, s }), c: vine, rim: 2.4, shade: 3 })

/** open: how far the jaws gape, 0..1; breath: -1..1; sway in degrees. The mouth's corners lie at 0,0's height. */
function head({ open = 0.35, breath = 0, sway = 0, blink }) {
  const drop = open * 34
  const crest = soft([[-80, -14, 8], ...mane(-86, 88, 9, [2, -10], 132, 92), [84, -8, 8], [74, 6, 4], [44, 12, 12], [0, 3, 12], [-44, 12, 12], [-74, 6, 4]], 4)
  const tips = minus(crest, circle(4, -8, 106, 104))
  const jaw = curve([[-76, drop * 0.3 - 2, 'c'], [-84, 22 + drop * 0.4], [-66, 48 + drop], [-30, 62 + drop], [0, 65 + drop], [30, 62 + drop], [66, 48 + drop], [84, 22 + drop * 0.4], [76, drop * 0.3 - 2, 'c'], [40, 22 + drop * 0.9], [0, 27 + drop], [-40, 22 + drop * 0.9]])
  const throat = curve([[-74, -6, 'c'], [0, -14], [74, -6, 'c'], [62, 30 + drop], [0, 40 + drop], [-62, 30 + drop]])
  const scales = stroke([0, 1].map((row) => [-2, -1, 0, 1, 2].slice(row ? 1 : 0).map((i) => `M${i * 24 - 12 - row * 12} ${36 + drop + row * 13 - Math.abs(i - row / 2) * 5}q12 11 24 0`).join('')).join(''), green[2], 3)
  const brow = stroke('M-62 -28L-16 -9M62 -28L16 -9', bloom[3], 8)
  const eyes = blink
    ? stroke('M-54 -19L-20 -8M54 -19L20 -8', bloom[3], 5)
    : glare(-37, -14, 16, 22, bloom[3], { look: -0.5 }) + glare(37, -14, 16, -22, bloom[3], { look: -0.5 }) + brow
  const wreath = { d: limb([[-78, -52], [-42, -66], [0, -71], [42, -66], [78, -52]], [12, 15, 16, 15, 12], 12), c: vine, shade: 4, rim: 3, on: stroke('M-62 -54Q-48 -66 -30 -62M-12 -66Q6 -74 22 -66M38 -60Q52 -66 66 -54', vine[2], 3) }
  const crown = [[-70, -55, -34, 0.8], [-42, -66, -20, 1], [-12, -72, -6, 1.16], [20, -71, 8, 1.1], [49, -64, 24, 0.96], [74, -54, 42, 0.8]].map((a) => thorn(...a))
  const upper = [[-60, 13, 17], [-41, 16, 23], [-20, 15, 19], [0, 15, 21], [20, 16, 18], [41, 16, 23], [60, 13, 17]].map(([x, w, h]) => fang(x, 4 + Math.cos(x / 26) * 3, w, h))
  const lower = [[-50, 12, 15], [-30, 14, 18], [-10, 12, 13], [12, 13, 16], [32, 14, 19], [51, 12, 14]].map(([x, w, h]) => fang(x, 27 + drop * 0.94 - Math.abs(x) * 0.13, w, -h))
  return turn([
    { d: throat, c: ember, flat: true, on: path(common(throat, curve([[-60, 26 + drop], [-20, 12 + drop], [24, 12 + drop], [60, 26 + drop], [30, 60 + drop], [-30, 60 + drop]])), ember[1]) + path(common(throat, curve([[-36, 30 + drop], [0, 18 + drop], [36, 30 + drop], [0, 60 + drop]])), ember[0]) },
    lower,
    { d: jaw, c: green, shade: 8, rim: 5, on: scales },
    upper,
    { d: crest, c: bloom, shade: 9, rim: 5, on: path(tips, '#FF8A66') + eyes },
    crown, wreath,
  ], { r: sway, sx: 1 - breath * 0.018, sy: 1 + breath * 0.025 })
}

const leaf = (x, y, r, s, flip = 1) => {
  const d = soft([[0, 12], [6, -4], [22, -6], [28, -20, 1], [42, -12], [58, -28, 1], [66, -13], [88, -22, 1], [86, -4], [102, 4, 1], [84, 12], [78, 24, 1], [60, 15], [44, 26, 1], [32, 16], [12, 22]], 4)
  const at = { x, y, r: r * flip, sx: s * flip, sy: s }
  return { d: move(d, at), c: green, shade: 5, rim: 3.4, on: stroke(move('M8 6Q40 -4 84 2', at), green[2], 3) }
}

/** The king on a stalk as thick as a barrel. Origin 135 px above the floor. */
function king({ lift = 0, ...pose }) {
  const F = 135
  const y = -8 - (pose.breath ?? 0) * 3
  const stalk = curve([[-34, F, 'c'], [-26, 96], [-34, 66], [-28, 30, 'c'], [28, 30, 'c'], [24, 64], [36, 96], [38, F, 'c']])
  const twist = { d: limb([[30, F - 16], [14, 100], [-16, 84], [-26, 50]], [24, 19, 18, 15], 10), c: vine, shade: 4, rim: 3 }
  return figure([
    leaf(18, 112, -34 - lift, 0.94), leaf(-18, 112, -34 - lift, 0.94, -1),
    { d: stalk, c: green, shade: 8, rim: 4, on: stroke('M-14 44Q-20 76 -10 104M10 50Q6 84 16 124', green[2], 3) }, twist,
    [[-30, 74, -66], [31, 92, 62]].map(([x, at, r]) => thorn(x, at, r, 0.6)),
    leaf(10, F - 22, 2 - lift * 0.4, 1.06), leaf(-10, F - 22, 2 - lift * 0.4, 1.06, -1),
    turn(head(pose), { y, s: 0.94 }),
  ])
}

// his mouth never shuts, since balls may come at any time
const idle = [
  { open: 0.5 }, { open: 0.52, breath: 0.7, lift: 3, sway: -1 }, { open: 0.55, breath: 1, lift: 5, sway: -2 }, { open: 0.52, breath: 0.4, lift: 2, sway: -1, blink: true },
  { open: 0.46, breath: -0.5, lift: -1, sway: 1 }, { open: 0.56, breath: 0.8, lift: 7, sway: 3 }, { open: 0.42, breath: -1, lift: -3, sway: 2 }, { open: 0.46, breath: -0.3, sway: 1 },
]

// Dead wood, grown so thick that nothing gets through. Its twigs are cut, because it doesn't hurt. It repeats every 96 px.
const dead = ['#DCCDC2', '#9C8A8B', '#6F5F71', '#30273B']
const older = ['#85747F', '#6A5A6B', '#524558', '#30273B']
function hedge() {
  const P = 96
  const [W, H] = [136, 150]
  const inside = soft([[12, 12], [W - 12, 12], [W - 12, H], [12, H]], 10)
  /** A branch that runs on for ever, this way or that. */
  const branch = (x, way, wide, bend, c) => {
    const points = []
    for (let i = -3; i < 8; i++) points.push([x + way * (i * 48 + (i % 2 ? bend : 0)), i * 48 - (i % 2 ? bend : 0)])
    return [-P, 0, P, 2 * P].map((dx) => ({ d: common(inside, move(limb(points, [wide, wide], 66), { x: dx })), c, shade: 4, rim: 2.8, out: 1.2 })).filter(({ d }) => d)
  }
  const stump = (x, y, r, s = 1, c = dead) => ({ d: move(soft([[-7, 3], [7, 3], [6, -11], [-5, -13]], 2), { x, y, r, s }), c, shade: 2, rim: 2, out: 1.4, on: path(move(circle(0.5, -11, 5, 2.6), { x, y, r, s }), c[0]) })
  const every = (list, c) => [-P, 0, P].flatMap((dx) => [-P, 0, P].flatMap((dy) => list.map(([x, y, r, s]) => [x + dx, y + dy, r, s]))).filter(([x, y]) => x > 20 && x < W - 20 && y > 16 && y < H + 10).map(([x, y, r, s]) => stump(x, y, r, s, c))
  /** What grows around the edge, in waves that fit. */
  const rim = (points, wide) => ({ d: limb(points, [wide, wide], 48), c: dead, shade: 5, rim: 3.2 })
  const sway = (t) => 4 * Math.sin((t / P) * Math.PI * 2)
  const steps = (from, to) => Array.from({ length: 13 }, (_, i) => from + ((to - from) * i) / 12)
  const top = rim(steps(6, W - 6).map((x) => [x, 11 + sway(x)]), 17)
  const side = (at, way) => rim(steps(10, H + 12).map((y) => [at + way * sway(y), y]), 16)
  const out = [stump(24, 6, -12, 1.15), stump(54, 4, 8, 0.8), stump(90, 8, -6, 1.1), stump(116, 4, 14, 0.8), ...[0, P].flatMap((dy) => [stump(4, 32 + dy, -78, 1.05), stump(8, 78 + dy, -100, 0.8), stump(W - 4, 44 + dy, 80, 1.05), stump(W - 8, 88 + dy, 100, 0.8)])]
  return figure([
    out, { d: inside, c: ['#3A2F45', '#3A2F45', '#3A2F45', dead[3]], flat: true },
    branch(30, 1, 12, 9, older), branch(10, -1, 15, -8, older), every([[70, 52, 64, 0.8], [24, 84, -40, 0.8]], older),
    branch(64, -1, 13, 10, dead), branch(-6, 1, 19, 7, dead), every([[34, 30, 40], [62, 72, -30], [84, 20, -70, 0.8]], dead),
    side(10, 1), side(W - 10, -1), top,
  ])
}

export const pictures = {
  piranhabossFace: badge('king', king(idle[0]), 2, -40, 104),
  piranhaboss: { box: [-130, -172, 260, 322], frames: frames(idle, king) },
  bossprotector: { box: [-22, -24, 180, 166], slice: [42, 46, 42, 24], fits: [2, 3, 134, 137], frames: still(hedge()) },
}
