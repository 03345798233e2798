// What hurts: slanted eyes, hot colours. Facing left.
import { c } from './kit/palette.js'
import { circle, common, curve, figure, group, minus, move, path, soft, stroke, turn, union } from './kit/lib.js'

export const sheet = 'common'

/** An angry eye: a ball cut off by a brow that falls towards the nose. */
function glare(x, y, r, tilt, line, { look = -1, white = '#FFFBE6' } = {}) {
  const ball = circle(x, y, r, r * 1.12)
  const open = common(ball, move(`M-40 0H40V40H-40Z`, { x, y: y - r * 0.3, r: tilt }))
  const a = (tilt * Math.PI) / 180
  const dx = Math.cos(a) * r * 1.15
  const dy = Math.sin(a) * r * 1.15
  return (
    path(open, white) +
    path(common(circle(x + look * r * 0.3, y + r * 0.24, r * 0.52, r * 0.6), open), '#35142C') +
    stroke(`M${x - dx} ${y - r * 0.3 - dy}L${x + dx} ${y - r * 0.3 + dy}`, line, 3)
  )
}

// ------------------------------------------------------------------------------------------------ SlimeWalk
// Origin 24 px above the floor. w, h: squash; feet: how far each is along, how high.
function slime({ w, h, lean, feet, blink, flop = 0 }) {
  const F = 22
  const at = ([x, y]) => [x * w + (lean * -y) / 46, F - 8 + y * h]
  const tip = ([x, y]) => at([x + flop, y + flop * 0.4])
  const body = curve([
    ...[[-27, 1], [-30, -11], [-26, -25], [-15, -35], [-2, -40]].map(at),
    ...[[8, -46], [18, -47], [24, -41], [20, -35]].map(tip),
    ...[[26, -23], [31, -9], [29, 2], [21, 0], [12, 4], [2, 0.6], [-8, 4], [-18, 0]].map(at),
  ])
  const foot = ([x, up], far) => ({ d: curve([[x - 10, F - up - 2], [x - 8, F - 10 - up], [x + 1, F - 13 - up], [x + 9, F - 9 - up], [x + 9, F - up - 1], [x, F - up]]), c: far ? [c.jelly[2], c.jelly[2], c.jelly[2], c.jelly[3]] : [c.jelly[1], '#E8563A', c.jelly[2], c.jelly[3]], shade: far ? 0 : 2.6, rim: far ? 0 : 2 })
  const [ex, ey] = at([-8, -20])
  // Slanted eyes and a crooked grin: it has something in mind.
  const eye = (x, rx, ry, tilt) => {
    const whole = move(curve([[-rx, -ry * 0.9, 'c'], [0, -ry * 0.42], [rx, ry * 0.1], [rx * 0.5, ry * 0.9], [-rx * 0.4, ry * 0.8], [-rx * 0.95, 0]]), { x, y: ey, r: tilt, sx: tilt > 0 ? 1 : -1 })
    return path(whole, '#FFFBE6') + path(common(whole, circle(x - 2.2, ey + 0.4, 3.1, 4.4)), '#35142C') + stroke(common(whole, whole), c.jelly[3], 2)
  }
  const bubble = (p, r) => path(circle(...at(p), r), '#FFC08A') + path(circle(at(p)[0] + r * 0.3, at(p)[1] + r * 0.35, r * 0.62), '#FF9256')
  const grin = curve([[ex - 12, ey + 9.5, 'c'], [ex - 1, ey + 12.5], [ex + 14, ey + 7, 'c'], [ex + 8, ey + 15], [ex - 1, ey + 17], [ex - 9, ey + 14.4]])
  const face =
    path(curve([at([26, -17]), at([28.4, -8]), at([25, -3]), at([13, -2.4]), at([4, -3]), at([9, -8]), at([19, -10.5])]), '#FFA25E') +
    bubble([20, -21], 3.4) + bubble([14, -31], 2.3) +
    path(move(circle(0, 0, 7.5, 2.9), { x: at([-14, -29])[0], y: at([-14, -29])[1], r: -38 + lean }), '#FFEBD3') +
    (blink ? stroke(`M${ex - 14} ${ey - 1}q5 4 10 1.4M${ex + 4} ${ey + 0.4}q5 2.6 11 -1.4`, c.jelly[3], 2.8) : eye(ex - 8.4, 7, 7.6, 8) + eye(ex + 9, 7.6, 8, -8)) +
    path(grin, '#6E1A2E') + path(soft([[ex + 4, ey + 11.4], [ex + 9.6, ey + 9.2], [ex + 7.4, ey + 14.4]], 0.8), '#FFFBE6') + stroke(grin, c.jelly[3], 1.8)
  return figure([foot(feet[1], true), foot(feet[0]), { d: body, c: c.jelly, shade: 5, rim: 3.4, on: face }])
}
const slimeFrames = {
  '0.0': slime({ w: 1.0, h: 1.0, lean: 0, feet: [[-13, 0], [15, 0]] }),
  '0.1': slime({ w: 1.08, h: 0.9, lean: 3, feet: [[-12, 0], [16, 0]], flop: 2 }),
  '0.2': slime({ w: 1.0, h: 1.02, lean: -4, feet: [[-19, 6], [15, 0]], flop: 2.5 }),
  '0.3': slime({ w: 0.93, h: 1.12, lean: -8, feet: [[-23, 3], [12, 0]], flop: 0.5 }),
  '0.4': slime({ w: 1.03, h: 0.97, lean: -4, feet: [[-19, 0], [8, 5]], flop: -2 }),
  '0.5': slime({ w: 1.1, h: 0.87, lean: 1, feet: [[-16, 0], [11, 1]], flop: -1, blink: true }),
}

