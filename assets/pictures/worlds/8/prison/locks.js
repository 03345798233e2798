// The sign at the gate, and the locks on the way to it. Each shows how it is opened.
import { brokenHeart } from '#kit/danger.js'
import { circle, curve, figure, group, limb, minus, path, soft, still, stroke, turn } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { beside, besideBox } from '#kit/signs.js'
import { petrol, rivets, steel } from '#kit/steel.js'

const tin = ['#FFFFFF', '#C3D6DC', '#88A5B2', '#2A4252']
const faint = ['#CFA27A', '#CFA27A', '#CFA27A', '#3B2524']
/** The shape of a missing figure, for a window of the sign. */
const absent = (parts) => parts.flat(9).map(({ d, svg }) => (d ? { d, c: faint, flat: true, bare: true } : { svg: svg?.replaceAll(/#[0-9A-F]{6}/g, faint[0]) }))

const hero = turn([
  { d: curve([[-16, 6, 'c'], [18, 6, 'c'], [20, 20], [8, 32], [-10, 28]]), c: c.skin, shade: 4, rim: 2 }, { svg: path(circle(4, 14, 3, 4.4) + circle(15, 14, 3, 4.4), '#4A2C2E') },
  { d: curve([[-25, 8, 'c'], [-27, -12], [-14, -28], [8, -28], [22, -12], [42, -7, 'c'], [41, 4], [22, 3, 'c'], [20, 8, 'c']]), c: c.helmet, shade: 5, rim: 3 },
], { x: -49, y: -56 })
const kettle = turn([
  { svg: stroke('M-20 -8Q-38 -8 -35 6Q-33 14 -23 13', tin[3], 9) + stroke('M-20 -8Q-38 -8 -35 6Q-33 14 -23 13', c.teal[1], 4.4) }, { svg: stroke('M18 12Q34 8 36 -10', tin[3], 12) + stroke('M18 12Q34 8 36 -10', tin[1], 7) },
  { d: curve([[-19, -14, 'c'], [-26, 4], [-18, 24, 'c'], [18, 24, 'c'], [26, 4], [19, -14, 'c'], [0, -20]]), c: tin, shade: 5, rim: 3 }, { svg: path(circle(1, 3, 3.4, 5) + circle(14, 3, 3.4, 5), '#2A2340') },
  { d: curve([[-24, -20, 'c'], [-16, -33], [0, -38], [16, -33], [24, -20, 'c']]), c: c.teal, shade: 3, rim: 2.4 },
], { x: 50, y: -50 })

const pane = (x, isLit) => [
  { d: circle(x, -52, 43), c: isLit ? ['#FFFFFF', '#FFE69A', '#FFD968', c.wood[3]] : ['#7A4A38', '#7A4A38', '#633A30', c.wood[3]], shade: isLit ? 0 : -5, rim: 0 },
  isLit && { svg: path(circle(x, -52, 30), '#FFF6D8') },
]
const bars = [-26, -9, 9, 26].map((x) => ({ d: soft([[47 + x, -91], [53 + x, -91], [53 + x, -13], [47 + x, -13]], 2), c: steel, shade: 1.6, rim: 1.4 }))

/** The sign at the gate, which opens only for both: a window is lit when its figure is there. Origin 44 px above the foot. */
const sign = (heroIsThere, friendIsThere, isCaught) => figure([
  [-62, 62].map((x) => ({ d: soft([[x - 6, -8], [x + 6, -8], [x + 7, 44], [x - 7, 44]], 2), c: c.wood, shade: 3, rim: 2.4 })),
  { d: soft([[-104, -104], [102, -107], [105, -1], [-101, 2]], 8), c: c.wood, shade: 5, rim: 4 },
  pane(-49, heroIsThere), pane(50, friendIsThere), heroIsThere ? hero : absent(hero), isCaught || friendIsThere ? kettle : absent(kettle), isCaught && bars,
])

/** A sign: the companion has only one life. Origin at the foot. */
const fragile = figure([
  { d: soft([[-6, -50], [6, -50], [7, 0], [-7, 0]], 2), c: c.wood, shade: 3, rim: 2.4 },
  { d: soft([[-70, -150], [69, -153], [72, -43], [-68, -40]], 8), c: c.wood, shade: 5, rim: 4 },
  turn(kettle, { x: -71, y: -54, s: 0.86 }), { svg: brokenHeart({ x: 38, y: -96, s: 1.45 }) },
])

const knob = [{ d: curve([[-17, 0, 'c'], [-15, -13], [0, -19], [15, -13], [17, 0, 'c']]), c: c.gold, shade: 3, rim: 3 }, { d: soft([[-24, -2], [24, -2], [22, 7], [-22, 7]], 3), c: c.gold, shade: 3, rim: 2 }]

/** A plate on locked things, with the knob that opens them. */
const plate = (y, s) => turn([{ d: circle(0, 0, 34), c: petrol, shade: 5, rim: 4 }, turn(knob, { y: 7, s: 1.1 })], { y, s })

/** A bird's cage as high as a house, on a ring. Origin at the floor. It is let into the floor, so that the companion's feet show. */
function jail() {
  const bar = (x) => ({ d: limb([[x, -8], [x, -80], [x * 1.02, -142], [x * 0.86, -186], [x * 0.4, -216], [0, -226]], [9, 9, 8.6, 8, 7.4, 7], 18), c: steel, shade: 2.6, rim: 2.2 })
  const hoop = (y, w) => ({ d: soft([[-w, y - 6, 4], [w, y - 6, 4], [w, y + 6, 4], [-w, y + 6, 4]], 4), c: petrol, shade: 3, rim: 2.4, on: rivets([-100, -40, 40, 100].filter((x) => Math.abs(x) < w).map((x) => [x, y]), 2.2) })
  return figure([
    { d: minus(circle(0, -246, 15), circle(0, -246, 7)), c: steel, shade: 2.6, rim: 2.2 }, [-40, 40, -100, 100].map(bar), hoop(-146, 108),
    { d: soft([[-16, -236], [16, -236], [24, -218], [-24, -218]], 4), c: petrol, shade: 3, rim: 2.4 },
    plate(-146, 0.8),
    { d: soft([[-116, -16, 5], [116, -16, 5], [108, 0, 3], [-108, 0, 3]], 4), c: petrol, shade: 4, rim: 3, on: rivets([-92, -56, -20, 20, 56, 92].map((x) => [x, -8]), 2.6) },
  ])
}

/** A grille across a road, 320 px high. */
function grille() {
  const rod = (x) => ({ d: soft([[x - 5, -318], [x + 5, -318], [x + 5, -2], [x - 5, -2]], 3), c: steel, shade: 2.4, rim: 2 })
  const beam = (y) => ({ d: soft([[-50, y - 7], [50, y - 7], [50, y + 7], [-50, y + 7]], 3), c: petrol, shade: 3, rim: 2.4, on: rivets([[-40, y], [-14, y], [14, y], [40, y]], 2.2) })
  return figure([[-40, -14, 14, 40].map(rod), [-300, -220, -90, -14].map(beam), plate(-155, 1.2)])
}

export const pictures = {
  together: {
    box: [-110, -114, 222, 164],
    // the frame is a sum: 1 if the player is there, 2 if the companion is, 4 if it is free
    frames: Object.fromEntries([0, 1, 4, 5, 6, 7].map((i) => [`0.${i}`, sign((i & 1) > 0, (i & 2) > 0, i < 4)])),
  },
  jail: { box: [-122, -256, 244, 274], frames: still(group(jail(), { y: 11 })) },
  friendBeside: { box: besideBox, frames: still(beside(figure(turn(kettle, { x: -52, y: 50 })), ['#1D4258', '#FFF6DC', '#E3D3AE'], ['#8F7AA8', '#725F8C'])) },
  'scenery fragile': { box: [-78, -160, 156, 168], frames: still(fragile) },
  'jail door': { box: [-56, -324, 112, 330], frames: still(grille()) },
}
