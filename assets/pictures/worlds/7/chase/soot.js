// The chase over the roofs: the cloud of soot that eats everything it reaches, the bombs that hurt it, and a balloon. The
// cloud and the bombs are black in the dark, so each has a fire of its own.
import { badge } from '#kit/badge.js'
import { coal, crack, plate } from '#kit/danger.js'
import { circle, common, curve, dice, edge, figure, frames, group, limb, minus, move, path, soft, still, stroke, union } from '#kit/lib.js'
import { halo, n } from '#kit/night.js'
import { c } from '#kit/palette.js'

const soot = ['#E0607E', ...coal.slice(1)]
const ember = ['#FFF3C0', '#FFC04A', '#FF7A2E', '#C92B3A']

/** The cloud, seen from the front. open: 0 shut .. 1; t: how far its smoke has drifted; look: px that its eyes turn aside. */
function maw({ open, squash = 1, t, look = 0, sparks = 0 }) {
  const wide = 2 - squash
  const lump = (a, reach, r) => {
    const phase = Math.sin((t + a / 90) * Math.PI * 2)
    const x = Math.cos((a * Math.PI) / 180) * reach * wide
    const y = Math.sin((a * Math.PI) / 180) * reach * squash
    return circle(x, y - 4, r + phase * 2.4)
  }
  const gape = 10 + open * 82
  const cloud = union(circle(0, 0, 66 * wide, 64 * squash + open * 6), ...[[-150, 54, 30], [-112, 60, 27], [-70, 58, 30], [-30, 56, 29], [8, 58, 27], [46, 58, 27], [88, 56 + open * 8, 26], [134, 58, 27], [172, 58, 28]].map((l) => lump(...l)))
  /** Smoke that streams upwards and curls over, pointed. */
  const wisp = (x, h, lean, w) => {
    const l = h * (0.92 + 0.12 * Math.sin((t + x / 50) * Math.PI * 2))
    const sway = 5 * Math.cos((t + x / 70) * Math.PI * 2)
    return { d: limb([[x, -40], [x - lean * 0.4, -40 - l * 0.45], [x + lean * 0.2 + sway, -40 - l * 0.86], [x + lean + sway, -40 - l]], [w, w * 0.9, w * 0.45, 1], 9), c: soot, shade: 5, rim: 3 }
  }
  const lip = 19 - open * 35
  const chin = lip + gape
  const mouth = curve([[-60 * wide, lip - 2, 'c'], [-30, lip + 3], [0, lip + 1], [30, lip + 3], [60 * wide, lip - 4, 'c'], [54 * wide, lip + gape * 0.6], [30, chin + 2], [0, chin + 5], [-30, chin + 2], [-54 * wide, lip + gape * 0.6]])
  const jaw = crack(-54 * wide, 54 * wide, lip + gape * 0.5, { high: 16 + open * 44, wide: 10, tooth: 18, snap: open > 0.2, hot: ember[2] })
  const eye = (s) => {
    const [x, y] = [s * 28 * wide, lip - 27 - open * 4]
    const ball = move(curve([[17, -11, 'c'], [4, -7], [-14, 6, 'c'], [-7, 12], [5, 12], [15, 4]]), { x, y, sx: s })
    return path(ball, ember[0]) + path(edge(ball, -3, -3), ember[1]) + path(common(ball, circle(x + look - s * 4, y + 3, 4, 6)), '#5A0F28') + stroke(`M${x - s * 17} ${y + 4}L${x + s * 21} ${y - 14}`, soot[3], 6.4)
  }
  const [side, top] = [50 * wide, lip - 68]
  const brow = curve([[-side, lip - 38, 'c'], [-side * 0.8, top + 8], [0, top], [side * 0.8, top + 8], [side, lip - 38, 'c'], [side * 0.5, lip - 36], [0, lip - 24, 'c'], [-side * 0.5, lip - 36]])
  const rivets = path([[-side * 0.66, lip - 46], [side * 0.66, lip - 46], [0, lip - 54]].map(([x, y]) => circle(x, y, 3)).join(''), soot[3])
  const lit = path(common(cloud, circle(0, lip + gape * 0.5, 72 * wide, gape * 0.5 + 16)), '#5C2650')
  const bulge = [[-40, -30, 17], [38, -38, 15], [56, 18, 12], [-60, 22, 12]].map(([x, y, r]) => path(common(cloud, edge(circle(x * wide, y * squash, r), 3, 3.4)), '#7E4270')).join('')
  const flying = sparks ? [[-70, 30], [-54, 62], [66, 44], [48, 70], [-80, 4], [80, 10]].map(([x, y], i) => path(circle(x * (1 + sparks * 0.16), y + sparks * 8 * (i % 3), 3.6 - sparks * 0.8), i % 2 ? ember[1] : ember[2])).join('') : ''
  return (
    halo(0, 4, 111, '#FF4630', 0.2, 4) +
    figure([
      wisp(-50, 50, 14, 26), wisp(46, 54, 20, 26), wisp(-16, 66, 22, 34), wisp(16, 58, 24, 28),
      { d: cloud, c: soot, shade: 9, rim: 4.4, on: bulge + lit },
      { d: mouth, c: [soot[3], soot[3], soot[3], soot[3]], flat: true },
      { svg: jaw + eye(-1) + eye(1) },
      plate(brow, 0.2 + t * 0.6, { more: rivets }),
    ], { out: 3, inner: 2.4 }) + flying
  )
}