// ------------------------------------------------------------------------------------------------ Fly
function moth({ wing, y, blink }) {
  // A fat felt body on wings far too small for it. wing: degrees from straight up.
  const fan = (far) => {
    const fore = curve([[0, 4], [-9, -12], [-10, -28], [0, -38], [11, -32], [13, -16], [6, 0]])
    const hind = curve([[2, 4], [9, -12], [18, -20], [26, -15], [24, -3], [12, 5]])
    return turn([
      { d: hind, c: c.wing, shade: far ? 30 : 3, rim: far ? 0 : 2 },
      { d: fore, c: c.wing, shade: far ? 30 : 4, rim: far ? 0 : 3, on: far ? '' : path(circle(1, -25, 5, 6), c.wing[2]) + path(circle(0.4, -26, 2.3, 2.9), c.wing[0]) },
    ], far ? { x: 9, y: -13, r: wing * 0.8 - 14, s: 0.8 } : { x: 19, y: -10, r: wing + 14, s: 0.94 })
  }
  const body = curve([[-31, 2], [-28, -12], [-15, -21], [2, -21.5], [19, -17], [31, -6], [36, 4], [29, 12], [14, 18], [-6, 20], [-24, 15]])
  const head = circle(-17, 0, 19.5, 30)
  const collar = minus(common(body, soft([[-14, -40], [4, -40], [13, -22], [9, -15], [15, -8], [10, -1], [15, 7], [9, 12], [12, 20], [4, 40], [-14, 40]], 3)), head)
  const feeler = (x, far) => ({ d: curve([[x + 2.4, -15], [x + 1.6, -25], [x - 2, -33], [x - 9, -38], [x - 15, -36], [x - 13, -30], [x - 6, -27], [x - 2.4, -21], [x - 1.8, -15]]), c: c.wing, rim: far ? 0 : 2, shade: far ? 30 : 2 })
  const [ex, ey] = [-18, -2]
  const brow = `M${ex - 12} ${ey - 7.4}Q${ex - 6} ${ey - 7} ${ex - 2} ${ey - 2.6}Q${ex + 4} ${ey - 8.4} ${ex + 15} ${ey - 9}`
  const ball = (x, r, p) => {
    const open = minus(circle(x, ey + 0.6, r, r * 1.16), `${brow}V${ey - 30}H${ex - 20}Z`)
    return path(open, '#FFFBE6') + path(common(circle(x - p, ey + 1.6, r * 0.52, r * 0.64), open), '#35142C')
  }
  const face =
    (blink ? stroke(`M${ex - 9} ${ey + 1.6}q3 2.4 6 0M${ex + 2} ${ey + 1.6}q4 2.8 10 0`, c.moth[3], 2.4) : ball(ex - 6.4, 5, 1) + ball(ex + 6.8, 7, 1.6)) +
    stroke(brow, c.moth[3], 3.8) + stroke(`M${ex - 6} ${ey + 12.4}q5.4 -4 11 -0.4`, c.moth[3], 2.4)
  const wool = path(collar, c.cream[1]) + path(minus(collar, move(collar, { x: -2, y: -7 })), c.cream[2]) + stroke(collar, c.moth[3], 2.2)
  return group(
    figure([feeler(-19, true), fan(true), { d: body, c: c.moth, shade: 5, rim: 3.4, on: wool + stroke('M23 -8q3 5 1.6 10M17 10q3 -1 5 -3.4', c.moth[2], 3) + face }, feeler(-9), fan(false)]),
    { y },
  )
}
const mothFrames = {
  '0.0': moth({ wing: -6, y: 2 }), '0.1': moth({ wing: 44, y: 0 }), '0.2': moth({ wing: 92, y: -3 }), '0.3': moth({ wing: 36, y: -1, blink: true }),
}

