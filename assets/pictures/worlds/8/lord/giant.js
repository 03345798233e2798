// The lord of the islands: a wading bird's bones as high as a house, in a catcher's gear, with a furnace for a heart.
// Facing left; origin 230 px above the floor. A gun at the hip, 70 px below the origin, and fire in the boot, 200 below.

import { badge } from '#kit/badge.js'
import { bone, far, guard, skull, stick } from '#kit/bones.js'
import { coal, crack } from '#kit/danger.js'
import { circle, common, curve, figure, frames, group, limb, move, path, soft, stroke, turn, union } from '#kit/lib.js'
import { flash, horn, iron, rivets, rust, smoke } from '#kit/steel.js'

const F = 229
const dark = ['#B4504C', '#8A3038', '#6C2430', rust[3]]
const cloak = ['#A25A98', '#6B2A63', '#4A1C49', '#2B1030']

/** A boot like a furnace: a grate in its toe. heat: 0 dark .. 1 about to blaze. */
function boot(x, heat, behind) {
  const tones = behind ? dark : rust
  const d = curve([[34, 0, 'c'], [36, -30], [26, -58, 'c'], [-12, -60, 'c'], [-18, -44], [-40, -44], [-62, -34], [-66, 0, 'c']])
  const gate = curve([[-62, -6, 'c'], [-60, -28], [-46, -38], [-30, -34, 'c'], [-28, -6, 'c']])
  const bars = [-54, -45, -36].map((gx) => `M${gx} -38V-4`).join('')
  const fire = heat > 0.9 ? '#FFF0C2' : heat > 0.4 ? '#FF9A45' : heat > 0 ? '#D8463C' : '#5A1C28'
  const on = behind ? '' : path(gate, fire) + stroke(common(gate, gate), rust[3], 3) + path(common(gate, circle(-44, -4, 20, 14)), heat > 0.4 ? '#FFF6DC' : '#F0603C', heat ? '' : 'opacity=".6"') + stroke(bars, rust[3], 3.6) + rivets([[22, -10], [4, -10], [-14, -10], [20, -46], [2, -48]], 2.6, rust)
  return turn([{ d, c: tones, shade: 7, rim: behind ? 3 : 5, on }], { x, y: F })
}
function leg(hip, x, heat, behind) {
  const tones = behind ? far : bone
  const hock = [x + 66, 140]
  const ankle = [x + 6, F - 52]
  return [stick(hock, ankle, 13, tones), boot(x, heat, behind), guard(hock, ankle, -0.05, 0.74, 36, behind ? dark : rust, behind ? { shade: 0, rim: 0, on: '' } : {}), stick(hip, hock, 17, tones), { d: circle(...hock, 19), c: behind ? dark : rust, shade: behind ? 0 : 5, rim: behind ? 0 : 4, on: behind ? '' : rivets([hock], 4, rust) }]
}

/** Ribs around a fire. */
function chest(heat, t) {
  const whole = curve([[-54, -2], [-48, -34], [-10, -52], [38, -46], [62, -16], [60, 24], [38, 52], [0, 58], [-36, 44]])
  const lick = (w, h, lean) => curve([[-w, 44, 'c'], [-w * 0.9, 10], [-w * 0.2 + lean, 44 - h, 'c'], [w * 0.5, 12], [w, 44, 'c'], [0, 52]])
  const sway = Math.sin(t * Math.PI * 2) * 5
  const on =
    path(common(whole, circle(4, 18, 50, 44)), '#8E2340') + path(common(whole, lick(40, 74 + heat * 14, sway)), '#EE4E3C') + path(common(whole, lick(28, 54 + heat * 14, -sway)), '#FF9A45') + path(common(whole, lick(15, 32 + heat * 16, sway)), '#FFF0C2')
  const rib = (x, y, w) => ({ d: limb([[x + 50, y - 20], [x + 20, y + 4], [x - 20, y + 2], [x - 46, y - 14]], [w, w * 1.1, w, w * 0.7], 9), c: bone, shade: 2.4, rim: 2.2 })
  return [{ d: whole, c: ['#5A1C38', '#4A1430', '#3A1028', bone[3]], flat: true, on }, rib(8, -16, 12), rib(6, 8, 12), rib(6, 31, 11), { d: limb([[-46, -30], [-50, 4], [-34, 40]], [13, 14, 11], 6), c: bone, shade: 3, rim: 2.4 }]
}

