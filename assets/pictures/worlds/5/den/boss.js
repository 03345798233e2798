// The slime that has swallowed a ball court: its ring is stuck on the head, thorns have grown through. Facing left.
// Origin: the mouth, 55 px above the floor. And what it spits.
import { badge } from '#kit/badge.js'
import { circle, common, curve, edge, figure, frames, group, minus, move, path, soft, stroke, turn, union } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { glare, tooth } from '#kit/thistle.js'

const jelly = ['#FFC2EE', '#B93C9E', '#7A2684', '#2C0E3E']
const venom = ['#FFE1F3', '#FF5CB0', '#D42A8C', '#5A1048']
const stone = ['#FFEDBB', '#D6B274', '#9C8058', '#3A2A30']
const F = 55

/** A drop on its way down: long is how far it hangs. */
const drip = (x, y, w, long) => curve([[x - w, y, 'c'], [x - w * 0.7, y + long * 0.5], [x - w * 0.78, y + long], [x, y + long + w], [x + w * 0.78, y + long], [x + w * 0.7, y + long * 0.5], [x + w, y, 'c']])

/** A ball that it has eaten, deep in the jelly. */
const eaten = (x, y, r, turned) => group(path(circle(0, 0, r), '#C96CC0') + stroke(`M${-r * 0.5} ${-r * 0.7}Q0 0 ${-r * 0.5} ${r * 0.7}M${r * 0.5} ${-r * 0.7}Q0 0 ${r * 0.5} ${r * 0.7}`, '#8A3192', 2.4), { x, y, r: turned })

/** tilt: of the whole lump; squash; jaw: how far the mouth gapes; drops: where the venom is on its way, 0 to 1; spits: with a lump of venom in the mouth. */
function boss({ tilt = 0, squash = 1, up = 0, jaw = 1, drops = 0, feet, blink, spits }) {
  const foot = (x, high, far) => ({ d: curve([[x - 24, F - high - 3], [x - 20, F - 17 - high], [x - 2, F - 24 - high], [x + 19, F - 17 - high], [x + 23, F - 3 - high], [x, F + 1 - high]]), c: far ? [jelly[2], jelly[2], jelly[2], jelly[3]] : jelly, shade: far ? 0 : 4, rim: far ? 0 : 3 })
  const body = curve([[-40, -80], [0, -88], [40, -80], [52, -52], [66, -14], [84, 18], [88, 36], [70, 46, 'c'], [52, 39], [36, 47, 'c'], [18, 40], [0, 48, 'c'], [-18, 40], [-36, 47, 'c'], [-54, 39], [-72, 46, 'c'], [-90, 34], [-84, 14], [-66, -16], [-52, -52]])
  const flute = (a, b) => common(body, curve([[a * 0.5, -92, 'c'], [b * 0.5, -92, 'c'], [b * 0.72, -30], [b, 56, 'c'], [a, 56, 'c'], [a * 0.72, -30]]))
  const glow = path(flute(34, 58), '#CE57B2') + path(flute(-84, -70), '#E07CC8')
  const mouth = curve([[-66, -7, 'c'], [-38, -1], [-8, -3], [26, -12, 'c'], [25, 4 + jaw * 5], [6, 14 + jaw * 8], [-22, 17 + jaw * 8], [-50, 11 + jaw * 5]])
  const pool = common(mouth, curve([[-80, 9, 'c'], [-50, 4 + jaw * 2], [-22, 8 + jaw * 2], [6, 3 + jaw * 2], [40, 6, 'c'], [40, 60, 'c'], [-80, 60, 'c']]))
  const lip = 15 + jaw * 7
  const long = [drops, (drops + 0.4) % 1, (drops + 0.7) % 1].map((t) => 4 + 17 * t)
  const slobber = union(drip(-46, lip - 8, 6, long[0]), drip(-20, lip - 2, 7.4, long[1]), drip(8, lip - 6, 5.4, long[2]))
  const eyes = blink
    ? stroke('M-54 -30l20 6.4M-6 -26l22 -6', jelly[3], 5)
    : glare(-41, -29, 11.5, 22, jelly[3], { look: -0.7, white: '#FFF2B0' }) + glare(2, -30, 13.5, -18, jelly[3], { look: -0.95, white: '#FFF2B0' })
  const brows = stroke('M-57 -40L-30 -29M-14 -30L20 -42', jelly[3], 6)
  const face =
    glow + eaten(50, 14, 12, 20) + eaten(34, -22, 8.4, -30) + path(circle(58, -10, 4), '#D98AD0') + path(circle(42, 32, 3), '#D98AD0') + path(move(circle(0, 0, 10, 4), { x: -48, y: -56, r: -62 }), '#FFE3F8') +
    eyes + brows + path(mouth, '#4A0F3C') + path(pool, venom[1]) + path(edge(pool, 0, 4), venom[0]) +
    [[-54, -4, 9, 12, 8], [-30, -1, 8, 9, 0], [6, -5, 9, 13, -8]].map((a) => tooth(...a)).join('') + stroke(mouth, jelly[3], 3) +
    (spits ? path(circle(-20, 13, 23), venom[3]) + path(circle(-20, 13, 20), venom[1]) + path(circle(-23, 9, 12), venom[0]) : '')
  // The ring: its far half behind the dome, its near half in front of the brow.
  const arc = (w, h) => circle(0, -64, w, h)
  const band = minus(union(arc(66, 17), move(arc(66, 17), { y: -9 })), move(arc(49, 9), { y: -10 }))
  const half = `M-100 -66H100V-20H-100Z`
  const cuts = [-46, -17, 14, 43].map((x) => `M${x} ${-50 - Math.abs(x) * 0.11}L${x * 0.98} ${-62 - Math.abs(x) * 0.12}`).join('')
  const marks = [-31, -2, 28].map((x) => move('M-6 -4L0 2L6 -4', { x, y: -54 - Math.abs(x) * 0.1 })).join('')
  const thorn = (x, y, r, s = 1) => ({ d: move(soft([[-7, 4], [7, 4], [1, -23, 1]], 1), { x, y, r, s }), c: c.pink, rim: 2.6, shade: 2.6 })
  const crown = {
    back: [thorn(-30, -79, -14, 0.74), thorn(0, -83, 0, 0.78), thorn(30, -79, 14, 0.74), { d: minus(band, half), c: stone, shade: 3, rim: 2 }],
    front: [thorn(-58, -66, -50), thorn(-36, -59, -20, 1.06), thorn(-4, -57, -3, 1.16), thorn(30, -59, 16, 1.06), thorn(58, -67, 48), { d: common(band, half), c: stone, shade: 4, rim: 3, on: stroke(cuts, stone[3], 2.2) + stroke(marks, stone[2], 3) }],
  }
  const at = { y: -up, r: tilt, sx: 2 - squash, sy: squash }
  return figure([foot(feet[1][0], feet[1][1], true), foot(feet[0][0], feet[0][1]), turn([crown.back, { d: body, c: jelly, shade: 8, rim: 5, on: face }, { d: slobber, c: venom, shade: 2, rim: 2 }, crown.front], at)])
}

