// Brinco, the pitcher. Origin 0,0: 55 px above the soles.

import { circle, common, curve, edge, figure, group, limb, move, path, stroke, turn, union } from './kit/lib.js'
import { c } from './kit/palette.js'

export const sheet = 'common'

const bend = (a, b, out) => {
  const mx = (a[0] + b[0]) / 2
  const my = (a[1] + b[1]) / 2
  const l = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1
  return [mx + ((b[1] - a[1]) / l) * out, my - ((b[0] - a[0]) / l) * out]
}

const sole = curve([[-6.5, -5], [1, -6], [7, -3.5], [11, 0.5], [10.5, 4, 'c'], [-7, 4, 'c'], [-8, -1]])
const shoe = ([x, y, r = 0], far) => ({ d: move(sole, { x, y, r }), c: c.shoe, shade: far ? 9 : 2.6, rim: far ? 0 : 2.2 })

function leg(hip, foot, knee, far) {
  const r = ((foot[2] ?? 0) * Math.PI) / 180
  const ankle = [foot[0] - 1 + Math.sin(r) * 4, foot[1] - 4.5 * Math.cos(r)]
  const cuff = [ankle[0] + (hip[0] - ankle[0]) * 0.22, ankle[1] + (hip[1] - ankle[1]) * 0.22]
  return [
    { d: limb([ankle, bend(ankle, cuff, 0), cuff], [8, 8, 8]), c: c.cream, rim: far ? 0 : 2, shade: far ? 9 : 2.5 },
    shoe(foot, far),
    { d: limb([hip, bend(hip, cuff, knee), cuff], [14.5, 13, 11]), c: far ? c.tealFar : c.teal, shade: 3, rim: far ? 0 : 2.6 },
  ]
}

const face = curve([[-12, -8], [-12, 6], [-5, 14.5], [6, 17.5], [16, 15.5], [22, 8], [21.5, -4], [5, -14]])
const dome = curve([
  [27.5, -7, 'c'], [12, -8], [0, -5, 'c'], [-1.5, 4], [-5, 12], [-13, 13.5], [-21, 9], [-26.5, 1], [-28, -12],
  [-20, -25], [-3, -32], [14, -29], [25, -19],
])
const peak = curve([[0.5, -5, 'c'], [9, -13], [22, -18], [34, -16.5], [40, -10], [37, -6], [22, -7], [10, -6.5]])

function eyes({ eyes = 'open', look = [0, 0] }) {
  const [lx, ly] = look
  const one = (x, y, rx, ry, px) => {
    if (eyes === 'shut')
      return stroke(`M${x - rx * 0.7} ${y + 2}Q${x} ${y + 6.5} ${x + rx * 0.7} ${y + 2}`, c.skin[3], 2.6)
    const h = eyes === 'half' ? ry * 0.6 : eyes === 'wide' ? ry * 1.12 : ry
    return (
      path(circle(x, y, rx, h), '#FFFFFF') +
      path(circle(x + px + lx, y + 0.6 + ly, rx * 0.66, h * 0.74), '#2A2340') +
      path(circle(x + px + lx - 0.9, y - 1.8 + ly, 1.4, 1.8), '#FFFFFF')
    )
  }
  return one(5.8, 3, 5.6, 7.8, 1.3) + one(17, 2.8, 4.3, 7.2, 0.8)
}

const mouths = {
  smile: stroke('M7.5 12.2Q12.5 15.4 17 11.4', c.skin[3], 2),
  open: path('M7 11.2Q12 12.6 17.6 10.8Q17 17 11.8 16.6Q7.6 16 7 11.2Z', '#6B2433') + path('M8.2 11.6Q12 12.6 16.6 11.4L16 13Q12 13.8 8.8 13Z', '#FFFFFF'),
  oh: path(circle(12.5, 13, 2.6, 3), '#6B2433'),
}

