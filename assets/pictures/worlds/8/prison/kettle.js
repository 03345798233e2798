// A friend: a tin kettle on two legs, an umbrella for an aerial, and a heart on top. Facing right; origin 55 px above its feet.
import { circle, common, curve, figure, limb, move, path, stroke, turn } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { rivets } from '#kit/steel.js'
import { heartShape } from '../../../things/pickups.js'

const F = 53
const tin = ['#FFFFFF', '#C3D6DC', '#88A5B2', '#2A4252']
const tinFar = ['#7C98A6', '#7C98A6', '#7C98A6', tin[3]]

function leg(hip, [x, y, r = 0], behind) {
  const boot = move(curve([[-8, 0, 'c'], [-8, -8], [-1, -11], [6, -8], [13, -5], [14, 0, 'c']]), { x, y, r })
  const knee = [(hip[0] + x) / 2 + 3, (hip[1] + y - 8) / 2]
  return [{ d: limb([hip, knee, [x - 1, y - 8]], [7, 6, 6], 6), c: behind ? tinFar : tin, shade: behind ? 0 : 1.6, rim: behind ? 0 : 1.4 }, { d: boot, c: behind ? c.tealFar : c.teal, shade: behind ? 0 : 2.4, rim: behind ? 0 : 2 }]
}

/** He has but one life, and carries it with him. */
const oneLife = { d: move(heartShape, { x: 0, y: -36, s: 0.55 }), c: ['#FFFFFF', '#FFF3D6', '#F2C27A', '#A8481C'], shade: 1.6, rim: 1.4 }

/** An umbrella that is also an aerial: teal and cream, its ribs in the wind. */
function umbrella(r, open = 1) {
  const w = 21 * open
  const canopy = curve([[-w, -12, 'c'], [-w * 0.76, -20], [0, -27 + (1 - open) * 4], [w * 0.76, -20], [w, -12, 'c'], [w * 0.68, -14.6], [w * 0.34, -12, 'c'], [0, -14.6], [-w * 0.34, -12, 'c'], [-w * 0.68, -14.6]])
  const panel = common(canopy, curve([[-w * 0.34, -10, 'c'], [-w * 0.3, -20], [0, -29, 'c'], [w * 0.3, -20], [w * 0.34, -10, 'c']]))
  return turn([{ d: 'M-1.3 4V-16H1.3V4Z', c: tin, flat: true }, { d: canopy, c: c.teal, shade: 2.6, rim: 2.2, on: path(panel, c.cream[1]) }, oneLife], { x: -3, y: -24, r })
}

/** y: how much lower the pot hangs; lid: how high it has hopped. */
function kettle({ y = 0, tilt = 0, lid = 0, feet, blink, look = 0, sway = 0 }) {
  const pot = curve([[-20, -20, 'c'], [-27, -4], [-28, 12], [-18, 22, 'c'], [18, 22, 'c'], [27, 12], [26, -4], [20, -20, 'c']])
  const spout = { d: limb([[20, 10], [33, 6], [36, -8], [42, -13]], [15, 11, 8, 8], 9), c: tin, shade: 2.6, rim: 2 }
  const handle = { svg: stroke('M-21 -12Q-41 -12 -38 4Q-36 14 -25 13', tin[3], 9) + stroke('M-21 -12Q-41 -12 -38 4Q-36 14 -25 13', c.teal[1], 4.2) }
  const eye = (x, rx) => blink ? stroke(`M${x - rx * 0.7} -1q${rx * 0.7} 3.4 ${rx * 1.4} 0`, tin[3], 2.6) : path(circle(x, -2, rx, 8), '#FFFFFF') + stroke(circle(x, -2, rx, 8), tin[3], 2) + path(circle(x + 1.6 + look, -1.4, rx * 0.56, 5), '#2A2340') + path(circle(x + 0.6 + look, -3.6, 1.5, 1.9), '#FFFFFF')
  const face = eye(3, 7) + eye(17.4, 5.6) + stroke('M7 11.4Q12 15 17 10.8', tin[3], 2.2) + path(circle(-5, 9, 3.6, 2.6), '#F3B5A4') + rivets([[-20, 14], [-21, 0]], 1.7, tin) + stroke('M-23 17H23', tin[2], 2)
  return figure([
    leg([8, 20 + y], feet[1], true), leg([-8, 20 + y], feet[0]),
    turn([handle, spout, { d: pot, c: tin, shade: 5, rim: 4, on: face }, turn([umbrella(sway), { d: curve([[-22, -19, 'c'], [-16, -25], [0, -28], [16, -25], [22, -19, 'c'], [0, -16]]), c: c.teal, shade: 2.6, rim: 2.2 }], { y: -lid })], { y: y + 2, r: tilt }),
  ])
}

const stand = [[-9, F], [8, F]]
const at = (t) => {
  const p = ((t % 1) + 1) % 1
  return p < 0.5 ? [13 - p * 52, F, 0] : [-13 + (p - 0.5) * 52, F - Math.sin((p - 0.5) * 2 * Math.PI) * 10, -Math.sin((p - 0.5) * 2 * Math.PI) * 22]
}
const rest = [{ y: 0, sway: -2 }, { y: 1, sway: 1, look: -3 }, { y: 0.6, sway: 2, blink: true }, { y: -0.6, sway: 0, lid: 3 }].map((pose) => kettle({ feet: stand, ...pose }))
const walk = Array.from({ length: 8 }, (_, i) => kettle({ y: Math.cos((i / 4) * Math.PI * 2) * 1.8, tilt: 3 + Math.sin((i / 8) * Math.PI * 2) * 4, lid: i % 4 === 1 ? 4 : i % 4 === 2 ? 2 : 0, sway: -9 + Math.sin((i / 4) * Math.PI * 2) * 5, feet: [at(i / 8), at(i / 8 + 0.5)] }))

const index = (list, animation) => Object.fromEntries(list.map((svg, i) => [`${animation}.${i}`, svg]))
export const pictures = {
  robot: { box: [-52, -78, 108, 136], frames: { ...index(rest, 0), ...index(walk, 1), ...index(walk, 2) } },
}