// ------------------------------------------------------------------------------------------------ piranha
// Origin: the mouth, 25 px above the foot.
function leafSide(sign, lift) {
  const d = soft([[0, 25], [2, 14], [11, 15], [15, 7 - lift * 0.3, 1], [20, 13], [28, 3 - lift * 0.6, 1], [30, 11 - lift * 0.3], [41, 4 - lift, 1], [38, 14 - lift * 0.4], [45, 18 - lift * 0.5, 1], [34, 20], [35, 26, 1], [22, 23.4], [14, 26]], 3)
  return { d: move(d, { sx: sign }), c: c.thorn, shade: 3.4, rim: 2.4, on: stroke(`M${6 * sign} 21Q${22 * sign} 18 ${33 * sign} ${11 - lift * 0.6}`, c.thorn[2], 2.2) }
}
/** The pink brush, which is also the upper jaw. from, to: degrees from straight up. */
function brush(at, from, to, out, into, foot, count = 6) {
  const p = (deg, r) => [at[0] + Math.sin((deg * Math.PI) / 180) * r, at[1] - Math.cos((deg * Math.PI) / 180) * r]
  const pts = []
  for (let i = 0; i <= count; i++) {
    const deg = from + ((to - from) * i) / count
    pts.push([...p(deg, out * (1 - 0.1 * Math.abs(i / count - 0.5))), 1.6])
    if (i < count) pts.push([...p(deg + (to - from) / count / 2, into), 2.4])
  }
  return soft([...pts, ...foot], 2)
}
const tooth = (x, y, w, h, r = 0) => path(move(soft([[-w / 2, 0], [w / 2, 0], [0, h]], 0.9), { x, y, r }), '#FFFBE6')
const cupTones = ['#BFDD95', '#73AE6C', '#477F63', c.thorn[3]]
const scales = (x = 0, y = 0) => stroke(`M${x - 14} ${y + 13}q4 5 8 0q4 5.4 8 0q4 5 8 0M${x - 9} ${y + 18.5}q4 4 7 0q4 4 8 0`, cupTones[2], 2.2)
function thistle({ pose, sway = 0, lift = 0 }) {
  const leaves = [leafSide(-1, lift), leafSide(1, lift * 0.6)]
  if (pose === 'spit') {
    // Facing left, thrown wide open: green cup below, pink brush above.
    const top = brush([6, 0], -38, 98, 39, 27, [[19, 9, 5], [8, 7], [-6, -1], [-22, -10, 3], [-23, -19, 5]], 6)
    const cup = curve([[-25, 11, 'c'], [-24, 18], [-13, 25], [4, 26], [17, 21], [22, 11], [19, 4], [10, 8], [-6, 13]])
    const gape = curve([[-20, -12, 'c'], [-24, 2], [-23, 13, 'c'], [0, 18], [18, 8, 'c'], [0, -8]])
    return figure([
      leaves,
      { d: gape, c: ['#A8246A', '#7A1A4E', '#5C1240', c.pink[3]], flat: true, on: path(curve([[-16, 11], [-4, 7], [8, 8], [12, 12], [0, 18], [-14, 16]]), '#D94A86') },
      { d: cup, c: cupTones, shade: 4, rim: 2.6, on: scales(1, 4) },
      { svg: tooth(-20, 12.4, 6.4, -9, -6) + tooth(-12.4, 13.6, 6, -8, -10) + tooth(-5, 12, 5.4, -7, -16) },
      { d: top, c: c.pink, shade: 5, rim: 3, on: glare(-3, -12, 6.6, 24, c.pink[3], { look: -0.8 }) },
      { svg: tooth(-18.4, -8.4, 6.4, 10, 16) + tooth(-11, -4.4, 6, 9, 20) + tooth(-3.6, -0.6, 5.4, 7.6, 22) },
    ])
  }
  const wind = pose === 'wind'
  const k = wind ? 6 : 0
  const top = brush([sway * 0.2, 4], -62 + sway - k, 62 + sway + k, wind ? 36 : 41, wind ? 26 : 29, [[22, -2, 5], [19, 5 - k * 0.3, 2], [9, 8.6 - k * 0.4], [-9, 8.6 - k * 0.4], [-19, 5 - k * 0.3, 2], [-22, -2, 5]])
  const cup = wind
    ? curve([[-23, 1, 'c'], [-28, 10], [-20, 21], [0, 25], [20, 21], [28, 10], [23, 1, 'c'], [10, 5], [-10, 5]])
    : curve([[-21, 3, 'c'], [-23, 12], [-14, 22], [0, 25], [14, 22], [23, 12], [21, 3, 'c'], [11, 12], [0, 14.4], [-11, 12]])
  const gape = curve([[-20, 3, 'c'], [0, 4], [20, 3, 'c'], [13, 15], [0, 18], [-13, 15]])
  const eyes = wind
    ? stroke('M-15 -8L-6 -4.6L-14 -2.4M15 -8L6 -4.6L14 -2.4', c.pink[3], 3)
    : glare(-9.4 + sway * 0.2, -8, 6.4, 22, c.pink[3], { look: -0.4 }) + glare(9.4 + sway * 0.2, -8, 6.4, -22, c.pink[3], { look: -0.4 })
  return figure([
    leaves,
    !wind && { d: gape, c: ['#A8246A', '#6E1747', '#5C1240', c.pink[3]], flat: true },
    !wind && { svg: [-11, -3.8, 3.8, 11].map((x) => tooth(x, 13.6 - Math.abs(x) * 0.2, 6, -5.4)).join('') },
    { d: cup, c: cupTones, shade: 4, rim: 2.6, on: scales(0, wind ? 0 : 3) },
    { d: top, c: c.pink, shade: 5, rim: 3, on: eyes },
    !wind && { svg: [-14.5, -7.3, 0, 7.3, 14.5].map((x) => tooth(x, 8.2 - Math.abs(x) * 0.14, 6.4, 7)).join('') },
  ])
}
const flip = (svg) => group(svg, { sx: -1, sy: 1 })
const thistleFrames = {
  // 0 spits left, 1 spits right, then rest; the last one draws breath.
  '0.0': thistle({ pose: 'spit' }), '0.1': flip(thistle({ pose: 'spit' })),
  '0.2': thistle({ pose: 'rest' }), '0.3': thistle({ pose: 'rest', sway: 5, lift: 2 }), '0.4': thistle({ pose: 'rest', sway: -5, lift: -1 }), '0.5': thistle({ pose: 'wind', lift: 5 }),
}

export const pictures = {
  SlimeWalk: { box: [-42, -46, 84, 74], frames: slimeFrames },
  Fly: { box: [-46, -60, 112, 88], frames: mothFrames },
  piranha: { box: [-50, -46, 100, 78], frames: thistleFrames },
}
