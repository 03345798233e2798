// Masonry of the giants: great blocks of yellow stone in shade, a coping with the stitches of their ball.
import { ground } from '#kit/ground.js'
import { curve, edge, figure, path, soft, stroke } from '#kit/lib.js'
import { moss } from './ledges.js'

const T = 64
const wall = { joint: '#50493F', tones: ['#7C6D50', '#74664C', '#837455'], rim: '#95845F', shade: '#665A48', line: '#2A2729' }
const soil = { lit: '#A08C64', dark: '#5A4F45', deep: wall.joint, line: wall.line }
const coping = ['#FFF0BE', '#DDBC7C', '#A78B62', wall.line]

/** Two courses that run on from tile to tile; their joints never meet. */
function courses(carved) {
  let s = ''
  for (const [x, y, w, tone] of [[-14, 0, 38, 0], [24, 0, 26, 1], [50, 0, 38, 0], [-26, 32, 36, 2], [10, 32, 28, 0], [38, 32, 36, 2]]) {
    const d = soft([[x + 1.6, y + 1.6], [x + w - 1.6, y + 1.6], [x + w - 1.6, y + 30.4], [x + 1.6, y + 30.4]], 5)
    s += path(d, wall.tones[tone]) + path(edge(d, -3, -3.4), wall.shade) + path(edge(d, 2, 2), wall.rim)
  }
  return carved ? s + stroke('M17 43L24 50L31 43', wall.shade, 4) : s
}

/** The coping. An end is 'open', or let into a 'wall' that rises there; without one it runs on. */
function upper(kind, left, right) {
  const [from, to] = [left ? 1.8 : -8, right ? T - 1.8 : T + 8]
  const slab = soft([[from, 2, 5], [to, 2, 5], [to, 22, 5], [from, 22, 5]], 5)
  const marks = stroke([12, 32, 52].map((x) => `M${x - 6} 10L${x} 16L${x + 6} 10`).join(''), coping[2], 2.8)
  const drape = (points) => ({ d: curve(points), c: moss, shade: 2, rim: 2.4, out: 1.8 })
  const grown = {
    left: drape([[1, 2, 'c'], [40, 1, 'c'], [36, 11], [33, 17, 'c'], [28, 9], [22, 28, 'c'], [16, 12], [9, 36, 'c'], [2, 18]]),
    2: drape([[26, 1, 'c'], [56, 1, 'c'], [53, 13, 'c'], [47, 8], [41, 24, 'c'], [36, 9], [31, 14, 'c']]),
    right: drape([[T - 30, 1, 'c'], [T - 1, 2, 'c'], [T - 2, 16], [T - 7, 30, 'c'], [T - 13, 12], [T - 19, 18, 'c'], [T - 24, 8]]),
  }
  return (
    path(`M${left ? 5 : -2} 18H${right ? T - 5 : T + 2}V28H${left ? 5 : -2}Z`, wall.joint) + (left === 'open' ? stroke(`M5 14V${T + 2}`, wall.line, 4) : '') + (right === 'open' ? stroke(`M${T - 5} 14V${T + 2}`, wall.line, 4) : '') +
    figure([{ d: slab, c: coping, shade: 5, rim: 4, out: 1.8, on: marks + (left ? '' : stroke('M0 3V21', coping[3], 2)) }, grown[kind]])
  )
}

export const pictures = { TiledCastlePlatform: ground(soil, [courses(false), courses(true)], upper) }
