// Obstacles of later levels: the cart, fire, the crumbling slab, the portal and its switch.
import { ember } from '#kit/danger.js'
import { circle, common, curve, edge, figure, frames, limb, move, path, soft, spark, stroke, union } from '#kit/lib.js'
import { c } from '#kit/palette.js'

const iron = ['#C3D0D6', '#64748A', '#434F69', '#20263D']

// A slab of dry clay that has already come apart. Its crumbs fall all the time. Origin in the middle of its top half.
const dry = ['#FBF0D2', '#D9C3A0', '#A58D7E', '#54434B']
const pieces = [
  [[-60, -20, 4], [-30, -20, 1], [-35, -9, 1], [-27, 1, 1], [-32, 15, 2], [-44, 17, 3], [-50, 9, 2], [-57, 8, 3]],
  [[-26, -20, 1], [-2, -20, 1], [-7, -9, 1], [1, 1, 1], [-5, 16, 3], [-13, 20, 3], [-20, 14, 2], [-28, 16, 1], [-22, 1, 1], [-31, -9, 1]],
  [[3, -20, 1], [31, -20, 1], [26, -10, 1], [33, 0, 1], [28, 17, 2], [17, 13, 2], [9, 20, 3], [0, 16, 1], [6, 1, 1], [-2, -9, 1]],
  [[36, -20, 1], [60, -20, 4], [58, 6, 3], [51, 10, 2], [45, 18, 3], [33, 16, 1], [38, 0, 1], [31, -10, 1]],
]
const crumbled = frames(pieces, (points, i) => figure([{ d: move(soft(points, 2), { x: 45 - i * 30 }), c: dry, shade: 5, rim: 3 }]))
function slab(fall) {
  const drop = [0.4, 2.4, -0.4, 1.8]
  const chips = stroke('M-49 -18l3 7l-5 5M16 -18l3 8l-6 7M48 -17l-3 6', dry[3], 2.2)
  const crumb = ([x, r, from], i) => {
    const t = (fall + from) % 1
    return path(soft([[x - r, 18 + t * 20], [x, 14 + t * 20], [x + r, 19 + t * 20], [x + r * 0.3, 23 + t * 20]], 1), i % 2 ? dry[2] : dry[3], `opacity="${(1 - t * 0.8).toFixed(2)}"`)
  }
  return (
    [[-40, 3.4, 0], [-12, 4.4, 0.5], [15, 3.6, 0.25], [43, 4, 0.75]].map(crumb).join('') +
    figure([pieces.map((points, i) => ({ d: move(soft(points, 2), { y: drop[i] }), c: dry, shade: 5, rim: 3 })), { svg: chips }])
  )
}

// An empty tub on wheels, a board across its top to stand on. Origin in the middle.
function cart(turned) {
  const wheel = (x) => {
    const spokes = [0, 60, 120].map((deg) => move('M-9 -1.2H9V1.2H-9Z', { x, y: 27, r: deg + turned })).join('')
    return [{ d: circle(x, 27, 12.5), c: iron, shade: 3, rim: 2.4, on: path(circle(x, 27, 8.6), iron[2]) + path(spokes, iron[0]) + path(circle(x, 27, 3), iron[3]) }]
  }
  const tub = soft([[-53, -24, 2], [53, -24, 2], [42, 20, 7], [-42, 20, 7]], 4)
  const band = (x, lean) => path(soft([[x - 4, -26], [x + 4, -26], [x + 4 - lean, 22], [x - 4 - lean, 22]], 0), iron[1]) + path(circle(x - lean * 0.25, -10, 1.7), iron[3]) + path(circle(x - lean * 0.8, 12, 1.7), iron[3])
  return figure([
    { d: tub, c: c.wood, shade: 7, rim: 0, on: stroke('M-48 -6H48M-45 7H45', c.wood[2], 2.4) + band(-33, -5) + band(33, 5) },
    { d: soft([[-60, -32, 3], [60, -32, 3], [58, -20, 3], [-58, -20, 3]], 3), c: iron, shade: 3, rim: 3 },
    { d: soft([[-46, 17], [46, 17], [44, 25], [-44, 25]], 3), c: iron, shade: 3, rim: 0 },
    wheel(-25), wheel(25),
  ])
}

