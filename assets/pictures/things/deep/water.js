// Water to swim in. Its waves run on from side to side.
import { circle, curve, figure, frames, move, path, soft, still, stroke } from '#kit/lib.js'

const W = 128
const H = 200
const rest = 9 // the surface, where nothing moves
/** The opacity of the drawing. Rules leave 63 % of it. With more, a swimming player would look pale. */
const body = 0.4
const tones = { foam: '#FFFFFF', line: '#2596A6', lit: '#FFFFFF', high: '#F6FEFA', mid: '#EDFBF6', deep: '#E6F9F4', glint: '#FBFFFD' }

/** A line of swells, each about to break, drawn out beyond both sides. t: how far they have run, 0..1. */
const surface = (y, high, long, t) => {
  const points = []
  for (let x = -long * 2; x <= W + long * 2; x += long) {
    const at = x + t * long
    points.push([at - long * 0.5, y + high], [at - long * 0.18, y - high * 0.4], [at, y - high], [at + long * 0.16, y + high * 0.3])
  }
  return points
}
const below = (line) => curve([[-300, H + 40, 'c'], ...line, [W + 300, H + 40, 'c']])

/** A stroke of light, pointed at both ends, and the same on the neighbours. */
const glint = (x, y, long, fat) =>
  [-W, 0, W].map((dx) => curve([[x + dx - long, y, 'c'], [x + dx - long * 0.2, y - fat], [x + dx + long, y + fat * 0.4, 'c'], [x + dx, y + fat * 0.9]])).join('')

function pool(t) {
  const top = surface(rest, 3.2, 64, t)
  const wave = (at, way = 1) => Math.sin((t * way + at) * Math.PI * 2)
  const shimmer = [[22, 124, 15, 0], [86, 136, 20, 0.3], [50, 158, 18, 0.6], [112, 176, 14, 0.8], [12, 186, 12, 0.2]]
  return (
    `<svg x="0" y="0" width="${W}" height="${H}" viewBox="0 0 ${W} ${H}">` +
    `<g opacity="${body}">` + path(below(top), tones.lit) +
    path(below(surface(rest + 17, 3.4, 64, (t + 0.4) % 1)), tones.high) +
    path(below(surface(rest + 43, 4.4, 128, (1 - t + 0.2) % 1)), tones.mid) +
    path(below(surface(rest + 78, 5, 128, (t + 0.7) % 1)), tones.deep) +
    shimmer.map(([x, y, long, at]) => path(glint(x + 3 * wave(at), y, long * (0.8 + 0.25 * wave(at)), 2.2 + 0.8 * wave(at)), tones.glint)).join('') +
    '</g>' + stroke(curve(top, { closed: false }), tones.line, 8) + stroke(curve(top, { closed: false }), tones.foam, 4.6) +
    '</svg>'
  )
}

/**
 * What lies behind a pool and gives it its colour. Rocks and weed in flat blue tones.
 * It begins just below the surface.
 */
const gulf = ['#2BCCCB', '#2BBCC2', '#2BABB6', '#2B9BAA']
function depths() {
  const w = 256
  const rocks = (y, list, fill) =>
    path([-w, 0, w].map((dx) => curve([[dx - 6, 400, 'c'], [dx - 6, y, 'c'], ...list.map(([x, up]) => [x + dx, y - up]), [dx + w + 6, y, 'c'], [dx + w + 6, 400, 'c']])).join(''), fill)
  const weed = (x, h, lean) => curve([[x - 4, 262, 'c'], [x - 6, 262 - h * 0.4], [x + lean * 0.4 - 2, 262 - h * 0.72], [x + lean, 262 - h, 'c'], [x + lean * 0.4 + 5, 262 - h * 0.66], [x + 2, 262 - h * 0.36], [x + 5, 262, 'c']])
  return (
    `<svg x="0" y="0" width="${w}" height="256" viewBox="0 0 ${w} 256">${path(`M0 0H${w}V256H0Z`, gulf[1])}` +
    path(`M0 0H${w}V26Q224 34 192 26T128 26T64 26T0 26Z`, gulf[0]) +
    rocks(196, [[24, 6], [52, 40], [78, 46], [104, 14], [140, 4], [176, 26], [206, 32], [234, 8]], gulf[2]) +
    path([[22, 74, 12], [34, 50, 9], [128, 92, -14], [142, 62, -8], [214, 44, 10]].map((at) => weed(...at)).join(''), gulf[3]) +
    rocks(244, [[30, 4], [70, 16], [110, 6], [158, 20], [196, 10], [230, 2]], gulf[3]) + '</svg>'
  )
}

