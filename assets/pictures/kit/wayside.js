// What people have left along the way through the mountains. Origin at the foot.
import { hero } from './brinco.js'
import { circle, common, curve, group, limb, move, path, soft, stroke, turn, union } from './lib.js'
import { cloth, iron, log, part, rock, snow, timber, tuft } from './weathered.js'

const straw = ['#FBF4DC', '#E3D9B4', '#BCB596', '#87826C']
const wool = ['#FFFFFF', '#F6F1E2', '#D3DAD4', '#8FA3A4']
const wicker = ['#F3DDB4', '#D3B48C', '#AB9078', '#7B6A68']
const ring = (x, y, r, w, ry = r) => `${circle(x, y, r, ry)}${circle(x, y, r - w, ry - w)}`
const hollow = (d, tones, more) => ({ svg: stroke(d, tones[3], 9) + stroke(d, tones[1], 5) + stroke(d, tones[0], 1.6, 'opacity=".7"'), ...more })

/** A sheep, asleep or awake. hop: how far it lifts its head. */
export const sheep = (awake, hop = 0) => {
  const lumps = [[-26, -15, 15], [-20, -31, 14], [-2, -38, 16], [17, -33, 14], [27, -18, 15], [12, -12, 15], [-8, -12, 16]]
  const fleece = common(union(...lumps.map(([x, y, r]) => circle(x, y, r))), 'M-60 -70H60V1H-60Z')
  const curls = stroke('M-12 -34q6 -7 12 -1M8 -26q6 -6 11 0M-22 -20q5 -6 10 0M2 -16q5 -5 10 0', wool[2], 2.4)
  const face = ['#C8C4C0', '#9B9AA0', '#80828E', '#63697A']
  const eyes = awake ? [-47, -38].map((x) => path(circle(x, -13, 4.4), wool[0]) + path(circle(x - 0.8, -12.6, 2), face[3])).join('') : stroke('M-46 -11q4 4 8 0', face[3], 2.4)
  const head = [
    part(curve([[-32, -24], [-46, -22], [-53, -10], [-50, -1], [-38, 0], [-28, -8]]), face, { on: eyes }),
    part(curve([[-32, -26], [-24, -20], [-18, -10], [-25, -9], [-33, -16]]), face, { shade: 2, rim: 2 }),
    part(union(circle(-38, -26, 8), circle(-29, -29, 8)), wool, { shade: 2, rim: 2 }),
  ]
  return turn([part(fleece, wool, { shade: 6, rim: 4, on: curls }), ...turn(head, { y: -hop })], { s: 1.25 })
}

/** A balloon has landed here: its basket, two sandbags and the anchor. */
const basket = [
  hollow('M-26 -46Q-34 -74 -6 -78M24 -46Q24 -66 -6 -78', timber),
  part(soft([[-36, -44, 4], [34, -46, 4], [28, 1, 7], [-29, 1, 7]], 5), wicker, { shade: 7, on: stroke('M-32 -30H32M-31 -16H30M-18 -43V0M0 -44V0M17 -44V0', wicker[2], 2.4) }),
  part(soft([[-41, -52], [39, -54], [39, -44], [-41, -42]], 5), timber, { shade: 2.6 }),
  [[-30, 0.9], [26, 0.8]].map(([x, s]) => part(move(curve([[-5, -36, 'c'], [5, -36, 'c'], [5, -29], [13, -16], [11, -1], [0, 1], [-11, -1], [-13, -16], [-5, -29]]), { x, y: -6, s }), cloth, { shade: 3, rim: 2.6 })),
  { svg: [9, 4.4].map((w, i) => stroke('M66 -34V-2M50 -16Q52 0 66 0Q80 0 82 -16M57 -30H75', i ? iron[1] : iron[3], w)).join('') },
  part(ring(66, -40, 7, 3), iron, { flat: true }),
]

const hoist = [
  log(-30, 1, -26, -186, 13), log(-27, -120, 24, -172, 8), log(-44, -176, 76, -184, 12),
  { svg: stroke('M62 -178V-92M-38 -172Q-52 -90 -40 -14', timber[3], 3.6) + stroke('M62 -178V-92M-38 -172Q-52 -90 -40 -14', straw[1], 1.8) },
  part(circle(62, -172, 11), iron, { shade: 2, rim: 2, on: path(circle(62, -172, 3.4), iron[3]) }),
  part(curve([[40, -38], [46, -72], [57, -92, 'c'], [67, -92, 'c'], [78, -72], [84, -38], [62, -30]]), cloth, { shade: 6, on: stroke('M50 -80Q62 -72 74 -80M43 -54Q62 -44 82 -54', cloth[2], 2.6) }),
  part(curve([[-56, 1, 'c'], [-50, -12], [-30, -16], [-10, -11], [-6, 1, 'c']]), rock, { shade: 3 }),
]

