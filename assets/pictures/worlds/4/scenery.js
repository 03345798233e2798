// Scenery of the fair. It neither stops nor hurts the player, so it has a softer line and paler tones.

import { glowing, pale, soften, turf, wood } from '#kit/fair.js'
import { circle, common, curve, dice, edge, figure, limb, move, path, soft, still, stroke, union } from '#kit/lib.js'

/** A cloud of spun sugar on a branch: lumps, and the threads that wind around it. */
function floss(x, y, w, h, tones, seed) {
  const r = dice(seed)
  const count = Math.max(3, Math.round(w / 20))
  const lumps = Array.from({ length: count }, (_, i) => {
    const t = (i + 0.5) / count
    return circle(x - w / 2 + w * t, y - Math.sin(t * Math.PI) * h * r(0.3, 0.5), (w / count) * r(0.8, 1.05), (w / count) * r(0.7, 0.9))
  })
  const whole = union(...lumps, curve([[x - w * 0.56, y - h * 0.1], [x, y - h * 0.6], [x + w * 0.56, y - h * 0.1], [x + w * 0.4, y + h * 0.3], [x, y + h * 0.36], [x - w * 0.4, y + h * 0.3]]))
  const thread = (dy, k) => stroke(curve([[x - w * 0.42 * k, y + dy], [x - w * 0.1, y + dy + h * 0.16], [x + w * 0.42 * k, y + dy - h * 0.04]], { closed: false }), tones[2], 2.6)
  const dark = common(whole, curve([[x - w * 0.7, y + h * 0.12], [x - w * 0.2, y + h * 0.14], [x + w * 0.24, y - h * 0.04], [x + w * 0.5, y - h * 0.5], [x + w, y - h], [x + w, y + h], [x - w * 0.7, y + h]]))
  return { d: whole, c: tones, shade: 0, rim: 4, ...soften, on: path(dark, tones[2], 'opacity=".6"') + thread(-h * 0.16, 0.7) + thread(h * 0.06, 0.9) }
}

/** A tree that bears spun sugar and lanterns. Origin 112 px above its foot. */
function tree() {
  const trunk = curve([[-15, 112, 'c'], [-8, 88], [-2, 56], [-16, 26], [-22, -6], [-2, -44], [8, -42], [-8, -6], [0, 24], [16, 54], [10, 88], [20, 112, 'c']])
  const branch = (pts, w) => ({ d: limb(pts, w), c: pale.timber, shade: 2.4, rim: 2, ...soften })
  return figure([
    floss(50, -58, 84, 50, pale.rose, 8), branch([[-6, 16], [-36, 12], [-60, -6]], [9, 7, 5]), branch([[4, 28], [34, 22], [54, 6]], [9, 7, 5]),
    { d: trunk, c: pale.timber, shade: 6, rim: 4.4, ...soften, on: stroke('M0 66q6 6 2 14M-12 16q5 6 3 12', pale.timber[2], 2.4) },
    floss(62, 2, 72, 42, pale.rose, 4), floss(-62, -10, 86, 50, pale.rose, 3), floss(-4, -62, 108, 62, pale.rose, 6),
    glowing(-44, 30, 12), glowing(48, 42, 10),
  ])
}

function bush() {
  const moonflower = (x, y) => path(circle(x, y, 4), '#F7FFF4') + path(circle(x + 1.6, y - 1, 3), pale.lilac[1])
  const r = dice(9)
  const lumps = [-44, -24, -2, 20, 42].map((x, i) => circle(x, 16 - Math.sin(((i + 0.5) / 5) * Math.PI) * 24 * r(0.8, 1.1), 17, 16))
  const d = common(union(...lumps, curve([[-60, 16], [-30, 2], [0, -6], [30, 2], [60, 16], [58, 26], [-58, 26]])), 'M-80 -40H80V22H-80Z')
  const lit = lumps.map((one) => path(common(d, edge(one, 3, 3.6)), pale.lilac[0])).join('')
  return figure([{ d, c: pale.lilac, shade: 7, rim: 0, ...soften, on: lit + moonflower(-26, 0) + moonflower(-4, 6) + moonflower(24, -2) }])
}

const bits = {
  tuft: figure([{ d: curve([[-13, 1, 'c'], [-19, -10, 'c'], [-9, -5], [-8, -19, 'c'], [-1, -6], [6, -15, 'c'], [7, -5], [16, -9, 'c'], [12, 1, 'c']]), c: pale.mint, shade: 2, rim: 2, ...soften }]),
  // flowers that have shut their eyes for the night
  flowers: stroke('M-2 0Q-6 -10 -11 -17M2 0Q2 -14 9 -25', pale.mint[3], 2.4) + figure([[-12, -21, -16], [10, -29, 12]].map(([x, y, r]) => ({ d: move(curve([[0, -9, 'c'], [6, -3], [7, 4], [0, 8], [-7, 4], [-6, -3]]), { x, y, r }), c: pale.cream, shade: 2.4, rim: 0, on: stroke(`M${x - 3.4} ${y + 2}q3.4 3 6.8 0`, pale.cream[3], 1.6), ...soften }))),
  stone: figure([{ d: curve([[-20, 1, 'c'], [-18, -10], [-7, -17], [7, -14], [17, -7], [21, 1, 'c']]), c: pale.lilac, shade: 4, rim: 3, ...soften }]),
  // a rope between posts
  fence: (() => {
    const post = (x, h, r) => [{ d: move(soft([[-4.5, 1], [-4, -h], [4, -h], [5, 1]], 2), { x, r }), c: pale.timber, shade: 2.4, rim: 2, ...soften }, { d: circle(x + h * Math.sin((r * Math.PI) / 180), -h - 4, 6), c: pale.cream, shade: 2, rim: 0, ...soften }]
    const rope = (a, b) => ({ d: limb([[a, -30], [(a + b) / 2, -17], [b, -30]], [4.4, 4.4, 4.4], 12), c: pale.rose, shade: 1.4, rim: 1.4, ...soften })
    return figure([rope(-46, 0), rope(0, 46), post(-46, 34, -3), post(0, 36, 1), post(46, 34, 3)])
  })(),
}

/** A sign with an arrow, for the way. */
const sign = figure([
  { d: soft([[-5, -8], [5, -8], [6, 44], [-6, 44]], 2), c: wood, shade: 3, rim: 2.4 },
  { d: soft([[-36, -36], [20, -38], [41, -21], [22, -4], [-34, -7], [-30, -21]], 4), c: wood, shade: 4, rim: 3.2, on: stroke('M-16 -21H14M5 -29L14 -21L5 -13', turf[0], 5.4) + path(circle(-25, -29, 1.8), wood[3]) },
])

export const pictures = {
  arbol: { box: [-120, -130, 240, 246], frames: still(tree()) },
  bush: { box: [-68, -36, 136, 64], frames: still(bush()) },
  BackgroundObjects: { box: [-60, -50, 120, 56], frames: bits },
  flecha: { box: [-46, -46, 94, 94], frames: still(sign) },
}
