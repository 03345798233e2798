// The ground of the fair: mint turf cut like a tent's edge, ledges, drains, and the bad dream at the bottom of pits.

import { pit } from '#kit/danger.js'
import { turf, wood } from '#kit/fair.js'
import { boulder, covered, ground, stratum } from '#kit/ground.js'
import { circle, common, curve, edge, figure, frames, path, soft, still, stroke, union } from '#kit/lib.js'

const dusk = { sun: '#E0A9C8', warm: '#B584B6', mid: '#87629F', layer: '#594883', deep: '#4F3F78', lit: '#7765A4', dark: '#3F3163', line: '#221A40' }
/** The turf hangs in lobes that lean like waves: the points at both ends, and the corners between two lobes. */
const lobes = (from, to, ...corners) => [...from, ...corners.flatMap((x, i) => [[x, 17, 'c'], ...(i < corners.length - 1 ? [[(x + corners[i + 1]) / 2 + 2, 29]] : [])]), ...to]
const mint = {
  tones: turf,
  low: 28,
  end: 34,
  fringe: {
    left: lobes([[16, 27]], [[58, 28]], 24, 49), 1: lobes([[4, 28]], [[60, 28]], 12, 35, 52), 2: lobes([[4, 28]], [[60, 28]], 10, 27, 51),
    alone: lobes([[15, 27]], [[50, 28]], 23, 43), right: lobes([[4, 28]], [[50, 27]], 13, 41),
  },
}
const layer = path(stratum, dusk.layer)
const pebble = ['#8775B0', '#65548F', '#4A3A70']
const meadow = ground(dusk, [layer, layer + boulder(34, 44, 13, 8, -8, pebble) + boulder(13, 49, 5, 3.4, 10, pebble)], covered(dusk, mint))

/** A painted board with a fringe of turf, two little lamps below. */
function ledge() {
  const plank = soft([[-60, -15], [60, -15], [58, 9], [-57, 9]], 5)
  const bulb = (x) => [
    { svg: path(circle(x, 18, 13), '#DFFFEE', 'opacity=".35"') },
    { d: circle(x, 17, 6, 7), c: ['#FFFFFF', '#DDFFEC', '#9FDCD0', wood[3]], shade: 2, rim: 0 },
    { d: soft([[x - 6, 7], [x + 6, 7], [x + 4, 13], [x - 4, 13]], 1), c: wood, shade: 2, rim: 0 },
  ]
  const lozenge = path(soft([[-13, -3], [0, -8.6], [13, -3], [0, 2.6]], 1), wood[0], 'opacity=".55"')
  const moss = curve([[-62, -16], [-50, -19], [-34, -17], [-26, -17], [-22, -12, 'c'], [-27, -5], [-35, -11, 'c'], [-41, -2], [-49, -10, 'c'], [-55, -3], [-61, -8]])
  return figure([bulb(-42), bulb(42), { d: plank, c: wood, shade: 5, rim: 3.4, on: lozenge }, { d: moss, c: turf, shade: 3, rim: 3 }])
}

const glaze = ['#FBDCE6', '#D59DC0', '#9E6FA8', '#3A2353']
/** A clay drain with a chipped rim, dipped in mint glaze. Between its ends the shaft can be stretched. */
function drain() {
  const shaft = soft([[-31, -22], [31, -22], [31, 50], [-31, 50]], 1)
  const mouth = curve([[-42, -47, 'c'], [8, -48, 'c'], [12, -42], [20, -43], [24, -48, 'c'], [42, -47, 'c'], [43, -40], [37, -31], [33, -20], [33, -12, 'c'], [0, -9], [-33, -12, 'c'], [-33, -20], [-37, -31], [-43, -40]])
  const dip = common(mouth, curve([[-50, -60, 'c'], [50, -60, 'c'], [50, -32, 'c'], [35, -32], [29, -18], [22, -31], [12, -33], [4, -22], [-5, -33], [-15, -30], [-22, -14], [-29, -30], [-50, -34, 'c']]))
  const ring = (y) => ({ d: soft([[-35, y], [35, y], [35, y + 10], [-35, y + 10]], 4), c: glaze, shade: 3, rim: 2.6 })
  return figure([
    { d: shaft, c: glaze, shade: 10, rim: 5, on: path(common(shaft, 'M-40 -12H40V0Q0 5 -40 0Z'), glaze[2]) },
    ring(26),
    { d: mouth, c: glaze, shade: 9, rim: 5, on: path(dip, turf[1]) + path(edge(dip, -3, -4), turf[2]) + path(common(edge(dip, 4, 4), 'M-50 -60H10V0H-50Z'), turf[0]) },
  ])
}