const snowman = [
  part(circle(0, -24, 28, 25), snow, { shade: 8, rim: 0 }),
  { svg: stroke('M-18 -50L-46 -66M-37 -61L-43 -74M17 -50L42 -78M35 -70L47 -69', timber[3], 4.6) + stroke('M-18 -50L-46 -66M-37 -61L-43 -74M17 -50L42 -78M35 -70L47 -69', timber[1], 2) },
  part(circle(0, -60, 19, 18), snow, { shade: 6, rim: 0, on: path(circle(0, -50, 2.2), rock[3]) }),
  part(circle(2, -88, 16, 15), snow, { shade: 5, rim: 0, on: path(circle(4, -87, 2.3, 2.8) + circle(13, -87, 2, 2.8), '#5D6F7E') + stroke('M4 -79q4 3 8 0', '#5D6F7E', 2) }),
  part(curve([[-18, -92, 'c'], [-17, -106], [-4, -114], [10, -112], [18, -102], [19, -94, 'c'], [32, -94], [37, -88], [24, -87], [10, -90], [-4, -89]]), ['#D5EBE2', '#9CC9C0', '#7EA9AA', '#5D8790'], { shade: 3 }),
  part(curve([[-36, 1, 'c'], [-24, -8], [-6, -4], [12, -9], [36, 1, 'c']]), snow, { rim: 0, shade: 2 }),
]

const sledge = [
  part(limb([[-26, -34], [0, -38], [28, -34]], [24, 28, 24]), cloth, { shade: 6, on: stroke('M-12 -50Q-7 -38 -12 -24M14 -51Q19 -38 14 -24', cloth[2], 3) }),
  log(-46, -22, 44, -22, 7), log(-30, -20, -30, -6, 6), log(24, -20, 24, -6, 6),
  { svg: [8.6, 4.4].map((w, i) => stroke('M-48 -3H46Q64 -3 62 -20Q60 -30 50 -28', i ? timber[1] : timber[3], w)).join('') },
  { svg: stroke('M50 -26Q78 -22 92 -2', timber[3], 2.4) },
]

/** Rings around a ball: an instrument for the ways of the stars. */
const starWheel = [
  part(soft([[-30, 1], [-25, -10], [25, -10], [30, 1]], 3), rock), part(curve([[-14, -9, 'c'], [-9, -26], [-12, -44, 'c'], [12, -44, 'c'], [9, -26], [14, -9, 'c']]), rock, { shade: 5 }),
  { svg: group(stroke('M0 -54V54', iron[3], 3.4), { y: -92, r: 24 }) },
  turn([hollow(circle(0, 0, 44, 15), iron), part(circle(0, 0, 13), ['#FFF8E0', '#DCCFAA', '#B1A78F', '#7B7668'], { shade: 4 })], { y: -92, r: 24 }),
  hollow(circle(0, -92, 46), iron), { svg: group(stroke('M-44 0A44 15 0 0 0 44 0', iron[3], 9) + stroke('M-44 0A44 15 0 0 0 44 0', iron[1], 5), { y: -92, r: 24 }) },
  part(soft([[-9, -50], [9, -50], [7, -42], [-7, -42]], 2), iron, { shade: 2, rim: 2 }),
]

const windlass = [
  part(soft([[-58, 1], [-56, -18], [56, -18], [58, 1]], 4), rock, { on: stroke('M-36 -17V0M-8 -17V0M22 -17V0', rock[2], 2.6) }),
  log(-50, -12, -22, -98, 8), log(-8, -12, -30, -98, 8), log(50, -12, 32, -98, 8), log(14, -12, 36, -98, 8),
  { svg: stroke('M2 -84V-44', timber[3], 3.4) },
  part(soft([[-44, -92], [48, -92], [48, -76], [-44, -76]], 5), timber, { on: stroke('M-12 -92V-76M-6 -92V-76M0 -92V-76M6 -92V-76M12 -92V-76', straw[0], 3.2) }),
  { svg: [8, 3.8].map((w, i) => stroke('M48 -84H60V-108H74', i ? iron[1] : iron[3], w)).join('') },
  part(curve([[-14, -46, 'c'], [-11, -24], [-8, -20], [12, -20], [15, -24], [18, -46, 'c']]), timber, { on: stroke('M-13 -37H17', iron[1], 4) }), { svg: stroke('M-12 -46Q2 -62 16 -46', iron[3], 2.6) },
]

