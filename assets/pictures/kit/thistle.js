// The thistles' common parts: toothed leaves, green cup, a brush of petals that is also the upper jaw.
// Origin: the mouth, 25 px above the foot.
import { circle, common, curve, figure, group, move, path, soft, stroke } from './lib.js'
import { c } from './palette.js'

/** An angry eye: a ball cut off by a brow that falls towards the nose. */
export function glare(x, y, r, tilt, line, { look = -1, white = '#FFFBE6' } = {}) {
  const ball = circle(x, y, r, r * 1.12)
  const open = common(ball, move('M-40 0H40V40H-40Z', { x, y: y - r * 0.3, r: tilt }))
  const a = (tilt * Math.PI) / 180
  const dx = Math.cos(a) * r * 1.15
  const dy = Math.sin(a) * r * 1.15
  return (
    path(open, white) +
    path(common(circle(x + look * r * 0.3, y + r * 0.24, r * 0.52, r * 0.6), open), '#35142C') +
    stroke(`M${x - dx} ${y - r * 0.3 - dy}L${x + dx} ${y - r * 0.3 + dy}`, line, 3)
  )
}

export const tooth = (x, y, w, h, r = 0) => path(move(soft([[-w / 2, 0], [w / 2, 0], [0, h]], 0.9), { x, y, r }), '#FFFBE6')

export function leafSide(sign, lift) {
  const d = soft([[0, 25], [2, 14], [11, 15], [15, 7 - lift * 0.3, 1], [20, 13], [28, 3 - lift * 0.6, 1], [30, 11 - lift * 0.3], [41, 4 - lift, 1], [38, 14 - lift * 0.4], [45, 18 - lift * 0.5, 1], [34, 20], [35, 26, 1], [22, 23.4], [14, 26]], 3)
  return { d: move(d, { sx: sign }), c: c.thorn, shade: 3.4, rim: 2.4, on: stroke(`M${6 * sign} 21Q${22 * sign} 18 ${33 * sign} ${11 - lift * 0.6}`, c.thorn[2], 2.2) }
}

/** The brush, which is also the upper jaw. from, to: degrees from straight up. */
export function brush(at, from, to, out, into, foot, count = 6) {
  const p = (deg, r) => [at[0] + Math.sin((deg * Math.PI) / 180) * r, at[1] - Math.cos((deg * Math.PI) / 180) * r]
  const pts = []
  for (let i = 0; i <= count; i++) {
    const deg = from + ((to - from) * i) / count
    pts.push([...p(deg, out * (1 - 0.1 * Math.abs(i / count - 0.5))), 1.6])
    if (i < count) pts.push([...p(deg + (to - from) / count / 2, into), 2.4])
  }
  return soft([...pts, ...foot], 2)
}

export const cupTones = ['#BFDD95', '#73AE6C', '#477F63', c.thorn[3]]
export const scales = (x = 0, y = 0) => stroke(`M${x - 14} ${y + 13}q4 5 8 0q4 5.4 8 0q4 5 8 0M${x - 9} ${y + 18.5}q4 4 7 0q4 4 8 0`, cupTones[2], 2.2)

const pink = { tones: c.pink, throat: ['#D94A86', '#7A1A4E'], petals: 6, long: 0 }

