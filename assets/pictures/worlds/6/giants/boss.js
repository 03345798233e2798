// The boss: a thistle that has outgrown its hanging basket, and its fire. Balls don't hurt it, but a knock from below
// does, as the arrows on its pot say. Origin: the mouth. It swings from a ring 212 px above.

import { badge } from '#kit/badge.js'
import { plate } from '#kit/danger.js'
import { g } from '#kit/garden.js'
import { circle, common, curve, figure, frames, group, limb, move, path, soft, still, stroke, turn, union } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { brush, cupTones, leafSide } from '#kit/thistle.js'

const fire = ['#FFE9B0', '#FF9A35', '#EE4A33', '#7A1B28']
const bloom = ['#FFB6D0', '#F0407F', '#B4246B', '#4C1140']
const vine = ['#B9628F', '#78305D', '#57234A', '#2F1230']
const bone = ['#FFFFFF', '#FFF0D2', '#E3BFA6', vine[3]]
const ring = [0, -212]

const tooth = (x, y, w, h, r = 0) => ({ d: move(soft([[-w / 2, -2], [w / 2, -2], [w * 0.1, h, 2]], 1.6), { x, y, r }), c: bone, shade: 3, rim: 0, out: 2, inner: 2 })

/** An eye under a brow that falls towards the nose. shut: squeezed together. */
function eye(x, y, r, tilt, look, shut) {
  const side = Math.sign(tilt)
  if (shut) return stroke(`M${x - side * 16} ${y - 10}L${x + side * 13} ${y + 1}L${x - side * 15} ${y + 9}`, bloom[3], 6)
  const ball = common(circle(x, y, r, r * 1.1), move('M-90 0H90V90H-90Z', { x, y: y - r * 0.34, r: tilt }))
  const brow = move(soft([[-r * 1.4, -5], [r * 1.3, -6], [r * 1.3, 3], [-r * 1.4, 1]], 3), { x, y: y - r * 0.36, r: tilt })
  return path(ball, '#FFF4C8') + path(common(ball, circle(x + look * r * 0.4, y + r * 0.26, r * 0.56, r * 0.64)), '#E2353A') + path(common(ball, circle(x + look * r * 0.44, y + r * 0.3, r * 0.26, r * 0.4)), '#35142C') + path(brow, bloom[3])
}

const polar = (at, deg, k) => [at[0] + Math.sin((deg * Math.PI) / 180) * k, at[1] - Math.cos((deg * Math.PI) / 180) * k]
/** The crown: a hoop of steel around the brow, from one angle to another, in degrees from straight up. light: on it. */
function crown(at, from, to, r, light = 0.24) {
  const along = Array.from({ length: 9 }, (_, i) => from + ((to - from) * i) / 8)
  const thorn = (deg, i) => ({ d: move(soft([[-10, 3], [0, 8, 3], [10, 3], [3, -30, 1]], 2), { x: polar(at, deg, r + 10)[0], y: polar(at, deg, r + 10)[1], r: deg, s: i === 2 ? 1.45 : i % 2 ? 1.2 : 1 }), c: bone, shade: 4, rim: 2 })
  const hoop = limb(along.map((deg) => polar(at, deg, r)), [24, 32, 36, 32, 24], 24)
  const rivets = path([1, 3, 5, 7].map((i) => circle(...polar(at, along[i], r), 3)).join(''), '#182639')
  return [[1.5, 2.75, 4, 5.25, 6.5].map((i) => from + ((to - from) * i) / 8).map(thorn), plate(hoop, light, { shade: 6, rim: 4 }), { svg: rivets }]
}
/** Folds that run down from between the petals. */
const folds = (d, at, from, to, r) => path(common(d, union(...Array.from({ length: 8 }, (_, i) => from + ((to - from) * (i + 0.5)) / 8).map((deg) => move(curve([[-7, 0, 'c'], [-2, 18], [2, 44, 'c'], [5, 16], [7, 0, 'c']]), { x: polar(at, deg, r)[0], y: polar(at, deg, r)[1], r: deg })))), bloom[2])
const scales = stroke('M-44 50q11 13 22 0q11 14 22 0q11 14 22 0q11 13 22 0M-28 64q10 9 18 0q10 10 20 0q9 9 18 0', cupTones[2], 4)