// It snaps on the first frame, rests, draws breath, and opens.
const bites = frames(
  [
    { open: 0, squash: 0.9, sparks: 1 }, { open: 0.05, squash: 0.95, sparks: 2 }, { open: 0, squash: 1 }, { open: 0, squash: 1.04, look: 0 },
    { open: 0.3, squash: 1.02 }, { open: 0.7, squash: 1.04 }, { open: 1, squash: 1.06 }, { open: 0.94, squash: 1.07 },
  ],
  (pose, i) => maw({ ...pose, t: i / 8 }),
)

/** Links of a chain are seen from the front and from the side by turns. */
const link = (at, i) => ({ d: i % 2 ? circle(0, at, 3, 8) : minus(circle(0, at, 6.4, 8.6), circle(0, at, 2.6, 4.6)), c: n.steel, shade: 1.4, rim: 1.6, out: 2 })

// A bomb, black, but lit by its own fuse. On the floor its origin is 50 px above it; the other one hangs from a chain.
const iron = ['#FFB27C', ...coal.slice(1)]
function bomb(i, hangs) {
  const burn = [0, 1, 2, 3][i]
  const [x, y] = [0, 17]
  const ball = circle(x, y, 31)
  const neck = { d: soft([[-9, -18], [9, -18], [10, -8], [-10, -8]], 2), c: iron, shade: 3, rim: 2 }
  const fuse = { d: limb([[0, -17], [4, -26], [14, -29]], [4.4, 4, 3.6], 6), c: c.cream, shade: 1, rim: 0 }
  const [fx, fy] = [17, -31]
  const flame = (r, colour) => path(move(curve([[-r * 0.6, r * 0.3], [-r * 0.3, -r * 0.5], [r * 0.1 + burn, -r * 1.3 - (burn % 2) * 3, 'c'], [r * 0.6, -r * 0.3], [r * 0.5, r * 0.5], [0, r * 0.7]]), { x: fx, y: fy }), colour)
  const links = hangs ? [-112, -98, -84, -70, -56, -42, -28].map(link) : []
  const sparks = [[12, -14], [-9, -9], [9, 9], [15, 2]].map(([dx, dy], k) => path(circle(fx + dx * (0.7 + ((burn + k) % 4) * 0.16), fy + dy * (0.7 + ((burn + k) % 4) * 0.16), 1.9), '#FFD27A')).join('')
  return (
    halo(fx, fy, 46, '#FF9A3C', 0.16) +
    figure([
      links, neck,
      { d: ball, c: iron, shade: 8, rim: 0, on: path(edge(ball, -4, 5), iron[0]) + path(move(circle(0, 0, 7, 4), { x: -13, y: -1, r: -40 }), coal[0]) + group(crack(-27, 27, 0, { high: 13, wide: 6.4, tooth: 9, snap: i > 1 }), { x, y: y + 5, r: -14 }) },
      fuse,
    ]) + flame(12, '#FF7A2E') + flame(8, '#FFC04A') + flame(4.4, '#FFFBE6') + sparks
  )
}