/** Fire that stands on him, one tongue [x, y, how far it leans, height] beside the other. */
function burning(list, t) {
  const all = (k) => union(...list.map(([x, y, lean, high], i) => {
    const a = (t + i * 0.37) * Math.PI * 2
    const [w, h, aside] = [high * 0.24 * (0.4 + k * 0.6), high * (0.9 + 0.12 * Math.sin(a)) * k, lean * k + 5 * Math.cos(a)]
    return curve([[x - w, y], [x - w * 0.9 + aside * 0.3, y - h * 0.42], [x + aside, y - h, 'c'], [x + w * 0.9 + aside * 0.4, y - h * 0.4], [x + w, y], [x, y + w * 0.5]])
  }))
  return { d: all(1), c: [rust[0], '#EE4E3C', rust[2], rust[3]], flat: true, on: path(all(0.74), '#FF9A45') + path(all(0.44), '#FFF0C2') }
}

/** The mask, with a crest of iron feathers like the towers of the fortress. */
const crest = (t, feathers) =>
  feathers.map(([x, y, r, l], i) => {
    const at = { x, y, r: r + Math.sin((t + i * 0.12) * Math.PI * 2) * 2.4 }
    const tones = i % 2 ? cloak : rust
    return { d: move(curve([[-9, 8, 'c'], [-11, -l * 0.5], [-2, -l, 'c'], [10, -l * 0.56], [9, 8, 'c']]), at), c: tones, shade: 4, rim: 3, on: stroke(move(`M-1 4L-1 ${-l * 0.8}`, at), tones[2], 3) }
  })
const FEATHERS = [[36, -38, 68, 76], [26, -52, 46, 88], [6, -60, 25, 76], [-14, -62, 6, 50]]
function head({ open = 0, eye, t, wear }) {
  const s = 2.75
  const bare = skull(s, { eye, open })
  const brow = { d: move(curve([[-13, -6, 'c'], [-12, -12], [-2, -17], [9, -15, 'c'], [7, -10], [-3, -6.4]]), { s }), c: bone, shade: 3, rim: 4 }
  if (wear > 1) return [burning([[40, -14, 44, 74], [30, -30, 40, 104], [8, -40, 26, 118], [-14, -36, 8, 84]], t), bare, brow]
  const dome = curve([[17, 6, 'c'], [19, -7], [11, -20], [-2, -24], [-13, -19], [-19, -7, 'c'], [-15, -2.4, 'c'], [-4, -5.4], [6, -9], [10, 5, 'c']])
  const bars = 'M-17 -7Q-26 -4 -25 4Q-24 12 -16 14M-13 -5Q-18 2 -16 14M-25 4Q-18 0 -13 2M-16 14Q-2 16 10 5'
  return [
    crest(t, wear ? [[36, -38, 78, 40], FEATHERS[1], [6, -60, 18, 34], FEATHERS[3]] : FEATHERS), bare,
    !wear && { svg: stroke(move(bars, { s }), rust[3], 11) + stroke(move(bars, { s }), '#E88C5C', 5.4) },
    { d: move(dome, { s }), c: rust, shade: 8, rim: 5.4, on: rivets([[13, -5], [8, -14], [-3, -18], [-12, -14]].map(([x, y]) => [x * s, y * s]), 3, rust) + stroke(move('M17 -10Q2 -17 -17 -11', { s }), rust[2], 4) + (wear ? stroke(move('M2 -25L5 -18L0 -14L4 -8L1 -4', { s }), rust[3], 5) : '') },
  ]
}

/** Keeps the gun level and its mouth in place, however he leans. */
const level = (x, y, lean) => {
  const a = (lean * Math.PI) / 180
  return { x: x * Math.cos(a) + y * Math.sin(a), y: y * Math.cos(a) - x * Math.sin(a), r: -lean }
}