/** Facing us. wind: 0 at rest .. 1 full of fire. */
function facing({ wind = 0, look = 0, shut, grin = 0, light }) {
  const k = wind * 14
  const petals = brush([0, -4], -68 - k * 0.4, 68 + k * 0.4, 124 - k, 88 - k * 0.7, [[66, -16, 14], [58, 14 - k * 0.5, 6], [28, 24 - k * 0.6], [-28, 24 - k * 0.6], [-58, 14 - k * 0.5, 6], [-66, -16, 14]], 7)
  const cheek = 66 + k
  const cup = curve([[-60, 10, 'c'], [-cheek, 38], [-46, 66], [0, 76], [46, 66], [cheek, 38], [60, 10, 'c'], [32, 32 - wind * 14 + grin], [0, 40 - wind * 18 + grin], [-32, 32 - wind * 14 + grin]])
  const gape = curve([[-58, 10, 'c'], [0, 14], [58, 10, 'c'], [38, 46], [0, 54], [-38, 46]])
  const glow = wind ? path(common(cup, circle(0, 44, 34 + wind * 24, 20 + wind * 14)), '#D9B04C') + path(common(cup, circle(0, 46, 18 + wind * 22, 9 + wind * 12)), '#FFD97A') : ''
  return [
    { d: gape, c: [fire[2], '#6E1430', '#6E1430', bloom[3]], flat: true, on: path(common(gape, circle(0, 52, 36, 18)), fire[2]) + path(common(gape, circle(0, 54, 24, 12)), fire[1]) },
    wind < 0.6 && [-34, -12, 12, 34].map((x) => tooth(x, 41 - Math.abs(x) * 0.14 + grin, 17, -17)),
    { d: cup, c: cupTones, shade: 8, rim: 5, on: glow + scales },
    { d: petals, c: bloom, shade: 9, rim: 5, on: folds(petals, [0, -4], -68, 68, 96 - k) + eye(-28, -26, 19, 22, look, shut) + eye(28, -26, 19, -22, look, shut) },
    wind < 0.6 && [-46, -23, 0, 23, 46].map((x) => tooth(x, 22 - Math.abs(x) * 0.16, 19, 23)),
    crown([0, -4], -82, 82, 77 - k * 0.4, light),
  ]
}

/** Thrown open to the left, with fire in its throat. */
function spitting() {
  const petals = brush([18, 0], -40, 100, 116, 80, [[56, 26, 14], [24, 21], [-18, -3], [-64, -30, 8], [-68, -56, 12]], 7)
  const cup = curve([[-78, 34, 'c'], [-72, 54], [-38, 72], [12, 75], [50, 61], [64, 32], [54, 12], [28, 23], [-18, 38]])
  const gape = curve([[-60, -36, 'c'], [-72, 6], [-70, 38, 'c'], [0, 52], [52, 22, 'c'], [0, -24]])
  const blast = (k, colour) => path(soft([[24, 6, 1], [-30, -14 * k], [-76 - 20 * k, -34 * k, 1], [-84 - 8 * k, -15 * k], [-104 - 40 * k, -8 * k, 1], [-92 - 8 * k, 4 * k], [-92 - 26 * k, 22 * k, 1], [-74, 18 * k], [-30, 22 * k]], 4), colour)
  return [
    { d: gape, c: [fire[2], '#6E1430', '#6E1430', bloom[3]], flat: true, on: path(common(gape, circle(-30, 6, 52, 32)), fire[2]) + path(common(gape, circle(-42, 4, 42, 23)), fire[1]) + path(common(gape, circle(-54, 3, 30, 13)), fire[0]) },
    { svg: blast(1.08, fire[3]) + blast(0.96, fire[2]) + blast(0.7, fire[1]) + blast(0.4, fire[0]) },
    { d: cup, c: cupTones, shade: 8, rim: 5, on: group(scales, { y: 6 }) },
    [[-60, 38, -9], [-38, 41, -14], [-15, 37, -20]].map(([x, y, r]) => tooth(x, y, 18, -23, r)),
    { d: petals, c: bloom, shade: 9, rim: 5, on: folds(petals, [18, 0], -40, 100, 90) + eye(-6, -34, 19, 24, -0.8) },
    [[-54, -24, 18], [-33, -12, 22], [-12, -1, 26]].map(([x, y, r]) => tooth(x, y, 19, 27, r)),
    crown([18, 0], -50, 104, 74),
  ]
}
const chain = (x, y) => stroke(`M${ring[0]} ${ring[1]}L${x} ${y}`, g.iron[3], 9) + stroke(`M${ring[0]} ${ring[1]}L${x} ${y}`, g.iron[1], 4.4, 'stroke-dasharray="7 8"') + stroke(`M${ring[0]} ${ring[1]}L${x} ${y}`, g.iron[0], 1.6, 'stroke-dasharray="3 12"')
const up = (x) => `M${x} 105V86M${x - 8} 93L${x} 84L${x + 8} 93`
const basket = [
  { d: curve([[-98, 70, 'c'], [-86, 98], [-50, 115], [0, 119], [50, 115], [86, 98], [98, 70, 'c']]), c: g.clay, shade: 9, rim: 5, on: path('M-100 70H100V80Q0 88 -100 80Z', g.clay[2]) + stroke(`${up(-13) + up(13)}M-27 110H27`, '#FFF6DC', 5) },
  { d: soft([[-108, 56, 5], [108, 56, 5], [104, 74, 5], [-104, 74, 5]], 5), c: g.clay, shade: 5, rim: 4 },
]
const leaf = (side, lift) => ({ d: move(leafSide(side, lift).d, { s: 3, y: -10 }), c: c.thorn, shade: 7, rim: 4, on: stroke(`M${side * 26} 50Q${side * 76} 48 ${side * 108} ${26 - lift * 1.6}`, c.thorn[2], 4) })