/** A wagon that has tipped over, so that it isn't taken for one that runs. */
const wagon = [
  [[-2, 23], [24, 20], [44, 17], [66, 13]].map(([x, r]) => part(soft([[x - r, 1], [x - r * 0.8, -r * 0.7], [x - r * 0.1, -r], [x + r * 0.8, -r * 0.6], [x + r, 1]], 4), rock, { shade: 4, on: path(soft([[x - r * 0.3, -r * 0.6], [x, -r * 0.74], [x + r * 0.24, -r * 0.4], [x - r * 0.1, -r * 0.24]], 1), '#E9D9AE') })),
  turn([
    part(soft([[-40, -50, 3], [44, -50, 3], [30, -4, 5], [-28, -4, 5]], 4), timber, { shade: 7, on: stroke('M-37 -34H38M-33 -19H33', timber[2], 2.4) }),
    part(soft([[-44, -56], [48, -56], [47, -46], [-43, -46]], 3), iron, { shade: 2.6 }),
    [-17, 20].map((x) => part(circle(x, 3, 11), iron, { shade: 3, on: path(circle(x, 3, 3.6), iron[3]) })),
  ], { x: -44, y: -40, r: 74 }),
  tuft(-88, 0.8),
]

/** The first pitcher of the valley, in stone. */
const statue = (() => {
  const pose = { body: [-2, -3, -10], head: [-4, -10, -8], nearFoot: [-12, 51, 0], farFoot: [20, 50, 0], knees: [2, 3], hand: [-30, -18], elbow: 8, glove: [26, 2, -10], eyes: 'open', mouth: 'firm' }
  const light = (hex) => [1, 3, 5].reduce((sum, i, k) => sum + parseInt(hex.slice(i, i + 2), 16) * [0.3, 0.59, 0.11][k], 0) / 255
  const steps = ['#74867F', '#8F9B95', '#A9AFA5', '#C9C6B4', '#E4DEC8', '#F4EEDA']
  const stone = (hex) => steps[Math.round(light(hex) * 5)]
  return [
    { svg: group(hero(pose).replace(/#[0-9A-F]{6}/gi, stone), { y: -129, s: 1.32 }) },
    part(soft([[-42, -56], [42, -56], [39, -44], [-39, -44]], 3), rock, { shade: 3 }),
    part(soft([[-33, -45], [33, -45], [35, -10], [-35, -10]], 2), rock, { shade: 6, on: path(circle(0, -28, 10), rock[0]) + stroke('M-5 -35Q0 -28 -5 -21M5 -35Q0 -28 5 -21', rock[3], 1.8) }),
    part(soft([[-46, 1], [-44, -12], [44, -12], [46, 1]], 3), rock, { shade: 3 }), tuft(-44, 0.7),
  ]
})()

const water = ['#FFFFFF', '#CDE8E6', '#A5CFD4', '#7BA3AE']
const fountain = [
  part(curve([[-5, -96, 'c'], [-10, -112], [0, -120], [10, -112], [5, -96, 'c']]), rock, { shade: 3 }), part(curve([[-7, -28, 'c'], [-5, -60], [-8, -98, 'c'], [8, -98, 'c'], [5, -60], [7, -28, 'c']]), rock),
  { svg: stroke('M-26 -74Q-30 -50 -27 -34M26 -74Q30 -50 27 -34', water[2], 6.4) + stroke('M-26 -74Q-30 -50 -27 -34M26 -74Q30 -50 27 -34', water[0], 3) },
  part(curve([[-34, -80, 'c'], [34, -80, 'c'], [26, -68], [8, -62], [-8, -62], [-26, -68]]), rock, { shade: 3 }),
  part(circle(0, -34, 62, 9), water, { flat: true, on: stroke('M-42 -34q8 3 16 0M20 -33q9 3 18 0', water[0], 2.4) }),
  part(curve([[-72, -34, 'c'], [-40, -28], [40, -28], [72, -34, 'c'], [68, -16], [52, 1, 'c'], [-52, 1, 'c'], [-68, -16]]), rock, { shade: 7, rim: 4.4, on: stroke('M-34 -27L-30 0M4 -27V0M40 -28L35 0', rock[2], 2.6) }),
]

export const wayside = { sheep: sheep(false), basket, hoist, snowman, sledge, starWheel, windlass, wagon, statue, fountain }