// A balloon as high as a door, made like a ball and full of blue paint.
function giant() {
  const blue = ['#D2F0FF', '#4FA2E8', '#2F6CC0', '#0F2460']
  let seam = ''
  for (const s of [-1, 1]) {
    seam += `M${s * 54} -68Q${s * 10} 0 ${s * 54} 68`
    for (const [x, y, a] of [[46, -50, 0.5], [37, -25, 0.25], [32, 0, 0], [37, 25, -0.25], [46, 50, -0.5]]) seam += `M${s * (x - 12)} ${y - 5 - a * 20}L${s * x} ${y}L${s * (x + 12)} ${y - 9 - a * 6}`
  }
  const d = circle(0, 0, 92)
  const string = stroke('M0 100Q-16 130 2 160T0 192', '#C9DCF4', 3.4) + path(soft([[-13, 182], [13, 182], [17, 194], [-17, 194]], 3), n.tin[2])
  const knot = { d: soft([[-4, 88], [4, 88], [13, 106], [-13, 106]], 3), c: blue, shade: 4, rim: 2 }
  return halo(0, 0, 118, '#8FD0FF', 0.16) + string + figure([knot, { d, c: blue, shade: 15, rim: 7, on: group(stroke(seam, '#EAF8FF', 6), { r: 18 }) + path(move(circle(0, 0, 20, 10), { x: -44, y: -52, r: -42 }), '#FFFFFF') }], { out: 3 })
}

/** The paint of the balloon. t: 0 it bursts .. 1 it has run down. */
const r = dice(35)
const drops = Array.from({ length: 26 }, (_, i) => ({ a: (i / 26) * Math.PI * 2 + r(-0.1, 0.1), v: r(0.5, 1), s: r(7, 17) }))
function paint(t) {
  if (t >= 1) return path('M0 0h1v1H0Z', '#FFFFFF', 'opacity=".01"')
  const reach = 84 + 190 * (1 - (1 - t) ** 2)
  const thrown = drops.map(({ a, v, s }) => {
    const [x, y] = [Math.cos(a) * reach * v, Math.sin(a) * reach * v * 0.8 + 190 * t * t]
    const size = s * (1 - t * 0.7)
    return limb([[x * 0.8, y * 0.8 - 8 * t], [x, y]], [size * 0.5, size * 1.7], 4)
  })
  const cloud = t < 0.4 ? [curve(Array.from({ length: 18 }, (_, i) => { const [a, far] = [(i / 18) * Math.PI * 2, (i % 2 ? 128 : 78) * (1 - t)]; return [Math.cos(a) * far, Math.sin(a) * far] }))] : []
  return figure([...thrown, ...cloud].map((d) => ({ d, c: ['#BFE4FF', '#3F7CEC', '#1F3EE0', '#0F2460'], shade: 5, rim: 3 })), { out: 2.4 })
}

export const pictures = {
  bomb: { box: [-52, -120, 124, 172], frames: frames([0, 1, 2, 3], (i) => bomb(i)) },
  'bomb hanging': { box: [-52, -120, 124, 172], frames: frames([0, 1, 2, 3], (i) => bomb(i, true)) },
  // it goes on above a bomb's own links
  chain: { box: [-9, -7, 18, 56], slice: [0, 14, 0, 14], frames: still(figure([-14, 0, 14, 28, 42, 56].map((at, i) => link(at, i + 1)))) },
  giantball: { box: [-122, -122, 244, 320], density: 1, frames: { '0.0': giant() } },
  paint: { box: [-260, -230, 520, 500], density: 1, frames: frames([0, 0.12, 0.26, 0.42, 0.6, 0.8, 1], paint) },
  NewObject8Face: badge('soot', maw({ open: 0.3, t: 0.4 }), 0, 4, 88),
  NewObject8: { box: [-112, -118, 224, 226], frames: bites },
}