/** A thistle: at rest it faces us, to spit it faces left. bloom: what differs from one thistle to another. */
export function thistle({ pose, sway = 0, lift = 0, bloom = pink, behind = [] }) {
  const { tones, throat, petals, long, on = () => '' } = bloom
  const leaves = [behind, leafSide(-1, lift), leafSide(1, lift * 0.6)]
  if (pose === 'spit') {
    // Thrown wide open: green cup below, petals above.
    const top = brush([6, 0], -38, 98, 39 + long, 27, [[19, 9, 5], [8, 7], [-6, -1], [-22, -10, 3], [-23, -19, 5]], petals)
    const cup = curve([[-25, 11, 'c'], [-24, 18], [-13, 25], [4, 26], [17, 21], [22, 11], [19, 4], [10, 8], [-6, 13]])
    const gape = curve([[-20, -12, 'c'], [-24, 2], [-23, 13, 'c'], [0, 18], [18, 8, 'c'], [0, -8]])
    return figure([
      leaves,
      { d: gape, c: [throat[0], throat[1], throat[1], tones[3]], flat: true, on: path(curve([[-16, 11], [-4, 7], [8, 8], [12, 12], [0, 18], [-14, 16]]), throat[0]) },
      { d: cup, c: cupTones, shade: 4, rim: 2.6, on: scales(1, 4) },
      { svg: tooth(-20, 12.4, 6.4, -9, -6) + tooth(-12.4, 13.6, 6, -8, -10) + tooth(-5, 12, 5.4, -7, -16) },
      { d: top, c: tones, shade: 5, rim: 3, on: on(top, 30) + glare(-3, -12, 6.6, 24, tones[3], { look: -0.8 }) },
      { svg: tooth(-18.4, -8.4, 6.4, 10, 16) + tooth(-11, -4.4, 6, 9, 20) + tooth(-3.6, -0.6, 5.4, 7.6, 22) },
    ])
  }
  const wind = pose === 'wind'
  const k = wind ? 6 : 0
  const top = brush([sway * 0.2, 4], -62 + sway - k, 62 + sway + k, (wind ? 36 : 41) + long, wind ? 26 : 29, [[22, -2, 5], [19, 5 - k * 0.3, 2], [9, 8.6 - k * 0.4], [-9, 8.6 - k * 0.4], [-19, 5 - k * 0.3, 2], [-22, -2, 5]], petals)
  const cup = wind
    ? curve([[-23, 1, 'c'], [-28, 10], [-20, 21], [0, 25], [20, 21], [28, 10], [23, 1, 'c'], [10, 5], [-10, 5]])
    : curve([[-21, 3, 'c'], [-23, 12], [-14, 22], [0, 25], [14, 22], [23, 12], [21, 3, 'c'], [11, 12], [0, 14.4], [-11, 12]])
  const gape = curve([[-20, 3, 'c'], [0, 4], [20, 3, 'c'], [13, 15], [0, 18], [-13, 15]])
  const eyes = wind
    ? stroke('M-15 -8L-6 -4.6L-14 -2.4M15 -8L6 -4.6L14 -2.4', tones[3], 3)
    : glare(-9.4 + sway * 0.2, -8, 6.4, 22, tones[3], { look: -0.4 }) + glare(9.4 + sway * 0.2, -8, 6.4, -22, tones[3], { look: -0.4 })
  return figure([
    leaves,
    !wind && { d: gape, c: [throat[0], throat[1], throat[1], tones[3]], flat: true },
    !wind && { svg: [-11, -3.8, 3.8, 11].map((x) => tooth(x, 13.6 - Math.abs(x) * 0.2, 6, -5.4)).join('') },
    { d: cup, c: cupTones, shade: 4, rim: 2.6, on: scales(0, wind ? 0 : 3) },
    { d: top, c: tones, shade: 5, rim: 3, on: on(top, sway) + eyes },
    !wind && { svg: [-14.5, -7.3, 0, 7.3, 14.5].map((x) => tooth(x, 8.2 - Math.abs(x) * 0.14, 6.4, 7)).join('') },
  ])
}

/** A thistle's frames: in 0 it spits left, in 1 right, then it rests; in the last one it draws breath. */
export const spitting = (draw) => ({
  '0.0': draw({ pose: 'spit' }), '0.1': group(draw({ pose: 'spit' }), { sx: -1, sy: 1 }),
  '0.2': draw({ pose: 'rest' }), '0.3': draw({ pose: 'rest', sway: 5, lift: 2 }), '0.4': draw({ pose: 'rest', sway: -5, lift: -1 }), '0.5': draw({ pose: 'wind', lift: 5 }),
})