/** bob: how far he sinks; lean: in degrees; heat: of furnace, gun and boot; wear: how many kegs have burst beside him. */
function lord({ t, bob = 0, lean = 0, heat = 0, lump, open = 0, eye = 'open', air = '', wear = 0 }) {
  const w = Math.sin(t * Math.PI * 2) * 5
  const cape = wear ? curve([[-6, -40, 'c'], [52, -44], [88, -10], [100, 40], [112 + w, 92, 'c'], [92, 70], [88 + w, 124, 'c'], [70, 92], [58 + w, 148, 'c'], [48, 104], [30, 120, 'c'], [18, 80], [-10, 20]]) : curve([[-6, -40, 'c'], [52, -44], [92, -10], [112, 60], [128 + w, 150, 'c'], [106 + w * 0.6, 136], [96 + w, 176, 'c'], [78 + w * 0.5, 152], [62 + w * 0.6, 188, 'c'], [48, 150], [26, 168, 'c'], [18, 100], [-10, 20]])
  const bat = turn([
    { d: limb([[2, 30], [10, -10], [16, -60], [22, -112]], [12, 12, 22, 32], 10), c: ['#E6B98C', '#A86A48', '#7C4638', '#3B1C20'], shade: 6, rim: 4 },
    [-62, -88].map((y) => ({ d: move(soft([[-17, -6], [17, -6], [18, 6], [-18, 6]], 3), { x: 17 - (y + 62) * 0.1, y, r: 7, s: y < -80 ? 1 : 0.86 }), c: iron, shade: 3, rim: 2.4 })),
  ], { x: 84, y: 16, r: 34 + w * 0.4 })
  const shoulder = [6, -24]
  const gun = turn(horn([[0, 0], [20, 0], [52, 1], [86, 4], [120, 6]], (g) => 30 + 30 * Math.exp(-((g / 0.12) ** 2)) + 12 * Math.exp(-(((g - 0.66) / 0.24) ** 2)), [0.36, 0.78], { lump, heat }), level(-96 + heat * 3, 70 - bob, lean))
  const body = turn([turn([
    wear && burning([[104, 70, 34, 76], [84, 104, 40, 70], [58, 128, 36, 62]], t),
    { d: cape, c: cloak, shade: 9, rim: 6, on: stroke(`M60 -20Q84 60 ${80 + w} 140M34 0Q52 70 ${48 + w * 0.4} 140`, cloak[2], 5) },
    bat, stick([46, -20], [92, 18], 13, far), { d: circle(92, 22, 14), c: far, shade: 0, rim: 0 },
    { d: limb([[14, -34], [-12, -54], [-18, -80]], [34, 27, 25], 6), c: bone, shade: 6, rim: 4, on: stroke('M-8 -50l26 -8M-22 -66l24 -2', bone[3], 4) },
    turn(chest(heat, t), { x: 10, y: 14 }),
    { d: curve([[-44, 54, 'c'], [0, 68], [62, 52, 'c'], [64, 78], [40, 94], [6, 98], [-34, 86]]), c: rust, shade: 7, rim: 5, on: stroke('M-40 70Q4 84 62 68', rust[2], 4) + rivets([[-24, 78], [8, 86], [40, 80]], 3, rust) },
    turn(head({ open, eye, t, wear }), { x: -34, y: -58, r: lean * -0.5 }),
  ], { s: 0.87, y: 12 }),
    gun, stick(shoulder, [-6, 40], 14), stick([-6, 40], [-44, 62], 13), { d: circle(-46, 64, 15), c: bone, shade: 4, rim: 3 },
    { d: curve([[-22, 8], [-26, -16], [-8, -36], [24, -32], [38, 0, 'c'], [8, 14]]), c: rust, shade: 7, rim: 4.6, on: rivets([[-10, -4], [8, 2], [24, -6]], 3, rust) + stroke('M-24 -10Q4 -20 34 -10', rust[2], 3.6) },
  ], { y: bob, r: lean })
  return figure([leg([36, 88 + bob], 38, 0, true), body, leg([12, 92 + bob], -24, heat, false)], { out: 3.2, inner: 2.6 }) + air
}