// Fire: a black ember that grins under tongues that lean as if about to break. Origin in the middle, its foot 34 px below.
const fire = ['#FFD08A', '#FF7A2E', '#E23E35', '#7A1B28']
/** [x, half its width, height]; t: where the flicker is, 0..1. */
const tongues = [[-42, 13, 34], [-23, 15, 52], [1, 17, 66], [24, 15, 50], [42, 13, 36]]
function burning(t, i) {
  const blaze = (k) =>
    union(
      ...tongues.map(([x, w, high], i) => {
        const phase = (t + i * 0.37) * Math.PI * 2
        const h = high * (0.92 + 0.14 * Math.sin(phase)) * k
        const lean = (5 + 7 * Math.cos(phase)) * k
        const half = w * (0.5 + k * 0.5)
        return move(curve([[-half, -4], [-half * 0.9, -h * 0.36], [-half * 0.1 + lean * 0.1, -h * 0.7], [lean, -h, 'c'], [half * 0.55 + lean * 0.7, -h * 0.62], [half, -h * 0.24], [half, -4], [0, 3]]), { x: x * (0.8 + k * 0.2), y: 30 })
      }),
    )
  const whole = blaze(1)
  const sparks = [[-34, 0], [12, 0.5], [36, 0.25]].map(([x, from]) => path(circle(x + 4 * Math.sin((t + from) * 6.3), -12 - ((t + from) % 1) * 28, 2.6 - ((t + from) % 1)), fire[1])).join('')
  return sparks + figure([{ d: whole, c: fire, flat: true, on: path(edge(whole, -4, -3), fire[2]) + path(blaze(0.72), '#FFA43C') + path(blaze(0.42), '#FFE9B8') }, ember(i > 2)])
}

// A ring of warm white light, always turning. Origin in the middle.
function portal(t) {
  const tall = (d) => move(d, { sx: 0.7 })
  /** Strokes that run round: how many, from which to which radius, how long in degrees, how fat. */
  const strokes = (count, from, to, long, fat, lag = 0) =>
    Array.from({ length: count }, (_, n) => {
      const points = [0, 0.25, 0.5, 0.75, 1].map((k) => {
        const a = (((n + t) * 360) / count + lag + long * k) * (Math.PI / 180)
        const r = from + (to - from) * k
        return [Math.cos(a) * r, Math.sin(a) * r]
      })
      return tall(limb(points, [0.6, fat * 0.7, fat, fat * 0.8, 0.6], 12))
    }).join('')
  const breath = 1 + 0.04 * Math.sin(t * Math.PI * 2)
  const ring = tall(circle(0, 0, 60))
  const door = tall(circle(0, 0, 42))
  return (
    path(tall(circle(0, 0, 86 * breath)), '#FFF1B8', 'opacity=".28"') + path(tall(circle(0, 0, 74 * breath)), '#FFF1B8', 'opacity=".45"') +
    figure([
      { d: ring, c: c.gold, shade: 5, rim: 3, on: path(strokes(4, 53, 49, 74, 8), '#FFF6D0') },
      { d: door, c: ['#FFFFFF', '#FFEDB4', '#FFEDB4', c.gold[3]], flat: true, on: path(strokes(3, 37, 9, 190, 11, 30), '#FFFFFF') + path(tall(circle(0, 0, 12)), '#FFFFFF') },
    ]) +
    path(strokes(3, 71, 74, 62, 5, 60), '#FFFFFF') +
    [[-52, -40, 0], [50, -52, 0.5], [54, 40, 0.25], [-48, 56, 0.75]].map(([x, y, from]) => spark(x, y, 8 * Math.sin(((t + from) % 1) * Math.PI), '#FFFFFF')).join('')
  )
}

// The switch: a brass knob on a plate, bright enough to be seen from afar. Its rays are round: points would say that it
// hurts. Origin at the floor.
function knob(i) {
  const beams = [-64, -32, 0, 32, 64].map((r) => move(soft([[-3, -49], [3, -49], [3, -61], [-3, -61]], 3), { r, s: [1, 1.08, 1.16, 1.08][i] })).join('')
  return (
    path(common(circle(0, -14, 46 + i * 2, 42 + i * 2), 'M-90 -90H90V0H-90Z'), '#FFF1B8', 'opacity=".45"') + path(beams, c.gold[1]) +
    figure([
      { d: soft([[-13, -20], [13, -20], [15, -6], [-15, -6]], 2), c: c.gold, shade: 30, rim: 0 },
      { d: curve([[-25, -19, 'c'], [-24, -31], [-12, -40], [4, -41], [19, -35], [25, -26], [25, -19, 'c'], [0, -15]]), c: c.gold, shade: 5, rim: 4, on: path(move(circle(0, 0, 6, 3), { x: -9, y: -32, r: -24 }), '#FFFFFF') },
      { d: soft([[-36, -10, 4], [36, -10, 4], [42, 0, 1], [-42, 0, 1]], 3), c: c.gold, shade: 3.4, rim: 2.6, on: path(circle(-29, -5, 1.8) + circle(29, -5, 1.8), c.gold[3]) },
    ])
  )
}

export const pictures = {
  dieground: { box: [-68, -26, 136, 72], frames: frames([0, 0.25, 0.5, 0.75], slab) },
  diegroundPieces: { box: [-24, -26, 48, 52], frames: crumbled },
  minecart: { box: [-66, -38, 132, 82], frames: frames([0, -15, -30, -45], cart) },
  flame: { box: [-64, -46, 128, 86], frames: frames([0, 0.2, 0.4, 0.6, 0.8], burning) },
  portal: { box: [-66, -92, 132, 184], frames: frames([0, 1 / 6, 2 / 6, 3 / 6, 4 / 6, 5 / 6], portal) },
  button: { box: [-68, -76, 136, 82], frames: frames([0, 1, 2, 3], knob) },
}
