// The monkey of the rope jungle. Seen from behind, it looks back over its shoulder. Never flipped.
import { circle, common, curve, figure, frames, limb, minus, move, path, soft, stroke, turn, union } from '#kit/lib.js'
import { glare, tooth } from '#kit/thistle.js'

const fur = ['#FFC08A', '#E8622F', '#B23A35', '#4A1728']
const cream = ['#FFFBE6', '#FFE9C4', '#E3B58E', '#4A1728']
const dusk = ['#C4606A', '#8A2C40', '#64203A', '#3A1024']

/** A long arm or leg with a hand that grips, seen from behind. */
const grip = (from, elbow, hand, wide) => [
  { d: limb([from, elbow, hand], [wide, wide * 0.86, wide * 0.72], 9), c: fur, shade: 3, rim: 2.4 },
  { d: move(union(circle(0, 0, 6.4, 5.4), circle(-4, -5, 2.6, 4), circle(0.4, -6.6, 2.6, 4.2), circle(4.6, -5, 2.6, 4)), { x: hand[0], y: hand[1], r: (hand[0] - elbow[0]) * 1.2 }), c: dusk, shade: 1.6, rim: 1.6 },
]

/** A ringed tail. It curls up, because below the monkey it would be outside the hit box. sway moves its end. */
function tail(x, y, sway) {
  const line = [[x, y - 6], [x + 12, y + 9], [x + 31, y + 13 + sway * 0.2], [x + 46, y + 1 + sway * 0.5], [x + 46, y - 18 + sway * 0.7], [x + 33, y - 23 + sway], [x + 29, y - 12 + sway]]
  const whole = limb(line, [9, 11, 12, 12, 11, 9, 7], 24)
  // rings: the same tail in a bright tone, cut into bands across it
  const bands = []
  const at = (t) => {
    const k = Math.min(line.length - 2, Math.floor(t * (line.length - 1)))
    const f = t * (line.length - 1) - k
    const [a, b] = [line[k], line[k + 1]]
    return [a[0] + (b[0] - a[0]) * f, a[1] + (b[1] - a[1]) * f, Math.atan2(b[1] - a[1], b[0] - a[0])]
  }
  for (const t of [0.14, 0.32, 0.5, 0.68, 0.86]) {
    const [bx, by, r] = at(t)
    bands.push(path(common(whole, move('M-4.4 -12H4.4V12H-4.4Z', { x: bx, y: by, r: (r * 180) / Math.PI })), cream[1]))
  }
  return { d: whole, c: dusk, shade: 3, rim: 2, on: bands.join('') }
}

/** arms, legs: how high each hand and foot has got; lift, lean: of the body. */
function climber({ arms, legs, lift = 0, lean = 0, sway = 0, squash = 1, blink }) {
  const body = curve([[0, -24], [13, -20], [19, -6], [20, 14], [13, 30], [0, 34], [-13, 30], [-20, 14], [-19, -6], [-13, -20]])
  const stripe = curve([[-9, -25, 'c'], [9, -25, 'c'], [5, -2], [3, 16], [4, 36, 'c'], [-2, 36, 'c'], [-3, 16], [-5, -2]])
  const tufts = stroke('M-15 4l5 4l-6 2M15 8l-5 4l5 2M-13 18l5 3l-5 3M13 -6l-4 4l5 2', fur[2], 2.4)
  const at = { y: lift, r: lean, sx: 2 - squash, sy: squash }
  const shoulder = (s) => [s * 13, -14 + lift]
  const hip = (s) => [s * 11, 24 + lift]
  const limbs = [
    grip(shoulder(-1), [-36, -22 - arms[0] * 0.5], [-34, -42 - arms[0]], 11), grip(shoulder(1), [36, -22 - arms[1] * 0.5], [33, -42 - arms[1]], 11),
    grip(hip(-1), [-30, 24 - legs[0] * 0.4], [-25, 44 - legs[0]], 12), grip(hip(1), [30, 24 - legs[1] * 0.4], [25, 44 - legs[1]], 12),
  ]
  // The head: a smooth round top; the face has turned to its left.
  const skull = curve([[-2, -25], [15, -21], [23, -7], [20, 9], [7, 17], [-10, 17], [-22, 10], [-25, -4], [-18, -19]])
  const mask = common(skull, curve([[-32, -13], [-17, -14], [-7, -9], [3, -12], [9, -3], [4, 8], [-8, 18], [-34, 14]]))
  const ear = (x, y, r) => ({ d: circle(x, y, r), c: fur, shade: 2, rim: 2, on: path(circle(x + 0.6, y + 0.8, r * 0.5), dusk[1]) })
  const muzzle = curve([[-17, 3], [-27, 3], [-32, 8], [-28, 14], [-14, 15], [-7, 9]])
  const eyes = blink
    ? stroke('M-24 -3.6l8 2.6M-7 -2l9 -2.4', fur[3], 3)
    : glare(-19, -4, 5.2, 24, fur[3], { look: -0.7 }) + glare(-3, -4, 6.6, -18, fur[3], { look: -0.9 })
  const patch = common(skull, union(circle(-19, -3, 9, 8), circle(-2, -3, 11, 9.4)))
  const head = turn([
    ear(22, -12, 7.6), ear(-17, -20, 6),
    { d: skull, c: fur, shade: 4.4, rim: 3.2, on: path(mask, cream[1]) + path(minus(mask, move(mask, { x: -2, y: -3 })), cream[2]) + path(patch, fur[2]) + eyes },
    { d: muzzle, c: cream, shade: 2.6, rim: 2, on: path(soft([[-31, 4.4], [-25, 3], [-28, 8]], 1), fur[3]) + stroke('M-27 11.4Q-18 13 -11 8', fur[3], 2.2) + tooth(-21, 12, 4.6, 4.4) },
  ], { x: 2 + lean * 0.3, y: -36 + lift * 1.3, r: -lean * 0.7 })
  return figure([limbs, turn([{ d: body, c: fur, shade: 5, rim: 3.4, on: path(stripe, dusk[1]) + path(common(stripe, move(stripe, { x: 3 })), dusk[2]) + tufts }], at), tail(1, 28 + lift, sway), head])
}

export const pictures = {
  monkey: {
    box: [-52, -78, 116, 140],
    frames: frames([
      { arms: [16, -6], legs: [-4, 12], lift: 0, lean: 4, sway: 0 },
      { arms: [12, 2], legs: [0, 8], lift: 3, lean: 2, sway: 5, squash: 0.95 },
      { arms: [2, 14], legs: [8, 0], lift: -3, lean: -2, sway: 8, squash: 1.05 },
      { arms: [-6, 16], legs: [12, -4], lift: 0, lean: -4, sway: 4, blink: true },
      { arms: [2, 12], legs: [8, 0], lift: 3, lean: -2, sway: -3, squash: 0.95 },
      { arms: [14, 2], legs: [0, 8], lift: -3, lean: 2, sway: -5, squash: 1.05 },
    ], climber),
  },
}