/** The fire out of the boot, to the left. */
const blaze = (s) => {
  const d = (k) => curve([[-4, 20 * k, 'c'], [-30 * k, 22 * k], [-78 * k, 8 * k, 'c'], [-52 * k, 2 * k], [-64 * k, -16 * k, 'c'], [-34 * k, -10 * k], [-36 * k, -28 * k, 'c'], [-4, -18 * k, 'c']])
  return group(stroke(d(1), '#5A1A2A', 6) + path(d(1), '#F0603C') + path(d(0.78), '#FF9A3C') + path(d(0.5), '#FFE7B0'), { x: -84, y: 208, s })
}

/** The coal that the boot throws to the right. A ball can smash it. Drawn ten times as large as it flies. */
function wave(t, i, lies) {
  const trail = (k) => {
    const lick = (i) => Math.sin((t + i * 0.3) * Math.PI * 2) * 6
    return move(curve([[30, 28], [44, 0], [24, -30], [2 + lick(0), -52, 'c'], [-4, -32], [-22, -26], [-42 + lick(1), -38, 'c'], [-34, -14], [-46, -6], [-78 + lick(2), -10, 'c'], [-56, 8], [-50, 14], [-74 + lick(3), 22, 'c'], [-36, 27], [2, 32]]), { x: 14 * (1 - k), y: 4 * (1 - k), s: k })
  }
  // where it lies, its flames rise
  const tail = (k) => (lies ? move(trail(k), { r: 90, x: 15, y: -14 }) : trail(k))
  const lump = curve([[48, 8], [44, -16], [24, -27], [0, -24], [-15, -8], [-15, 14], [0, 29], [26, 31]])
  return group(figure([
    { d: tail(1), c: ['#FFD08A', '#F0603C', '#F0603C', '#5A1A2A'], flat: true, on: path(common(tail(1), tail(0.8)), '#FF9A3C') + path(common(tail(1), tail(0.58)), '#FFE7B0') },
    { d: lump, c: coal, shade: 0, rim: 3, on: crack(-10, 43, 4, { high: 16, wide: 6, tooth: 10.6, snap: i > 1 }) },
  ], { out: 3.4, inner: 2.6 }), { s: 10 })
}

const fires = [
  { t: 0, lean: 6, heat: 1, open: 20, eye: 'hot', air: group(flash(1.3), { x: -100, y: 70 }) + blaze(1) },
  { t: 0.12, lean: 2.4, heat: 0.5, open: 9, eye: 'hot', air: smoke([[-118, 62, 14], [-140, 54, 10], [-134, 76, 10]]) + blaze(0.6) },
]
const rests = [{ t: 0.25, bob: 3 }, { t: 0.4, bob: 5 }, { t: 0.55, bob: 3, eye: 'shut' }, { t: 0.7 }]
const winds = [
  { t: 0.8, bob: 2, heat: 0.1, lump: 0.85 }, { t: 0.88, bob: 6, lean: -3, heat: 0.5, lump: 0.55, eye: 'hot' },
  { t: 0.95, bob: 11, lean: -6, heat: 0.95, lump: 0.25, eye: 'hot', open: 6 },
]
/** His own gun throws him back, and so does a keg. */
const reels = { t: 0.25, bob: 9, lean: -9, eye: 'shut', open: 14 }
/** After each keg he rests less. */
const moods = [[...fires, ...rests, ...winds], [...fires, reels, rests[3], ...winds], [...fires, reels, ...winds]]

/** His shadow on a wall: only the outline. */
const shade = (pose) => lord(pose).replace(/#[0-9A-F]{6}/gi, '#28304C')

export const pictures = {
  lordFace: badge('lord', lord({ t: 0.7, wear: 0 }), -62, -66, 88),
  lord: {
    box: [-196, -190, 386, 426], density: 1.2,
    frames: Object.fromEntries(moods.flatMap((mood, wear) => mood.map((pose, i) => [`${wear}.${i}`, lord({ ...pose, wear })]))),
  },
  shadow: { box: [-196, -190, 386, 426], density: 0.5, frames: frames(moods[0], shade) },
  wave: { box: [-840, -660, 1400, 1030], density: 0.2, frames: frames([0, 0.25, 0.5, 0.75], (t, i) => wave(t, i)) },
  'wave lying': { box: [-560, -1020, 1260, 1390], density: 0.2, frames: frames([0, 0.25, 0.5, 0.75], (t, i) => wave(t, i, true)) },
}