/** swing: how far it has swung, in degrees. */
function boss({ swing = 0, lift = 0, left, right, ...pose }) {
  const head = left || right ? turn(spitting(), { sx: right ? -1 : 1, sy: 1 }) : facing(pose)
  const whole = figure([{ svg: chain(-98, 62) + chain(98, 62) }, leaf(-1, lift), leaf(1, lift * 0.7), head, basket])
  return `<g transform="rotate(${swing} ${ring.join(' ')})">${whole}</g>${figure([{ d: circle(...ring, 9), c: g.iron, shade: 3, rim: 2.4, on: path(circle(...ring, 3.4), g.iron[3]) }])}`
}

/** Round, so that it looks the same both ways: tongues of flame run around it. */
function fireball(t) {
  const flames = (r, reach, lag) => union(circle(0, 0, r), ...Array.from({ length: 9 }, (_, i) => {
    const deg = i * 40 + t * 40 + lag
    return move(curve([[-r * 0.42, -r * 0.7, 'c'], [-r * 0.3, -r * 1.06], [r * 0.34, -r - reach * (i % 3 ? 0.8 : 1), 'c'], [r * 0.34, -r * 0.96], [r * 0.42, -r * 0.7, 'c']]), { r: deg })
  }))
  const whole = flames(33, 14, 0)
  return path(circle(0, 0, 49), '#FF8A3C', 'opacity=".3"') + figure([{ d: whole, c: fire, flat: true, on: path(whole, fire[2]) + path(flames(25, 11, 14), fire[1]) + path(flames(15, 8, 30), '#FFD267') + path(circle(0, 0, 11), '#FFF8DC') }])
}

/** The chain from the ring to the top of the view: it can be stretched. */
const links = stroke('M0 0V48', g.iron[3], 9) + stroke('M0 0V48', g.iron[1], 4.4, 'stroke-dasharray="7 9"') + stroke('M0 0V48', g.iron[0], 1.6, 'stroke-dasharray="3 13"')

export const pictures = {
  bosschain: { box: [-7, 0, 14, 48], frames: still(links), slice: [0, 16, 0, 16] },
  potBossFace: badge('pot', boss({ grin: 4 }), 0, -10, 102),
  potBoss: {
    box: [-200, -224, 400, 352],
    frames: frames([
      { left: true, swing: -4 }, { right: true, swing: 4 }, { swing: 1, grin: 6 }, { swing: -2, shut: true, lift: 2, light: 0.42 }, { swing: 1, look: -0.5, light: 0.6 },
      { wind: 0.4, look: -0.6, lift: 3 }, { wind: 0.75, shut: true, swing: 2, lift: 5 }, { wind: 1, shut: true, swing: 4, lift: 7 },
    ], boss),
  },
  fireballbig: { box: [-52, -52, 104, 104], frames: frames([0, 0.25, 0.5, 0.75], fireball) },
}