function head(p) {
  const h = p.helmet ?? {}
  const shell = union(move(dome, h), move(peak, h))
  const dark = common(face, move(shell, { x: 1, y: 5 }))
  const k = p.hair ?? 0
  return [
    { d: curve([[-8, 0], [-20, 5], [-29, 7 + k * 0.6], [-36, 3 + k, 'c'], [-36, 12 + k * 0.8], [-29, 18 + k * 0.5], [-33, 22 + k, 'c'], [-21, 22 + k * 0.3], [-8, 17]]), c: c.hair, rim: 3, shade: 3, out: 2.3 },
    { d: face, c: c.skin, shade: 3.2, rim: 0, on: path(dark, c.skin[2]) + path(circle(1, 10.8, 3.2, 2.3), '#EF8A66') + eyes(p) + mouths[p.mouth ?? 'smile'] },
    turn([
      { d: dome, c: c.helmet, shade: 6, rim: 4, on: path(circle(-12.5, 3, 3, 3.6), c.helmet[3]) },
      { d: peak, c: c.helmet, shade: 3.4, rim: 2.6 },
    ], h),
  ]
}

// The glove, open to the viewer: fingers, web, pocket.
const mitt = curve([
  [-11, -12], [-3, -15], [3, -12.5], [8, -15.5], [15, -12], [16.5, -5.5], [20, -1], [18.5, 5], [17.5, 11], [11, 13], [6, 17.5], [-2, 15.5], [-9, 16.5], [-14, 10], [-17, 1], [-16, -8],
])
const edgeOf = (d) => edge(d, -2.6, -2.8)
const glove = ([x, y, r = 0]) =>
  turn([
    {
      d: mitt, c: c.leather, shade: 4, rim: 3,
      on:
        path(circle(-1, 0, 10, 9.5), c.leather[2]) +
        path(circle(-0.5, 0.5, 7.4), c.ball[1]) + path(edgeOf(circle(-0.5, 0.5, 7.4)), c.ball[2]) +
        stroke('M-4.6 -5.2Q-0.6 0 -3.4 6.6M3.4 -5.4Q1.4 0.6 4.6 5.6', '#E2503F', 1.5) +
        stroke('M3.5 -12.5L4 -8M16 -5L9 -3M18 5.5L9.5 3.5M10.5 13L7 7M-2 15.5L-2 10', c.leather[3], 1.8) ,
    },
  ], { x, y, r })

export function hero(p) {
  const at = { x: p.body[0], y: p.body[1], r: p.body[2] ?? 0 }
  const torso = curve([[-9.5, 0], [0, -2], [10, 0], [14, 11], [13.5, 23.5], [2, 26.5], [-11.5, 24.5], [-14.5, 13]])
  const place = ([x, y]) => {
    const a = (at.r * Math.PI) / 180
    return [at.x + x * Math.cos(a) - y * Math.sin(a), at.y + x * Math.sin(a) + y * Math.cos(a)]
  }
  const shoulder = place([-11.5, 7])
  const far = place([10, 7])
  const number =
    stroke('M-3.6 8.2L-6.4 16.4L0.4 16.4M-1 12.6L-1 20.6', c.teal[2], 2.7) +
    `<ellipse cx="7" cy="14.4" rx="3.2" ry="5.5" fill="none" stroke="${c.teal[2]}" stroke-width="2.7"/>`
  const elbow = bend(shoulder, p.hand, p.elbow ?? -9)
  return figure([
    { d: limb([far, bend(far, p.glove, -3), p.glove], [10, 9, 8]), c: c.cream, shade: 5, rim: 0 },
    leg(place([6, 24]), p.farFoot, p.knees?.[1] ?? 2, true),
    leg(place([-6, 24]), p.nearFoot, p.knees?.[0] ?? 2, false),
    { d: move(torso, at), c: c.cream, shade: 4, rim: 2.6, on: group(number, at) },
    turn(head(p), { x: p.head[0], y: p.head[1], r: p.head[2] ?? 0, s: 0.94 }),
    glove(p.glove),
    { d: union(limb([elbow, bend(elbow, p.hand, 0), p.hand], [7.5, 7, 6.5]), circle(p.hand[0], p.hand[1], 5)), c: c.skin, shade: 2.4, rim: 2 },
    { d: limb([shoulder, bend(shoulder, elbow, 0.6), elbow], [11, 11.5, 11]), c: c.cream, shade: 2.8, rim: 2.4 },
  ])
}

