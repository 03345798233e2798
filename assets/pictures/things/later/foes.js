// Enemies that come later: the jelly that has set hard and the fish on legs. Facing left.
import { plate, spike, vine } from '#kit/danger.js'
import { circle, common, curve, edge, figure, frames, limb, move, path, soft, stroke, turn } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { glare, tooth } from '#kit/thistle.js'

// The jelly set hard, in the shape of its mould, under a wreath of thorns. It can't bend, so it rocks.
// Origin 24 px above the floor. tilt: of the whole lump; slip: of its wreath.
const aspic = ['#FFB3B0', '#D93657', '#A02257', '#4E1038']
const F = 22

function mould({ tilt, up = 0, slip = 0, feet, blink, light }) {
  const foot = (x, high, far) => ({ d: curve([[x - 11, F - high - 2], [x - 9, F - 10 - high], [x, F - 13 - high], [x + 9, F - 10 - high], [x + 10, F - high - 1], [x, F - high]]), c: far ? [aspic[2], aspic[2], aspic[2], aspic[3]] : aspic, shade: far ? 0 : 2.6, rim: far ? 0 : 2 })
  const high = light === undefined ? 0 : 4
  const body = soft([[-21, -30 - high, 7], [21, -30 - high, 7], [24, -13, 4], [31, 8, 7], [27, 15, 5], [-27, 15, 5], [-31, 8, 7], [-24, -13, 4]], 5)
  const flute = (a, b) => common(body, soft([[a * 0.68, -34], [b * 0.68, -34], [b * 0.76, -13], [b, 18], [a, 18], [a * 0.76, -13]], 1))
  const shine = path(flute(-21, -9), '#EF5D6A') + path(flute(9, 17), '#EF5D6A') + path(flute(24, 40), aspic[2]) + path(common(body, soft([[-17, -27], [-12, -27], [-15, -16], [-20, -14]], 1)), '#FFE3DC')
  const eyes = blink
    ? stroke('M-21 -7l10 2.6M2 -4.4l10 -2.6', aspic[3], 3)
    : glare(-15, -6, 6.4, 20, aspic[3], { look: -0.7 }) + glare(5, -6, 7, -18, aspic[3], { look: -1 })
  const mouth = soft([[-22, 4.4, 2], [12, 3, 2], [10, 11, 2.4], [-20, 11.6, 2.4]], 2)
  const teeth = path(mouth, '#FFFBE6') + stroke('M-21 7.8H11M-13 4v7.4M-4.4 4v7.4M4 4v7', aspic[3], 1.8) + stroke(mouth, aspic[3], 2.2)
  const ring = { d: limb([[-25, -27], [-12, -22], [2, -21], [16, -23], [25, -28]], [7, 9, 9.6, 9, 7]), c: vine, shade: 2.6, rim: 2 }
  const back = { d: limb([[-24, -28], [0, -34], [24, -29]], [6, 6, 6]), c: vine, flat: true }
  const wreath = turn([spike(-14, -33, -12, 0.8), spike(1, -35, 2, 0.86), spike(16, -33, 14, 0.8), back], { y: -slip * 0.4 - high })
  const front = turn([spike(-24, -28, -38), spike(-8, -25, -12, 1.12), spike(9, -25, 10, 1.12), spike(25, -29, 36), ring], { y: -slip - high })
  // still in its tin: only its face looks out
  const slot = common(body, soft([[-40, -13], [15, -13, 5], [17, 4, 5], [-40, 4]], 1))
  const tin = () => [plate(body, light, { more: stroke('M-17 6V12M13 -30L16 -13L19 12', '#64839C', 2.4) }), { d: slot, c: [aspic[2], '#8A1C50', aspic[2], aspic[3]], flat: true, on: eyes }]
  const lump = light === undefined ? { d: body, c: aspic, shade: 4, rim: 3.2, on: shine + eyes + teeth } : tin()
  const whole = turn([wreath, lump, front], { y: -up })
  return figure([foot(feet[1][0], feet[1][1], true), foot(feet[0][0], feet[0][1]), turn(whole, { r: tilt })])
}

// The mudfish: a round back to land on, legs that never rest. Origin 30 px above the floor.
const mud = ['#FFC39A', '#E0603F', '#A83A43', '#4C1A2C']
const web = curve([[5, -4], [6, 3], [0, 6], [-8, 6], [-24, 7, 'c'], [-27, 1], [-20, 0], [-21, -4], [-13, -3], [-6, -6], [0, -8]])

/** A drumstick from a to b. */
function drum(a, b, wide) {
  const l = Math.hypot(b[0] - a[0], b[1] - a[1])
  const r = (Math.atan2(b[1] - a[1], b[0] - a[0]) * 180) / Math.PI
  return move(curve([[-wide * 0.8, 0], [-wide * 0.3, -wide], [l * 0.45, -wide * 0.95], [l, -wide * 0.55], [l + wide * 0.5, 0], [l, wide * 0.5], [l * 0.45, wide * 0.9], [-wide * 0.3, wide]]), { x: a[0], y: a[1], r })
}

