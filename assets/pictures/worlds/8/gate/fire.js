// White fire that never goes out, and violet fire that a switch puts out.
import { coal, crack, ember } from '#kit/danger.js'
import { common, curve, figure, frames, move, path, spark, union } from '#kit/lib.js'

const hot = ['#FFFFFF', '#FF8A3C', '#E2552F', '#5A1A2A']
/** Tongues [x, half its width, height] out of one foot; k: which layer, 1 the outermost. t: where the flicker is. */
const tongues = (list, t, k, foot) =>
  union(...list.map(([x, w, high], i) => {
    const a = (t + i * 0.37) * Math.PI * 2
    const h = high * (0.92 + 0.12 * Math.sin(a)) * k
    const lean = 5 * Math.cos(a) * k
    const half = w * (0.45 + k * 0.55)
    return move(curve([[-half, -2], [-half * 1.04, -h * 0.3], [-half * 0.34, -h * 0.66], [lean, -h, 'c'], [half * 0.36 + lean * 0.4, -h * 0.66], [half * 1.04, -h * 0.3], [half, -2], [0, 4]]), { x: x * (0.84 + k * 0.16), y: foot })
  }))
const white = [[-41, 11, 44], [-27, 13, 62], [-9, 14, 74], [11, 14, 70], [28, 13, 63], [42, 11, 46]]
/** Its foot lies 34 px below the origin, as that of all fires. */
function whiteFire(t, i) {
  const whole = tongues(white, t, 1, 30)
  const sparks = [[-30, 0], [4, 0.5], [34, 0.25]].map(([x, from]) => spark(x + 4 * Math.sin((t + from) * 6.3), -20 - ((t + from) % 1) * 22, 6 - ((t + from) % 1) * 3, hot[1])).join('')
  // heat in the shape of fire: a round one looks like glass over it
  const glow = [1.32, 1.16].map((k) => path(tongues(white, t + 0.2, k, 34), '#FFC58A', 'opacity=".2"')).join('')
  return glow + sparks + figure([{ d: whole, c: hot, flat: true, on: path(tongues(white, t, 0.8, 30), '#FFD9A8') + path(tongues(white, t, 0.74, 30), '#FFFFFF') }, ember(i > 2)])
}

/** Drawn ten times as large as it flies: the same from both sides. */
function violetFire(t, i) {
  const both = (d) => union(d, move(d, { sx: -1 }))
  const wave = (k) => Math.sin((t + k) * Math.PI * 2)
  const violet = '#B776F2'
  const body = (s) => both(curve([[0, -138 * s - wave(0) * 8, 'c'], [12 * s, -84 * s], [44 * s, -54 * s], [56 * s, -112 * s - wave(0.3) * 9, 'c'], [78 * s, -58 * s], [72 * s, -14 * s], [104 * s, -48 * s - wave(0.6) * 9, 'c'], [112 * s, 20 * s], [92 * s, 84 * s], [48 * s, 124 * s], [0, 134 * s, 'c'], [-14 * s, 0, 'c']]))
  const at = (s, y) => common(move(body(s), { y }), move(body(0.93), { y: 3 }))
  return figure([{ d: body(1), c: [violet, violet, violet, '#2C0F4A'], flat: true, on: path(at(0.84, 10), '#8C3FD6') + path(at(0.66, 34), coal[1]) + crack(-60, 60, 50, { high: 44, wide: 15, tooth: 20, snap: i > 1, hot: violet }) }], { out: 9, inner: 7 })
}

export const pictures = {
  flame2: { box: [-76, -74, 152, 112], frames: frames([0, 0.2, 0.4, 0.6, 0.8], whiteFire) },
  flame3: { box: [-126, -162, 252, 310], density: 0.8, frames: frames([0, 0.25, 0.5, 0.75], violetFire) },
}