/** Small fish that keep together: pale, round-eyed, harmless. Origin in their middle. */
const tints = [['#FFFFFF', '#EAF4F0', '#B9D2DC', '#5E8CA4'], ['#F2F0FF', '#C3C8EA', '#99A4D0', '#5F6FA0']]
function school(t) {
  const one = ([x, y, s, at], i) => {
    const beat = Math.sin((t + at) * Math.PI * 2)
    const body = curve([[-12, 0, 'c'], [-5, -5.4], [5, -4.4], [11, 0, 'c'], [5, 4.4], [-5, 5]])
    const tail = soft([[9, 0], [17, -6 + beat * 2.4], [15, beat * 2], [17, 6 + beat * 2.4]], 1.4)
    const to = { x: x + 3 * Math.cos((t + at) * Math.PI * 2), y: y + 2.4 * beat, s }
    return [{ d: move(tail, to), c: tints[i % 2], shade: 1, rim: 0 }, { d: move(body, to), c: tints[i % 2], shade: 1.8, rim: 1.6, on: path(move(circle(-6.4, -1, 1.5), to), '#2B4A66') }]
  }
  return figure([[[-34, 2, 1, 0], [-12, -14, 0.8, 0.3], [-6, 10, 0.95, 0.6], [16, -2, 0.85, 0.15], [30, -18, 0.7, 0.5], [34, 13, 0.8, 0.8]].map(one)], { out: 1.5, inner: 1.5 })
}

// a splash at the surface, and bubbles from below
const drop = (x, y, r) => `<path d="${circle(x, y, r, r * 1.12)}" fill="#F2FFFD" stroke="#2F9FB2" stroke-width="1.8"/>`
const splash = [
  [[-9, -8, 5], [0, -13, 5.4], [10, -8, 4.6]], [[-17, -17, 5], [-6, -26, 5.4], [6, -29, 4.6], [17, -16, 5]],
  [[-26, -19, 4], [-10, -36, 4.4], [8, -39, 3.6], [25, -20, 4.2]], [[-33, -9, 2.6], [-13, -29, 2.8], [11, -31, 2.4], [32, -9, 2.6]],
]
const bubbles = [[[-3, 4, 3.4], [5, 9, 2.4]], [[-6, -5, 4], [4, 1, 3], [0, 10, 2.2]], [[-3, -14, 4.4], [7, -8, 3.2], [-6, 2, 2.4]], [[-6, -23, 4], [6, -17, 3]]]
const ring = ([x, y, r]) => `<path d="${circle(x, y, r)}" fill="#FFFFFF" fill-opacity=".55" stroke="#F6FFFF" stroke-width="1.6"/>`

export const pictures = {
  water: { box: [0, 0, W, H], slice: [0, 110, 0, 3], fits: [0, rest - 1, W, H - 3], frames: frames([0, 1, 2, 3, 4, 5, 6, 7].map((i) => i / 8), pool) },
  depths: { box: [0, 0, 256, 256], slice: [0, 40, 0, 128], fits: [8, -4, 248, 248], frames: still(depths()) },
  shoal: { box: [-62, -36, 124, 66], frames: frames([0, 1, 2, 3, 4, 5].map((i) => i / 6), school) },
  splash: { box: [-40, -48, 80, 50], frames: frames(splash, (list) => list.map((at) => drop(...at)).join('')) },
  bubbles: { box: [-14, -30, 28, 46], frames: frames(bubbles, (list) => list.map(ring).join('')) },
}
