// The chaser: a cloud of soot from a hundred garden fires, with ember eyes and an oven's door on its brow. Seen from the
// front. The drawing is larger than the hit box.
import { coal, crack, plate } from '#kit/danger.js'
import { circle, common, curve, edge, figure, frames, group, move, path, soft, stroke, union } from '#kit/lib.js'
import { beside, besideBox } from '#kit/signs.js'

const soot = ['#8F7A94', ...coal.slice(1)]
const ember = ['#FFF3C4', '#FFA23C', '#F2512F', '#8E1F35']

/** Lumps of smoke [x, y, radius, phase]; t: 0..1 through the loop. */
const lumps = [[-46, 8, 27, 0], [-36, -24, 27, 0.3], [-8, -42, 27, 0.6], [24, -36, 27, 0.1], [46, -8, 28, 0.45], [38, 26, 27, 0.8], [-28, 34, 27, 0.2], [6, 42, 26, 0.7], [0, 0, 46, 0]]
const wisps = [[-62, -34, 11, 0], [-26, -70, 9, 0.4], [40, -66, 12, 0.7], [68, -30, 8, 0.2], [70, 24, 10, 0.55], [-72, 20, 8, 0.85]]

/** open: how far the jaw gapes; wide, high: squash; glare: how wide its eyes are. */
function maw({ t, open, wide = 1, high = 1, glare = 1 }) {
  const at = ([x, y]) => [x * wide, y * high]
  const breath = (from) => Math.sin((t + from) * Math.PI * 2)
  const cloud = union(...lumps.map(([x, y, r, from]) => circle(...at([x, y]), r + 2.4 * breath(from))))
  const loose = wisps.map(([x, y, r, from]) => {
    const k = (t + from) % 1
    return circle(x * (1 + k * 0.12), y - k * 12, r * (1.1 - k * 0.7))
  })
  const halo = union(...lumps.map(([x, y, r, from]) => circle(...at([x * 1.1, y * 1.1]), r + 9 + 3 * breath(from + 0.3))), ...loose.map((d) => d))
  const gape = 4 + open * 21
  const jaw = crack(-38 * wide, 38 * wide, 9 + gape * 0.55, { high: 12 + gape * 0.9, wide: 7.4, tooth: 12.6, snap: open > 0.3, hot: ember[2] })
  const eye = (s) => {
    const d = move(soft([[-15, -9, 2], [13, 3, 2], [9, 12, 5], [-8, 10, 6]], 4), { x: s * 23 * wide, y: -20 * high - open * 3, sx: -s, sy: glare })
    return stroke(d, ember[2], 9, 'opacity=".5"') + path(d, ember[2]) + path(edge(d, -2, -2.4), ember[3]) + path(move(circle(0, 0, 6, 6 * glare), { x: s * 20 * wide, y: -16 * high - open * 3 }), ember[1]) + path(move(circle(0, 0, 2.8, 3.6 * glare), { x: s * 20 * wide, y: -16 * high - open * 3 }), ember[0])
  }
  const [left, right, crest] = [-45 * wide, 45 * wide, -62 * high]
  const brow = curve([[left, -28 * high, 'c'], [left * 0.76, crest * 0.82], [0, crest], [right * 0.76, crest * 0.82], [right, -28 * high, 'c'], [right * 0.5, -32 * high], [0, -24 * high, 'c'], [left * 0.5, -32 * high]])
  const rivets = path([[left * 0.66, -39 * high], [right * 0.66, -39 * high], [0, -52 * high]].map(([x, y]) => circle(x, y, 2.6)).join(''), soot[3])
  const curls = [[-40, -8, 24, -60], [30, -40, 24, 20], [44, 12, 20, 80], [-30, 42, 22, 200], [-14, -46, 18, -20]].map(([x, y, l, r]) => move(curve([[-l / 2, 0, 'c'], [0, -l * 0.4], [l / 2, 0, 'c'], [0, -l * 0.2]]), { x: x * wide, y: y * high, r })).join('')
  const sparks = [[-50, 40, 0], [52, 48, 0.4], [14, 62, 0.7]].map(([x, y, from]) => path(circle(x, y - ((t + from) % 1) * 60, 2.8 - 2 * ((t + from) % 1)), ember[1])).join('')
  return (
    path(halo, '#5A4463', 'opacity=".42"') + loose.map((d) => path(d, soot[1]) + path(edge(d, 2, 2), soot[0])).join('') +
    figure([
      { d: cloud, c: soot, shade: 7, rim: 3.6, on: path(common(cloud, curls), soot[0], 'opacity=".55"') + eye(-1) + eye(1) + jaw },
      plate(brow, 0.2 + t * 0.6, { more: rivets }),
    ]) + sparks
  )
}

const bites = [
  { open: 0.45 }, { open: 0.9, high: 1.05, glare: 1.15 }, { open: 1.25, wide: 0.96, high: 1.1, glare: 1.25 }, { open: 0, wide: 1.1, high: 0.9, glare: 0.5 }, { open: 0.06, wide: 1.05, high: 0.95, glare: 0.7 }, { open: 0.2, glare: 0.9 },
].map((pose, i) => maw({ ...pose, t: i / 6 }))

export const pictures = {
  sootCloud: { box: [-104, -100, 208, 200], frames: frames(bites, (bite) => bite) },
  sootBeside: { box: besideBox, frames: frames(bites, (bite) => beside(group(bite, { s: 0.5 }), [coal[3], ember[1], ember[2]], ['#6C5A8C', '#53446F'])) },
}