/** The bottom of a pit: a bad dream. Its waves have claws, and it is awake. */
function nightmare() {
  const claw = (x, w, h, y) => curve([[x - w * 0.62, y + 40, 'c'], [x - w * 0.6, y], [x - w * 0.36, y - h * 0.5], [x, y - h * 0.86], [x + w * 0.46, y - h, 'c'], [x + w * 0.2, y - h * 0.62], [x + w * 0.3, y - h * 0.18], [x + w * 0.62, y + 6], [x + w * 0.62, y + 40, 'c']])
  const row = (y, list, rim, colour) => {
    const d = union(...[-128, 0, 128].flatMap((dx) => list.map(([x, w, h]) => claw(x + dx, w, h, y))), `M-140 ${y + 16}H270V140H-140Z`)
    return stroke(d, '#2A1C4A', 5) + path(d, colour) + path(edge(d, 1.6, 3), rim)
  }
  const eye = (x, s) => path(soft([[x - 6 * s, 50], [x + 5 * s, 55.6], [x + 3 * s, 59], [x - 4 * s, 58]], 1.6), '#D9CCF4') + path(circle(x - 0.6 * s, 55.6, 1.9, 2.5), '#2A1C4A')
  return row(30, [[12, 44, 34], [54, 36, 25], [92, 46, 38]], '#9A86C8', '#7460A6') + row(64, [[34, 56, 22], [98, 60, 26]], '#7460A6', '#4A3A7A') + eye(22, 1) + eye(40, -1) + eye(84, 1) + eye(102, -1)
}

/** A pool full of moonlight; t: how its waves stand. Seamless from side to side. */
function pool(t) {
  const wave = (y, high) => curve([[-40, 140, 'c'], [-40, y], ...[-32, 0, 32, 64, 96, 128, 160].map((x, i) => [x, y + (i % 2 ? high : -high) * t]), [168, y], [168, 140, 'c']])
  const glint = (x, y, w) => path(soft([[x, y, 1], [x + w / 2, y - 2.4], [x + w, y, 1], [x + w / 2, y + 2.4]], 3), '#E9FFF6')
  return `<svg width="128" height="128" viewBox="0 0 128 128">${path(wave(9, 4), '#F2FFF9')}${path(wave(14, 4), '#A9DCE8')}${path(wave(34, -5), '#9BC6E6')}${path(wave(62, 4), '#92B3E2')}${path('M0 80H128V128H0Z', '#92B3E2')}${glint(18 + t * 3, 27, 30)}${glint(82 - t * 4, 46, 24)}${glint(40 - t * 3, 52, 14)}</svg>`
}

export const pictures = {
  TiledGrassPlatform: meadow,
  Platform: { box: [-68, -26, 136, 60], frames: still(ledge()), slice: [48, 0, 48, 0], fits: [-60, -15, 60, 9] },
  tubo: { box: [-50, -54, 100, 110], frames: still(drain()), slice: [0, 59, 0, 33], fits: [-40, -48, 40, 50] },
  water: { box: [0, 0, 128, 128], frames: frames([1, 0.5, -0.5, -1, -0.5, 0.5], pool), slice: [0, 126, 0, 0], fits: [6, 6, 122, 128] },
  killgground: pit(nightmare()),
}