/** A lump of venom that boils and drips. The same from both sides. */
function lump(t) {
  const k = 1 + 0.08 * Math.sin(t * Math.PI * 2)
  const long = (from) => 2 + 11 * ((t + from) % 1)
  const boils = [[-9, -11, 6, 0], [8, -12, 7, 0.5], [14, 1, 6, 0.25], [-14, 2, 6, 0.75]].map(([x, y, r, from]) => circle(x, y, r + 1.8 * Math.sin((t + from) * Math.PI * 2)))
  const d = union(circle(0, -1, 15 * k, 15 / k), ...boils, drip(-6, 9, 4.6, long(0.1)), drip(5, 9, 5, long(0.6)))
  const fallen = ((t + 0.35) % 1) * 12
  return (
    path(circle(0, 0, 27), venom[1], 'opacity=".24"') + path(circle(-5, 20 + fallen * 0.5, 2.6), venom[1]) +
    figure([{ d, c: venom, shade: 5, rim: 3, on: path(circle(-3, 0, 5.4), venom[2]) + path(circle(-3.6, -0.8, 3), '#FF93CB') + path(circle(7, 5, 3.2), venom[2]) + path(circle(6, -6, 2.6), venom[2]) }])
  )
}

const walk = [
  { feet: [[-42, 0], [40, 0]], jaw: 1, drops: 0 },
  { feet: [[-48, 7], [40, 0]], tilt: 2.4, up: 1, jaw: 1.3, drops: 0.12 },
  { feet: [[-54, 5], [38, 0]], tilt: 3.6, up: 3, squash: 1.03, jaw: 1.5, drops: 0.25 },
  { feet: [[-50, 0], [36, 0]], tilt: 0, squash: 0.95, jaw: 0.6, drops: 0.38 },
  { feet: [[-46, 0], [36, 0]], squash: 0.98, jaw: 0.8, drops: 0.5, blink: true },
  { feet: [[-42, 0], [30, 7]], tilt: -2.4, up: 1, jaw: 1.2, drops: 0.62 },
  { feet: [[-38, 0], [28, 5]], tilt: -3.6, up: 3, squash: 1.03, jaw: 1.4, drops: 0.75 },
  { feet: [[-40, 0], [34, 0]], tilt: 0, squash: 0.95, jaw: 0.7, drops: 0.88 },
]
/** The same steps with a lump of venom in the mouth, before it spits. */
const loaded = walk.map((pose) => ({ ...pose, jaw: 2, blink: false, spits: true }))

export const pictures = {
  poisonBossFace: badge('poison', boss({ feet: [[-42, 0], [40, 0]], jaw: 1, drops: 0 }), 2, -44, 84),
  poisonBoss: {
    box: [-104, -116, 208, 174],
    frames: frames([...walk, ...loaded], boss),
  },
  poisonball: { box: [-28, -30, 56, 62], frames: frames([0, 0.25, 0.5, 0.75], lump) },
}
