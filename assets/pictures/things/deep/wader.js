// The bones of a long-beaked wading bird that still has a sling. Facing left; origin 55 px above its feet.
import { spike, vine } from '#kit/danger.js'
import { circle, common, curve, figure, frames, group, limb, move, path, soft, stroke, turn } from '#kit/lib.js'
import { c } from '#kit/palette.js'

const bone = ['#FFE3D0', '#FF9C8B', '#D9566A', '#571531']
const far = ['#C24E66', '#C24E66', '#C24E66', bone[3]]
const rag = ['#B668A8', '#7B2F6E', '#56204F', '#33122F']
const F = 54

/** A bone from a to b with a knob at either end. */
function stick(a, b, wide, c = bone) {
  const l = Math.hypot(b[0] - a[0], b[1] - a[1])
  const r = (Math.atan2(b[1] - a[1], b[0] - a[0]) * 180) / Math.PI
  const k = wide * 0.92
  return { d: move(curve([[-k * 0.4, -k], [k * 0.9, -wide * 0.5], [l - k * 0.9, -wide * 0.5], [l + k * 0.3, -k], [l + k * 0.9, 0], [l + k * 0.3, k], [l - k * 0.9, wide * 0.5], [k * 0.9, wide * 0.5], [-k * 0.4, k], [-k, 0]]), { x: a[0], y: a[1], r }), c, shade: c === far ? 0 : 2, rim: c === far ? 0 : 1.8 }
}
const missile = (x, y, r, s = 1) => ({ d: move(curve([[-11, -6], [-6, -2.4], [6, -2.4], [11, -6], [14, -2], [12, 0], [14, 3], [10, 6], [6, 2.4], [-6, 2.4], [-11, 6], [-14, 2], [-12, 0], [-14, -3]]), { x, y, r, s }), c: bone, shade: 1.4, rim: 1.4 })

/** Where a foot is in its step, 0..1: half of it on the floor. */
const tread = (p) => {
  const t = ((p % 1) + 1) % 1
  return t < 0.5 ? [-17 + t * 68, F, 0] : [17 - (t - 0.5) * 68, F - Math.sin((t - 0.5) * 2 * Math.PI) * 13, Math.sin((t - 0.5) * 2 * Math.PI) * 34]
}
function leg(hip, [x, y, r], c = bone) {
  const hock = [(hip[0] + x) / 2 + 13, (hip[1] + y) / 2 + 1]
  const toes = { d: move(curve([[4, -4], [6, 1, 'c'], [-6, 1], [-17, 1, 'c'], [-15, -4], [-4, -5]]), { x, y, r: -r }), c, shade: 0, rim: c === far ? 0 : 1.4 }
  return [toes, stick(hock, [x + 1, y - 6], 4.6, c), stick(hip, hock, 5.8, c)]
}

/** Thorns around its head, for worlds in which a stomp on it costs life. */
const wreath = [
  [[-14, -8, -52, 0.8], [-8, -14, -26], [1, -16, 2, 1.1], [9, -13, 28], [14, -6, 58, 0.8]].map((thorn) => spike(...thorn)),
  { d: limb([[-15, -5], [-7, -13], [1, -15], [9, -12], [14, -3]], [5, 6.4, 7, 6.4, 5]), c: vine, shade: 2, rim: 1.8 },
]

