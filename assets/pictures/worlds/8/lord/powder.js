// Fire and powder: white fire that never goes out, violet fire that a switch puts out, three kegs and their switches.
import { circle, common, curve, figure, frames, move, path, soft, spark, still, stroke, turn, union } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { iron, rivets } from '#kit/steel.js'

const hot = ['#FFFFFF', '#FF5CA0', '#E0397A', '#5C1242']
/** Tongues [x, half its width, height] out of one foot; k: which layer, 1 the outermost. t: where the flicker is. */
const tongues = (list, t, k, foot) =>
  union(...list.map(([x, w, high], i) => {
    const a = (t + i * 0.37) * Math.PI * 2
    const h = high * (0.92 + 0.12 * Math.sin(a)) * k
    const lean = 5 * Math.cos(a) * k
    const half = w * (0.45 + k * 0.55)
    return move(curve([[-half, -2], [-half * 1.04, -h * 0.3], [-half * 0.34, -h * 0.66], [lean, -h, 'c'], [half * 0.36 + lean * 0.4, -h * 0.66], [half * 1.04, -h * 0.3], [half, -2], [0, 4]]), { x: x * (0.84 + k * 0.16), y: foot })
  }))
const white = [[-43, 10, 32], [-28, 12, 50], [-9, 13, 64], [11, 13, 60], [29, 12, 52], [44, 10, 34]]
/** Its foot lies 34 px below the origin, as that of all fires. */
function whiteFire(t) {
  const whole = tongues(white, t, 1, 30)
  const sparks = [[-30, 0], [4, 0.5], [34, 0.25]].map(([x, from]) => spark(x + 4 * Math.sin((t + from) * 6.3), -20 - ((t + from) % 1) * 22, 6 - ((t + from) % 1) * 3, hot[1])).join('')
  return path(curve([[-62, 34, 'c'], [-54, -12], [0, -48], [54, -12], [62, 34, 'c']]), '#FFD6E6', 'opacity=".4"') + sparks + figure([{ d: whole, c: hot, flat: true, on: path(tongues(white, t, 0.8, 30), '#FFC3DA') + path(tongues(white, t, 0.62, 30), '#FFFFFF') + path(tongues(white, t, 0.34, 30), '#CFEAFF') }])
}

/** Drawn ten times as large as it flies: the same from both sides. */
function violetFire(t) {
  const both = (d) => union(d, move(d, { sx: -1 }))
  const wave = (k) => Math.sin((t + k) * Math.PI * 2)
  const body = (s) => both(curve([[0, -138 * s - wave(0) * 8, 'c'], [12 * s, -84 * s], [44 * s, -54 * s], [56 * s, -112 * s - wave(0.3) * 9, 'c'], [78 * s, -58 * s], [72 * s, -14 * s], [104 * s, -48 * s - wave(0.6) * 9, 'c'], [112 * s, 20 * s], [92 * s, 84 * s], [48 * s, 124 * s], [0, 134 * s, 'c'], [-14 * s, 0, 'c']]))
  const at = (s, y) => common(move(body(s), { y }), move(body(0.93), { y: 3 }))
  return figure([{ d: body(1), c: ['#FFB9D8', '#FF5CA0', '#FF5CA0', '#3F1152'], flat: true, on: path(at(0.84, 10), '#8C3FD6') + path(at(0.6, 28), '#B776F2') + path(at(0.36, 46), '#F3DEFF') }], { out: 9, inner: 7 })
}

// Each keg has the colour of its switch, and on its belly the switch's shape.
const tones = [c.gold, ['#DDF3FF', '#58B2E6', '#2E7CB4', '#1B3A63'], ['#EFFFC0', '#93CF4E', '#569A46', '#264A36']]
const caps = [
  curve([[-25, -19, 'c'], [-24, -31], [-12, -40], [4, -41], [19, -35], [25, -26], [25, -19, 'c'], [0, -15]]),
  soft([[-23, -18, 3], [-22, -41, 5], [22, -41, 5], [23, -18, 3]], 4),
  soft([[-27, -18, 4], [0, -48, 5], [27, -18, 4]], 4),
]

function keg(i) {
  const wood = ['#D79B74', '#8E5646', '#683B3B', '#341A26']
  const tone = tones[i]
  const belly = curve([[-40, 62, 'c'], [-52, 22], [-52, -20], [-40, -58, 'c'], [40, -58, 'c'], [52, -20], [52, 22], [40, 62, 'c']])
  const band = (y, h) => ({ d: common(union(belly, belly), `M-70 ${y}H70V${y + h}H-70Z`), c: tone, shade: 4, rim: 3, on: rivets([-34, 34].map((x) => [x, y + h / 2]), 2.6, tone) })
  const fuse = 'M14 -62Q16 -84 34 -82Q46 -80 44 -92'
  return figure([
    { svg: stroke(fuse, '#341A26', 9) + stroke(fuse, '#F3E2C4', 4) + spark(44, -94, 9, '#FFF6DC') }, { d: soft([[4, -68], [24, -68], [24, -56], [4, -56]], 3), c: iron, shade: 2, rim: 2 },
    { d: belly, c: wood, shade: 9, rim: 5, on: stroke('M-26 -58Q-34 0 -26 62M-4 -58V62M20 -58Q27 0 20 62', wood[2], 3) },
    band(-46, 13), band(38, 13),
    { d: circle(0, 2, 27), c: ['#FFFDF2', '#F3E6D2', '#CDB9B4', '#341A26'], shade: 4, rim: 0 },
    turn([{ d: caps[i], c: tone, shade: 3, rim: 2.6 }, { d: soft([[-32, -15], [32, -15], [32, -7], [-32, -7]], 3), c: tone, shade: 2, rim: 2 }], { s: 0.56, y: 16 }),
  ])
}

/** A switch like the brass one, in another colour and shape. Origin at the floor. */
const knob = (n) => (i) => {
  const tone = tones[n]
  const beams = [-64, -32, 0, 32, 64].map((r) => move('M-2.6 -51L0 -66L2.6 -51Z', { r, s: [1, 1.08, 1.16, 1.08][i] })).join('')
  return path(common(circle(0, -14, 46 + i * 2, 42 + i * 2), 'M-90 -90H90V0H-90Z'), tone[0], 'opacity=".5"') + path(beams, tone[1]) + figure([
    { d: soft([[-13, -20], [13, -20], [15, -6], [-15, -6]], 2), c: tone, shade: 30, rim: 0 },
    { d: caps[n], c: tone, shade: 5, rim: 4, on: path(move(circle(0, 0, 5, 2.6), { x: -9, y: -31, r: -30 }), '#FFFFFF') },
    { d: soft([[-36, -10, 4], [36, -10, 4], [42, 0, 1], [-42, 0, 1]], 3), c: tone, shade: 3.4, rim: 2.6, on: path(circle(-29, -5, 1.8) + circle(29, -5, 1.8), tone[3]) },
  ])
}

const barrel = (i) => ({ box: [-60, -108, 120, 176], frames: still(keg(i)) })
const pushed = (n) => ({ box: [-70, -82, 140, 88], frames: frames([0, 1, 2, 3], knob(n)) })
export const pictures = {
  flame2: { box: [-66, -56, 132, 94], frames: frames([0, 0.2, 0.4, 0.6, 0.8], whiteFire) },
  flame3: { box: [-126, -162, 252, 310], density: 0.8, frames: frames([0, 0.25, 0.5, 0.75], violetFire) },
  bombab: barrel(0), bombab2: barrel(1), bombab3: barrel(2), button2: pushed(1), button3: pushed(2),
}