/** knee, ankle: of the near leg; toes: its foot's angle, 0 flat on the floor. */
function fish({ at, squash = 1, knee, ankle, toes = 0, far = [11, -1], tail = 0, blink, light }) {
  const body = curve([[-31, 4], [-29, -10], [-19, -20], [-4, -23], [12, -19], [25, -9], [32, -3], [31, 4], [20, 12], [6, 18], [-13, 18], [-26, 13]])
  const trunk = { x: at[0], y: at[1], r: at[2], sx: 2 - squash, sy: squash }
  const hip = [at[0] + 12, at[1] + 6 * squash]
  const leg = ([dx, dy], shadow) => {
    const tones = shadow ? [mud[2], mud[2], mud[2], mud[3]] : mud
    const light = shadow ? { shade: 0, rim: 0 } : { shade: 3, rim: 2.4 }
    const to = ([x, y]) => [x + dx, y + dy]
    return [
      { d: move(web, { x: to(ankle)[0], y: to(ankle)[1], r: toes }), c: shadow ? tones : c.pink, ...light },
      { d: drum(to(knee), to(ankle), 5), c: tones, ...light },
      { d: drum([hip[0] + dx * 0.5, hip[1] + dy * 0.5], to(knee), 10.5), c: tones, ...light },
    ]
  }
  const rudder = turn([{ d: soft([[-4, -5, 3], [12, -19, 4], [17, -6, 3], [13, -1, 2], [18, 8, 3], [8, 13, 4], [-4, 5, 3]], 3), c: c.pink, shade: 3, rim: 2.4, on: stroke('M2 -2L11 -11M4 2L12 7', c.pink[2], 2.2) }], { x: 29, y: 0, r: tail })
  const belly = common(body, curve([[-40, 6, 'c'], [-20, 7], [0, 7], [20, 3], [36, 1, 'c'], [36, 30, 'c'], [-40, 30, 'c']]))
  const face =
    path(belly, '#FFD9A4') + path(edge(belly, -3, -4), '#EBA77C') +
    path(circle(10, -12, 3.4, 2.6), mud[2]) + path(circle(18, -7, 2.2, 1.8), mud[2]) + path(circle(3, -16.6, 2.2, 1.7), mud[2]) +
    stroke('M-31 4.6Q-19 9.4 -8 2.4', mud[3], 2.8) + tooth(-24, 7, 5.4, -7) + tooth(-13, 6, 5.4, -7) +
    (blink ? stroke('M-27 -7.6l9 3M-12 -5l10 -3', mud[3], 3) : glare(-22, -7, 5.2, 22, mud[3], { look: -0.6 }) + glare(-8, -7, 7, -18, mud[3], { look: -0.9 }))
  // a miner's armour, open where it looks out
  const lid = curve([[-26, -17, 'c'], [-13, -25], [5, -25], [24, -13], [35, -4], [33, 8], [14, 15, 'c'], [6, 2], [1, -14, 'c'], [-12, -14]])
  const armour = light !== undefined && plate(lid, light, { rim: 2.4, more: path([[26, 2], [9, -18], [14, 8]].map(([x, y]) => circle(x, y, 1.9)).join(''), '#182639') })
  return figure([leg(far, true), turn([rudder, { d: body, c: mud, shade: 4, rim: 3.4, on: face }, armour], trunk), leg([0, 0])])
}

const rocking = [
  { tilt: 0, feet: [[-14, 0], [14, 0]] },
  { tilt: 5, up: 1, slip: 0, feet: [[-18, 5], [14, 0]] },
  { tilt: 7, up: 2, slip: 2, feet: [[-20, 3], [13, 0]] },
  { tilt: 0, up: 0, slip: 3, feet: [[-17, 0], [12, 0]], blink: true },
  { tilt: -5, up: 1, slip: 0, feet: [[-15, 0], [9, 5]] },
  { tilt: -7, up: 2, slip: 2, feet: [[-14, 0], [9, 3]] },
]

const hopping = [
  { at: [-2, -8, 0], knee: [-4, 9], ankle: [14, 21], tail: 8 },
  { at: [-1, 0, 2], squash: 0.86, knee: [-9, 13], ankle: [15, 21], tail: 18, blink: true },
  { at: [-6, -18, 12], squash: 1.05, knee: [11, 0], ankle: [19, 10], toes: -30, tail: -14 },
  { at: [-5, -22, 4], squash: 1.04, knee: [20, -5], ankle: [31, 3], toes: -112, far: [7, -6], tail: -20 },
  { at: [-3, -21, -6], squash: 1.02, knee: [-5, -2], ankle: [8, 10], toes: 8, far: [9, 3], tail: 4 },
  { at: [-2, -4, -5], squash: 0.92, knee: [-7, 11], ankle: [14, 21], tail: 22 },
]

export const pictures = {
  SlimeWalk2: { box: [-44, -62, 88, 88], frames: frames(rocking, mould) },
  /** For levels in which balls can't hurt them. */
  tinSlime: { box: [-44, -62, 88, 88], frames: frames(rocking, (pose, i) => mould({ ...pose, light: [0.06, 0.06, 0.06, 0.2, 0.46, 0.72][i] })) },
  boundfish: { box: [-56, -54, 116, 86], frames: frames(hopping, fish) },
  tinFish: { box: [-56, -54, 116, 86], frames: frames(hopping, (pose, i) => fish({ ...pose, light: [0.1, 0.1, 0.3, 0.5, 0.7, 0.1][i] })) },
}