const G = 49 // a foot on the ground, its line just touching it

const still = { body: [-1, 0, -2], head: [0, -16, -5], nearFoot: [-12, G], farFoot: [9, G], hand: [-13, 22], elbow: -11, glove: [21, 31, 8] }
const run = (body, near, far, hand, glove, more) => ({ body, nearFoot: near, farFoot: far, hand, glove, eyes: 'open', mouth: 'open', ...more })

const poses = {
  // Standing, hand on hip: breathes in, out, blinks.
  '0.0': still,
  '0.1': { ...still, body: [-1, -0.8, -2], head: [0, -17.4, -4], hand: [-13.4, 21.2], glove: [21, 30, 6] },
  '0.2': { ...still, body: [-1, -0.4, -2], head: [0, -16.8, -5], hand: [-13.2, 21.6], glove: [21, 30.4, 7], eyes: 'shut' },
  '0.3': { ...still, body: [-1, 0.6, -2], head: [0, -14.8, -6], hand: [-12.8, 22.6], glove: [21, 31.8, 10], helmet: { y: 0.6 } },
  // In the air: take-off, rising, falling with one arm high.
  '1.0': { body: [0, 6, 14], head: [6, -9, 6], nearFoot: [-10, G - 1, 8], farFoot: [10, G, 0], knees: [7, 7], hand: [-30, 22], elbow: -5, glove: [20, 36, 30], mouth: 'smile', helmet: { y: -2 } },
  '1.1': { body: [1, -6, 8], head: [5, -22, -12], nearFoot: [-17, 47, 55], farFoot: [14, 31, 2], knees: [1, 8], hand: [-25, 14], elbow: -8, glove: [29, 6, -40], mouth: 'open', look: [0.6, -1.4], hair: 4, helmet: { y: 1 } },
  '1.2': { body: [0, -4, -5], head: [1, -19, 4], nearFoot: [-15, 42, 24], farFoot: [13, 45, 10], knees: [6, 5], hand: [-31, -19], elbow: 5, glove: [28, 18, 10], mouth: 'oh', eyes: 'wide', look: [0.4, 1.6], hair: -9, helmet: { y: -5, r: -5 } },
  // Running: contact, down, pass, up; then the other leg.
  '2.0': run([2, 0, 10], [18, G - 2, -24], [-20, G - 8, 48], [-23, 22], [28, 20, -14], { head: [6, -16, -2], knees: [2, 3] }),
  '2.1': run([2, 3, 13], [10, G, 0], [-23, 38, 75], [-21, 26], [29, 24, -8], { head: [6, -13, 1], knees: [6, 4], helmet: { y: -2.4, r: -3 } }),
  '2.2': run([2, 0, 11], [-2, G, 0], [-9, 39, 45], [-14, 26], [25, 27, 2], { head: [6, -16, 0], knees: [3, 8], helmet: { y: -1 } }),
  '2.3': run([2, -5, 9], [-14, G - 4, 32], [10, 36, -6], [-4, 21], [18, 26, 12], { head: [6, -21, -4], knees: [1, 8], helmet: { y: 1 } }),
  '2.4': run([2, 0, 10], [-20, G - 8, 48], [18, G - 2, -24], [4, 18], [15, 28, 18], { head: [6, -16, -2], knees: [3, 2] }),
  '2.5': run([2, 3, 13], [-23, 38, 75], [10, G, 0], [3, 22], [16, 32, 16], { head: [6, -13, 1], knees: [4, 6], helmet: { y: -2.4, r: -3 } }),
  '2.6': run([2, 0, 11], [-9, 39, 45], [-2, G, 0], [-8, 25], [21, 29, 8], { head: [6, -16, 0], knees: [8, 3], helmet: { y: -1 } }),
  '2.7': run([2, -5, 9], [10, 36, -6], [-14, G - 4, 32], [-17, 21], [25, 21, -4], { head: [6, -21, -4], knees: [8, 1], helmet: { y: 1 } }),
}

export const pictures = {
  Player: { box: [-56, -62, 116, 122], frames: Object.fromEntries(Object.entries(poses).map(([id, pose]) => [id, hero(pose)])) },
}
