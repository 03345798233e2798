// A friend: a tin kettle on two legs, an umbrella for an aerial. Facing right; origin 55 px above its feet. And its cage.
import { circle, common, curve, figure, group, limb, minus, move, path, soft, still, stroke, turn } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { petrol, rivets, steel } from '#kit/steel.js'

const F = 53
const tin = ['#FFFFFF', '#C3D6DC', '#88A5B2', '#2A4252']
const tinFar = ['#7C98A6', '#7C98A6', '#7C98A6', tin[3]]

function leg(hip, [x, y, r = 0], behind) {
  const boot = move(curve([[-8, 0, 'c'], [-8, -8], [-1, -11], [6, -8], [13, -5], [14, 0, 'c']]), { x, y, r })
  const knee = [(hip[0] + x) / 2 + 3, (hip[1] + y - 8) / 2]
  return [{ d: limb([hip, knee, [x - 1, y - 8]], [7, 6, 6], 6), c: behind ? tinFar : tin, shade: behind ? 0 : 1.6, rim: behind ? 0 : 1.4 }, { d: boot, c: behind ? c.tealFar : c.teal, shade: behind ? 0 : 2.4, rim: behind ? 0 : 2 }]
}

/** An umbrella that is also an aerial: teal and cream, its ribs in the wind. */
function umbrella(r, open = 1) {
  const w = 21 * open
  const canopy = curve([[-w, -12, 'c'], [-w * 0.76, -20], [0, -27 + (1 - open) * 4], [w * 0.76, -20], [w, -12, 'c'], [w * 0.68, -14.6], [w * 0.34, -12, 'c'], [0, -14.6], [-w * 0.34, -12, 'c'], [-w * 0.68, -14.6]])
  const panel = common(canopy, curve([[-w * 0.34, -10, 'c'], [-w * 0.3, -20], [0, -29, 'c'], [w * 0.3, -20], [w * 0.34, -10, 'c']]))
  return turn([{ d: 'M-1.3 4V-16H1.3V4Z', c: tin, flat: true }, { d: canopy, c: c.teal, shade: 2.6, rim: 2.2, on: path(panel, c.cream[1]) }, { d: circle(0, -28, 2.2), c: c.teal, shade: 0, rim: 0 }], { x: -3, y: -24, r })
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

/** A bird's cage as high as a house, and the ring it hangs by. Origin at the floor it is let into: who is in it can be seen down to the shoes. */
function jail() {
  const bar = (x) => ({ d: limb([[x, -8], [x, -80], [x * 1.02, -142], [x * 0.86, -186], [x * 0.4, -216], [0, -226]], [9, 9, 8.6, 8, 7.4, 7], 18), c: steel, shade: 2.6, rim: 2.2 })
  const hoop = (y, w) => ({ d: soft([[-w, y - 6, 4], [w, y - 6, 4], [w, y + 6, 4], [-w, y + 6, 4]], 4), c: petrol, shade: 3, rim: 2.4, on: rivets([-100, -40, 40, 100].filter((x) => Math.abs(x) < w).map((x) => [x, y]), 2.2) })
  return figure([
    { d: minus(circle(0, -246, 15), circle(0, -246, 7)), c: steel, shade: 2.6, rim: 2.2 }, [-40, 40, -100, 100].map(bar), hoop(-146, 108),
    { d: soft([[-16, -236], [16, -236], [24, -218], [-24, -218]], 4), c: petrol, shade: 3, rim: 2.4 },
    { d: soft([[-116, -16, 5], [116, -16, 5], [108, 0, 3], [-108, 0, 3]], 4), c: petrol, shade: 4, rim: 3, on: rivets([-92, -56, -20, 20, 56, 92].map((x) => [x, -8]), 2.6) },
  ])
}

/** Through the gate only together: a sign with both of them. Origin 44 px above the foot. */
function together() {
  const pale = c.cream[1]
  const cap = curve([[-14, 4, 'c'], [-15, -6], [-8, -15], [4, -15], [12, -7], [23, -4, 'c'], [23, 2], [12, 1, 'c'], [12, 4, 'c']])
  const face = curve([[-9, 7, 'c'], [12, 7, 'c'], [12, 15], [4, 20], [-6, 17]])
  const pot = curve([[-11, -6, 'c'], [-14, 4], [-11, 14, 'c'], [11, 14, 'c'], [14, 4], [11, -6, 'c'], [0, -9]])
  const hero = path(move(cap + face, { x: -26, y: -31 }), pale) + path(circle(-23, -19.6, 2.2) + circle(-16, -19.6, 2.2), c.wood[3])
  const friend = path(move(pot, { x: 24, y: -26 }), pale) + stroke('M36 -20Q43 -22 44 -30M12 -30Q3 -30 5 -20Q7 -16 12 -17', pale, 4) + path('M12 -41Q24 -54 36 -41Z', pale) + stroke('M24 -41V-35', pale, 2.4) + path(circle(20, -25, 2.4) + circle(28, -25, 2.4), c.wood[3])
  return figure([
    { d: soft([[-5, -8], [5, -8], [6, 44], [-6, 44]], 2), c: c.wood, shade: 3, rim: 2.4 },
    { d: soft([[-53, -54], [52, -57], [55, -4], [-51, -2]], 5), c: c.wood, shade: 4, rim: 3.2, on: hero + friend },
  ])
}

const index = (list, animation) => Object.fromEntries(list.map((svg, i) => [`${animation}.${i}`, svg]))
export const pictures = {
  robot: { box: [-52, -62, 108, 120], frames: { ...index(rest, 0), ...index(walk, 1), ...index(walk, 2) } },
  together: { box: [-60, -64, 120, 112], frames: still(together()) },
  jail: { box: [-122, -256, 244, 274], frames: still(group(jail(), { y: 11 })) },
}