/** step: 0..1; sling: the strap's angle from hanging down, clockwise; thrown: it has just let go. */
function wader({ step, sling, thrown, whirls, blink }, worn) {
  const bob = Math.cos(step * 4 * Math.PI) * 1.6
  const hip = [8, 4 + bob]
  const lean = thrown ? -12 : 0
  const ribs = curve([[-13, -9], [-4, -18], [10, -19], [22, -10], [23, 0], [14, 8], [0, 8], [-11, 2]])
  const cage = stroke('M-6 -14Q-11 -4 -5 6M3 -17Q-2 -4 4 7M12 -17Q8 -5 13 6', bone[3], 3)
  const hand = thrown ? [-33, 21] : whirls ? [-29, 2 + bob] : [-17, 14 + bob]
  const shoulder = [-1, -6 + bob]
  const elbow = thrown ? [-14, 12] : whirls ? [-13, 9 + bob] : [2, 14 + bob]
  const a = ((sling + 90) * Math.PI) / 180
  const long = thrown ? 19 : 23
  const end = [hand[0] + Math.cos(a) * long, hand[1] + Math.sin(a) * long]
  const strap = stroke(`M${hand[0]} ${hand[1]}L${end[0].toFixed(1)} ${end[1].toFixed(1)}`, rag[3], 6.4) + stroke(`M${hand[0]} ${hand[1]}L${end[0].toFixed(1)} ${end[1].toFixed(1)}`, rag[1], 3)
  const skull = [
    { d: curve([[-9, -1, 'c'], [-24, 3], [-43, 13, 'c'], [-26, 10], [-6, 9, 'c']]), c: bone, shade: 2, rim: 0 },
    { d: curve([[13, -4], [10, -13], [0, -17], [-9, -13], [-13, -6], [-30, -2], [-46, 11, 'c'], [-26, 5], [-9, 6], [4, 9], [11, 4]]), c: bone, shade: 3, rim: 2.6, on: path(circle(-2, -5, 6.2, 6.6), bone[3]) + (blink ? stroke('M-6 -5L2 -3', c.pink[1], 2.4) : path(common(circle(-2.4, -4, 3.6, 4), move('M-20 0H20V20H-20Z', { x: -2, y: -6, r: 20 })), c.pink[1])) + stroke('M-22 0l-5 2', bone[3], 1.8) },
  ]
  const scarf = [
    { d: curve([[4, -26], [16, -29 + bob * 2], [30, -23 - bob * 3], [39, -27 - bob * 2, 'c'], [35, -15 - bob], [22, -14], [8, -17]]), c: rag, shade: 3, rim: 2.2 },
    { d: soft([[-16, -29], [8, -28], [11, -18], [-13, -17]], 5), c: rag, shade: 3, rim: 2.2, on: stroke('M-8 -26l3 6M0 -26l3 7', rag[2], 2) },
  ]
  const neck = { d: limb([[2, -10], [-6, -18], [-3, -28]], [9, 8, 8], 8), c: bone, shade: 2, rim: 1.8, on: stroke('M-9 -14l7 -3M-10 -20l8 0', bone[3], 1.8) }
  const torso = turn([
    { d: soft([[18, -6], [32, -12, 2], [30, -2, 2], [19, 4]], 3), c: bone, shade: 2, rim: 1.6 },
    neck, { d: ribs, c: bone, shade: 4, rim: 3, on: cage },
    scarf, turn([skull, worn], { x: -2, y: -32 + bob * 0.5, r: thrown ? 10 : bob * 2 }),
  ], { y: bob, r: lean })
  return figure([
    leg([hip[0] + 3, hip[1]], tread(step + 0.5), far), leg(hip, tread(step)), torso,
    { svg: strap }, !thrown && missile(end[0], end[1], sling, 0.72), stick(shoulder, elbow, 5), stick(elbow, hand, 4.6),
  ])
}

/** Frame 0 shoots. Then come two strides with the sling hanging, and in the last frames it whirls. */
const march = Array.from({ length: 12 }, (_, i) => ({ step: i / 6, sling: i ? (i < 7 ? [14, -8, -16, -6, 10, 16][i - 1] : 70 + (i - 7) * 75) : 78, thrown: !i, whirls: i > 6, blink: i === 4 }))

/** Its shot, drawn three times as large as it flies: two ends alike. */
const whirl = (r) => {
  const d = curve([[-40, -30], [-22, -12], [22, -12], [40, -30], [60, -24], [64, -6], [56, 0], [64, 6], [60, 24], [40, 30], [22, 12], [-22, 12], [-40, 30], [-60, 24], [-64, 6], [-56, 0], [-64, -6], [-60, -24]])
  return figure([{ d: move(d, { r, s: 0.78 }), c: [bone[0], '#FF9C8B', '#E0486A', bone[3]], shade: 7, rim: 6 }], { out: 7, inner: 5 })
}

export const pictures = {
  skeleton: { box: [-74, -62, 122, 126], frames: frames(march, (pose) => wader(pose)) },
  thornyWader: { box: [-74, -76, 122, 140], frames: frames(march, (pose) => wader(pose, wreath)) },
  enemyshoot2: { box: [-75, -60, 150, 120], density: 1, frames: frames([0, 45, 90, 135], whirl) },
  // for levels where it flies smaller still
  largeBone: { box: [-225, -180, 450, 360], density: 0.4, frames: frames([0, 45, 90, 135], (r) => group(whirl(r), { s: 3 })) },
}
