// Scenery of the green mountains. It neither stops nor hurts the player, so it has a softer line and paler tones.
import { circle, common, curve, dice, edge, figure, heap, limb, move, path, soft, still, stroke, union } from '#kit/lib.js'
import { c } from '#kit/palette.js'

const soften = { out: 1.6, inner: 2 }
/** A cushion of leaves or mist: round lumps above, a calm wave below. */
export function cushion(x, y, w, h, tones, seed, more) {
  const r = dice(seed)
  const count = Math.max(3, Math.round(w / 17))
  const list = []
  for (let i = 0; i < count; i++) {
    const t = (i + 0.5) / count
    const size = (w / count) * r(0.72, 1)
    list.push(circle(x - w / 2 + w * t, y - Math.sin(t * Math.PI) * h * r(0.5, 0.72), size, size * 0.92))
  }
  const under = curve([[x - w * 0.5, y - h * 0.3], [x, y - h * 0.7], [x + w * 0.5, y - h * 0.3], [x + w * 0.49, y + h * 0.04], [x + w * 0.26, y + h * 0.12], [x, y + h * 0.06], [x - w * 0.26, y + h * 0.13], [x - w * 0.48, y + h * 0.05]])
  const whole = common(union(...list, under), `M${x - w} ${y - h * 3}H${x + w}V${y + h * 0.12}H${x - w}Z`)
  const dark = common(whole, curve([[x - w * 0.6, y - h * 0.02], [x - w * 0.3, y - h * 0.16], [x - w * 0.08, y - h * 0.05], [x + w * 0.16, y - h * 0.3], [x + w * 0.36, y - h * 0.34], [x + w * 0.6, y - h * 0.8], [x + w * 0.7, y + h], [x - w * 0.7, y + h]]))
  const shine = list.slice(0, Math.ceil(count * 0.7)).map((d) => path(common(whole, edge(d, 3.4, 4)), tones[0])).join('')
  return { d: whole, c: tones, flat: true, on: path(dark, tones[2]) + shine, ...soften, ...more }
}
const cloud = still(
  heap([[-28, -16, 30], [22, -22, 34], [60, -2, 28], [-58, 4, 25], [0, 2, 34], [88, 12, 17], [36, 10, 28], [-88, 16, 14], [-34, 14, 26]], ['#FFFFFF', '#F3F4E8', '#FFFBEC'], -24, 20, 4, (d) => common(d, 'M-120 -80H120V24H-120Z')),
)

function tree() {
  // A mountain pine in the wind, its needles in cushions. Origin 112 px above the foot.
  const trunk = curve([[-16, 112, 'c'], [-9, 88], [-14, 56], [-26, 26], [-20, -6], [2, -40], [10, -42], [-4, -8], [-8, 22], [6, 54], [8, 86], [20, 112, 'c']])
  const branch = (pts, w) => ({ d: limb(pts, w), c: c.trunk, shade: 2.4, rim: 2, ...soften })
  return figure([
    cushion(40, -66, 92, 40, c.leaf, 8), branch([[-16, 24], [-38, 12], [-56, 6]], [9, 7, 5]), branch([[2, 40], [28, 28], [44, 12]], [9, 7, 5]),
    { d: trunk, c: c.trunk, shade: 6, rim: 4.4, ...soften, on: stroke('M-12 60q6 6 3 14M-14 20q5 6 4 12', c.trunk[2], 2.4) },
    cushion(58, 12, 86, 34, c.leaf, 4), cushion(-58, 2, 96, 40, c.leaf, 3), cushion(-2, -40, 118, 46, c.leaf, 6),
  ])
}
function bush() {
  const flower = (x, y) => path(circle(x, y, 3.6), '#FFFDF0') + path(circle(x + 0.6, y + 0.6, 1.5), '#F2CC6B')
  const part = cushion(0, 18, 104, 36, c.leaf, 9)
  return figure([{ ...part, on: part.on + flower(-26, -2) + flower(-8, 4) + flower(20, -4) + flower(34, 6) }])
}

function sign() {
  const post = soft([[-5, -8], [5, -8], [6, 44], [-6, 44]], 2)
  const board = soft([[-36, -36], [20, -38], [41, -21], [22, -4], [-34, -7], [-30, -21]], 4)
  return figure([{ d: post, c: c.wood, shade: 3, rim: 2.4 }, { d: board, c: c.wood, shade: 4, rim: 3.2, on: stroke('M-16 -21H14M5 -29L14 -21L5 -13', c.cream[1], 5.4) + path(circle(-25, -29, 1.8), c.wood[3]) }])
}


/** Small things that break the line of the ground. Origin at the foot. */
const bits = {
  tuft: figure([{ d: curve([[-12, 1, 'c'], [-17, -9, 'c'], [-8, -4], [-7, -17, 'c'], [-1, -5], [5, -14, 'c'], [6, -4], [14, -8, 'c'], [11, 1, 'c']]), c: c.leaf, shade: 2, rim: 2, ...soften }]),
  flowers: (() => {
    const stem = (x, y) => stroke(`M0 0Q${x * 0.3} ${y * 0.6} ${x} ${y}`, c.leaf[3], 2.4)
    const bloom = (x, y, r) => ({ d: union(...[0, 1, 2, 3, 4].map((i) => circle(x + Math.cos(i * 1.257 + 0.3) * r * 0.7, y + Math.sin(i * 1.257 + 0.3) * r * 0.7, r * 0.62))), c: ['#FFFFFF', '#FFFAEA', '#DDE3DC', '#7E9C92'], shade: 1.6, rim: 0, on: path(circle(x, y, r * 0.42), '#EFC766'), ...soften })
    return stem(-8, -15) + stem(7, -21) + stem(1, -9) + figure([bloom(-9, -17, 6), bloom(8, -24, 7)])
  })(),
  stone: figure([{ d: curve([[-20, 1, 'c'], [-18, -10], [-7, -17], [7, -14], [17, -7], [21, 1, 'c']]), c: ['#F2EBD3', '#C9C6B4', '#A3ABA4', '#748886'], shade: 4, rim: 3, ...soften }]),
  fence: (() => {
    const tones = ['#F3DDB4', '#CDAE8A', '#A88F7E', '#7B6A68']
    const post = (x, h, r) => ({ d: move(soft([[-5, 1], [-5, -h], [0, -h - 5], [5, -h], [5, 1]], 2), { x, r }), c: tones, shade: 2.6, rim: 2.4, ...soften })
    return figure([{ d: soft([[-52, -28], [54, -33], [54, -26], [-52, -20]], 2), c: tones, shade: 2, rim: 2, ...soften }, { d: soft([[-53, -13], [52, -15], [52, -8], [-53, -6]], 2), c: tones, shade: 2, rim: 2, ...soften }, post(-38, 36, -3), post(0, 38, 2), post(40, 39, -1)])
  })(),
}

export const pictures = {
  Cloud: { box: [-110, -50, 220, 90], frames: cloud },
  arbol: { box: [-116, -112, 232, 228], frames: still(tree()) },
  bush: { box: [-64, -32, 128, 60], frames: still(bush()) },
  BackgroundObjects: { box: [-60, -50, 120, 56], frames: bits },
  flecha: { box: [-46, -46, 94, 94], frames: still(sign()) },
}
