// The wading bird's bones in the rusty gear of a catcher: mask, chest pad, shin guards. Facing left; origin 110 px above its feet.

import { bone, far, foot, guard, rag, scarf, skull, spine, stick } from '#kit/bones.js'
import { curve, figure, frames, move, soft, stroke, turn } from '#kit/lib.js'
import { rivets, rust } from '#kit/steel.js'

const F = 108
const shadow = ['#8A3038', '#8A3038', '#8A3038', rust[3]]

/** Where a foot is in its step, 0..1: half of it on the floor. */
const tread = (p) => {
  const t = ((p % 1) + 1) % 1
  return t < 0.5 ? [-28 + t * 112, F, 0] : [28 - (t - 0.5) * 112, F - Math.sin((t - 0.5) * 2 * Math.PI) * 22, Math.sin((t - 0.5) * 2 * Math.PI) * 30]
}
function leg(hip, [x, y, r], behind) {
  const tones = behind ? far : bone
  const hock = [(hip[0] + x) / 2 + 22, (hip[1] + y) / 2 + 2]
  const ankle = [x + 2, y - 9]
  return [foot([x, y, r], 1.5, tones), stick(hock, ankle, 7, tones), guard(hock, ankle, 0.08, 0.84, 19, behind ? shadow : rust, behind ? { shade: 0, rim: 0 } : {}), stick(hip, hock, 9, tones)]
}

/** The mask: a dome, and bars that reach over the root of the beak. */
const mask = (s) => {
  const dome = curve([[17, 6, 'c'], [19, -7], [11, -20], [-2, -24], [-13, -19], [-19, -7, 'c'], [-15, -2.4, 'c'], [-4, -5.4], [6, -9], [10, 5, 'c']])
  const bars = 'M-17 -7Q-25 -4 -24 4Q-23 12 -15 14M-13 -5Q-17 2 -15 14M-24 3Q-18 0 -13 2M-15 14Q-2 16 10 5'
  return [
    { svg: stroke(move(bars, { s }), rust[3], 3.7 * s) + stroke(move(bars, { s }), '#E88C5C', 1.7 * s) },
    { d: move(dome, { s }), c: rust, shade: 3 * s, rim: 2 * s, on: rivets([[12, -6], [6, -15], [-6, -17]].map(([x, y]) => [x * s, y * s]), 1.3 * s, rust) },
  ]
}

/** step: 0..1; sling: the strap's angle from hanging down, clockwise; thrown: it has just let go. */
function soldier({ step, sling, thrown, whirls, blink }) {
  const bob = Math.cos(step * 4 * Math.PI) * 2.2
  const hip = [14, 26 + bob]
  const cage = curve([[-20, -14], [-8, -30], [16, -32], [34, -18], [36, 2], [24, 18], [2, 20], [-16, 8]])
  const pad = curve([[-24, -18], [-12, -34], [8, -32, 'c'], [10, -14], [6, 6], [2, 24, 'c'], [-14, 18], [-25, 2]])
  const seams = stroke('M-26 -14Q-8 -8 10 -14M-27 0Q-8 6 9 -1M-22 12Q-8 17 5 10', rust[2], 3)
  const hand = thrown ? [-52, 56] : whirls ? [-44, 24 + bob] : [-24, 46 + bob]
  const shoulder = [2, -12 + bob]
  const elbow = thrown ? [-18, 28] : whirls ? [-14, 28 + bob] : [10, 28 + bob]
  const a = ((sling + 90) * Math.PI) / 180
  const long = thrown ? 27 : 30
  const end = [hand[0] + Math.cos(a) * long, hand[1] + Math.sin(a) * long]
  const strap = `M${hand[0]} ${hand[1]}L${end[0].toFixed(1)} ${end[1].toFixed(1)}`
  const shot = { d: move(curve([[-11, -6], [-6, -2.4], [6, -2.4], [11, -6], [14, -2], [12, 0], [14, 3], [10, 6], [6, 2.4], [-6, 2.4], [-11, 6], [-14, 2], [-12, 0], [-14, -3]]), { x: end[0], y: end[1], r: sling, s: 1.2 }), c: bone, shade: 1.6, rim: 1.6 }
  const head = turn([skull(1.62, { eye: blink ? 'shut' : 'open', open: thrown ? 14 : 0 }), mask(1.62)], { x: -8, y: -52 + bob * 0.5, r: thrown ? 8 : bob * 1.4 })
  const torso = turn([
    scarf(14, -34, 1.25, step * 2), spine([[6, -18], [-6, -30], [-4, -46]], 13),
    { d: cage, c: bone, shade: 6, rim: 4, on: stroke('M14 -30Q8 -6 16 16M27 -24Q20 -4 26 12', bone[3], 3.6) },
    { d: pad, c: rust, shade: 5, rim: 4, on: seams }, { d: soft([[-20, -42], [16, -40], [20, -27], [-16, -28]], 6), c: rag, shade: 4, rim: 2.6, on: stroke('M-8 -38l4 7M4 -38l4 8', rag[2], 2.4) },
    head,
  ], { y: bob, r: thrown ? -10 : 0 })
  return figure([
    leg([hip[0] + 4, hip[1]], tread(step + 0.5), true), leg(hip, tread(step)), torso,
    { svg: stroke(strap, rag[3], 7) + stroke(strap, rag[1], 3.4) }, !thrown && shot, stick(shoulder, elbow, 7.6), stick(elbow, hand, 7),
    { d: curve([[-13, 4], [-14, -10], [-2, -17], [12, -13], [17, 2, 'c'], [2, 8]].map(([x, y, k]) => [x + shoulder[0] + 2, y + shoulder[1], ...(k ? [k] : [])])), c: rust, shade: 4, rim: 3, on: rivets([[shoulder[0] + 9, shoulder[1] - 3]], 2, rust) },
  ])
}

/** 0 lets fly; then two strides, the sling hanging, and in the last frames it whirls. */
const march = Array.from({ length: 12 }, (_, i) => ({ step: i / 6, sling: i ? (i < 7 ? [14, -8, -16, -6, 10, 16][i - 1] : 70 + (i - 7) * 75) : 78, thrown: !i, whirls: i > 6, blink: i === 4 }))

export const pictures = { skeleton: { box: [-110, -108, 190, 222], density: 1.6, frames: frames(march, soldier) } }
