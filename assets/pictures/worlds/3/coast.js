// The ground of the coral coast: sand and ship's planks, and the dead coral at the bottom of pits.
import { pit } from '#kit/danger.js'
import { boulder, ground, sides } from '#kit/ground.js'
import { circle, common, curve, figure, limb, move, path, soft, still, stroke, union } from '#kit/lib.js'

const T = 64

// Dry sand above wet sand, then calm sandstone. The lines between them are waves about to break.
const soil = { dry: '#F8E7BD', sun: '#FFFCEA', drift: '#E6C892', wet: '#DBB27B', mid: '#BE9468', layer: '#AC8765', deep: '#9D795B', lit: '#C3A07B', dark: '#80604C', line: '#4A3133' }

/** A layer that reaches from above down to a line of waves: crests [x, y] between `y` at both edges of a tile. */
const layer = (y, crests) => {
  const low = crests.flatMap(([x, high]) => [[x - 9, y + 3.4], [x - 3, high + 2], [x, high, 'c'], [x + 2.4, high + 4]])
  return curve([[-6, -8, 'c'], [T + 6, -8, 'c'], [T + 6, y, 'c'], [T, y], ...low.toReversed(), [0, y], [-6, y, 'c']])
}
const waves = { left: [[30, 14], [50, 12]], 1: [[20, 12], [46, 14]], 2: [[33, 11]], right: [[16, 13], [38, 12]], alone: [[34, 12]] }

/** The upper edge of sand: its ends are 'open', or lean on a 'wall'. */
function dune(kind, left, right) {
  const end = (side, x, way) => {
    if (!side) return [[x + way * 11, T + 2, 'c'], [x + way * 11, 3, 'c']]
    if (side === 'open') return [[x, T + 2, 'c'], [x, 13], [x - way * 2.6, 5.6], [x - way * 10, 3]]
    return [[x - way * 27, T + 2, 'c'], [x - way * 14, 44], [x + way * 1, 30, 'c'], [x + way * 3, 14], [x - way * 3, 6], [x - way * 14, 3]]
  }
  const body = curve([...end(left, 5, -1), ...end(right, T - 5, 1).toReversed()])
  const crests = waves[kind]
  const over = (d, fill) => path(common(body, d), fill)
  const rim = (side, x, way) =>
    side === 'open' ? `M${x} ${T + 2}V14Q${x} 3 ${x - way * 11} 3` : side ? `M${x + way} 31Q${x + way * 5} 6 ${x - way * 14} 3` : `M${x + way * 11} 3`
  return (
    over(layer(46, crests.slice(0, 1).map(([x, y]) => [x + 8, y + 25])), soil.mid) + over(layer(33, crests.map(([x, y]) => [x - 6, y + 14])), soil.wet) +
    sides(soil, left === 'open', right === 'open', 14) +
    over(layer(21, crests.map(([x, y]) => [x, y + 3])), soil.drift) + over(layer(17, crests), soil.dry) +
    over(curve([[-6, -8, 'c'], [T + 6, -8, 'c'], [T + 6, 8, 'c'], [T, 8], [46, 10], [30, 7.4], [14, 10], [0, 8], [-6, 8, 'c']]), soil.sun) +
    stroke(`${rim(left, 5, -1)}L${right ? (right === 'open' ? T - 16 : T - 19) : T + 6} 3`, soil.line, 4) + (right ? stroke(rim(right, T - 5, 1), soil.line, 4) : '')
  )
}
/** Layers that run on from tile to tile. */
const swell = path(curve([[-6, 24, 'c'], [0, 24], [14, 18], [25, 11, 'c'], [28, 20], [42, 26], [T, 24], [T + 6, 22, 'c'], [T + 6, 31, 'c'], [T, 32], [40, 34], [26, 28], [12, 30], [0, 32], [-6, 32, 'c']]), soil.layer)
/** A snail that turned to stone. */
const fossil = (x, y, r, s) => {
  const coil = limb(Array.from({ length: 15 }, (_, i) => [Math.cos(i * 0.72) * (10 - i * 0.62), Math.sin(i * 0.72) * (9 - i * 0.56)]), [7, 5, 3.4, 2], 34)
  return path(move(circle(0, 0, 12, 11), { x, y, r, s }), soil.dark) + path(move(coil, { x, y, r, s }), '#B4926F')
}
const beach = ground(soil, [swell, swell + fossil(40, 46, 20, 0.9) + boulder(17, 49, 5, 3.4, -12, [soil.lit, soil.layer, soil.dark])], dune)

// Planks of the galleon, bleached by the sun; sand has drifted onto them.
const drift = ['#FFF0CE', '#D3AC84', '#A07C69', '#4F3A40']
const drifted = [soil.sun, soil.dry, soil.drift, '#6A4C44']
function ledge() {
  const plank = soft([[-80, -15], [80, -15], [77, 9], [-78, 9]], 4)
  const knee = (x) => ({ d: curve([[x - 10, 6, 'c'], [x + 10, 6, 'c'], [x + 7, 12], [x + 1, 18, 'c'], [x - 6, 12]]), c: drift, shade: 3, rim: 0 })
  const grain = stroke('M-66 -2H74M-40 -9H-14M18 -8H46M-58 4H-34M4 4H30', drift[2], 2.2) + [-70, -46, 40, 70].map((x) => path(circle(x, -8, 1.9) + circle(x, 4, 1.9), drift[3])).join('')
  const heap = curve([[-82, -15, 'c'], [-66, -21], [-46, -18], [-26, -19.5], [-6, -15, 'c'], [-18, -11], [-30, -12], [-37, -6], [-48, -11], [-60, -8], [-70, -3], [-81, -7]])
  return figure([knee(-52), knee(52), { d: plank, c: drift, shade: 5, rim: 3.4, on: grain }, { d: heap, c: drifted, shade: 3, rim: 3 }])
}

/** The bottom of a pit: dead coral, in arms that bend like flames. */
function deadCoral() {
  const arms = [[[[0, 20], [-3, -6], [4, -28], [-1, -50]], 18], [[[-1, 8], [-14, -2], [-19, -18], [-13, -37]], 13], [[[2, 0], [14, -9], [20, -24], [16, -43]], 13]]
  const whole = arms.map(([points, w]) => limb(points, [w, w * 0.9, w * 0.66, 3], 10)).reduce((a, b) => union(a, b))
  const row = (list, fill) => path([-128, 0, 128].flatMap((dx) => list.map(([x, y, s, r]) => move(whole, { x: x + dx, y, s, r }))).join(''), fill)
  const bed = (y, fill) => path(curve([[-6, 140, 'c'], [-6, y, 'c'], [0, y], [22, y - 5], [46, y + 2], [76, y - 6], [104, y + 3], [128, y], [134, y, 'c'], [134, 140, 'c']]), fill)
  return row([[40, 32, 0.86, 5], [104, 31, 0.8, -6]], '#8F6B92') + bed(38, '#8F6B92') + row([[8, 44, 1.04, -5], [72, 47, 1.14, 4]], '#5E4570') + bed(51, '#5E4570') + bed(70, '#3B2A50')
}

export const pictures = {
  TiledGrassPlatform: beach,
  Platform: { box: [-88, -26, 176, 50], frames: still(ledge()), slice: [84, 0, 48, 0], fits: [-80, -15, 80, 9] },
  killgground: pit(deadCoral()),
}
