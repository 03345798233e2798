// Scenery of the coral coast that stands in all of its levels: palms in the wind, sea grapes, shells, signs. Pale, with a soft line.
import { circle, curve, figure, frames, limb, move, path, soft, still, stroke, turn } from '#kit/lib.js'

const soften = { out: 1.6, inner: 2 }
const leaf = ['#EAF6B4', '#A9D387', '#78B48C', '#4C8878']
const trunk = ['#F1DEB6', '#CBB08E', '#A38D80', '#74666A']
const timber = ['#FBEBCB', '#D9BF9A', '#B29B88', '#7C6C6E']
const shell = ['#FFFFFF', '#FBF1DC', '#DCCFBE', '#93868A']

/** A frond l px long whose lower edge is a comb; it droops as far as it is told. */
function frond(l, droop) {
  const at = (t, off = 0) => [l * t - off * 0.25 * t, l * (-0.62 * t + (0.66 + droop) * t * t) + off]
  const comb = [0.96, 0.8, 0.64, 0.48, 0.32].flatMap((t, i) => [[...at(t, l * (0.1 + i * 0.036)), 'c'], [...at(t - 0.07, l * 0.06), 'c']])
  return curve([[0, 3, 'c'], [0, -3, 'c'], at(0.25, -l * 0.045), at(0.5, -l * 0.05), at(0.78, -l * 0.03), [...at(1.04), 'c'], ...comb, [l * 0.1, 4]])
}

/** t: how far the gust has passed, 0..1; way: 1 leans to the right, -1 to the left. Origin 112 px above the foot. */
function palm(t, way) {
  const gust = (lag) => Math.sin((t - lag) * Math.PI * 2)
  const [x, y] = [34 + gust(0) * 3, -96 + gust(0) * 0.6]
  const stem = limb([[-26, 114], [-24, 50], [-2, -26], [x, y]], [22, 15, 12, 11], 14)
  const rings = [92, 70, 48, 26, 4, -18, -40, -62].map((at, i) => {
    const k = (114 - at) / 210
    const mid = -27 + 60 * k ** 1.7 + gust(0) * 3 * k ** 3
    return `M${(mid - 11 + k * 4).toFixed(1)} ${at}q${(9 - k * 2).toFixed(1)} ${i % 2 ? 5 : 6} ${(17 - k * 4).toFixed(1)} 0`
  })
  const crown = (list, tones, light) => list.map(([r, l, flip, lag]) => ({ d: move(frond(l, gust(lag) * 0.05), { x, y, r: r + gust(lag) * 2.4 * flip, sx: flip }), c: tones, ...light, ...soften }))
  const shaded = [leaf[1], leaf[2], leaf[2], leaf[3]]
  return figure(turn([
    crown([[-34, 66, 1, 0.1], [30, 70, -1, 0.2], [34, 82, 1, 0.3]], shaded, { shade: 0, rim: 2 }),
    { d: stem, c: trunk, shade: 5, rim: 3.6, ...soften, on: stroke(rings.join(''), trunk[2], 2.4) },
    [[-5, 10], [8, 12]].map(([a, b]) => ({ d: circle(x + a, y + b, 8), c: timber, shade: 3, rim: 2, ...soften })),
    crown([[-40, 88, -1, 0.25], [-24, 92, 1, 0.15], [-2, 96, -1, 0.35], [8, 94, 1, 0.3], [-62, 70, 1, 0]], leaf, { shade: 4, rim: 3 }),
  ], { sx: way }))
}

/** Sea grapes: round leaves in a low heap, drifted sand at its foot. */
function bush() {
  const one = ([x, y, r], i) => ({ d: circle(x, y, r, r * 0.9), c: i % 3 === 1 ? [leaf[1], leaf[2], leaf[2], leaf[3]] : leaf, shade: 3.4, rim: 2.6, ...soften, on: stroke(`M${x - r * 0.5} ${y + r * 0.3}L${x + r * 0.4} ${y - r * 0.3}`, leaf[2], 1.8) })
  const sand = { d: curve([[-62, 24, 'c'], [-40, 17], [-12, 13], [14, 16], [40, 15], [62, 24, 'c']]), c: ['#FFFDEE', '#F6E9C6', '#E0CCA2', '#A99780'], shade: 2, rim: 2.4, ...soften }
  return figure([[[-8, -12, 15], [14, -14, 14], [-30, 0, 15], [34, -1, 15], [-46, 12, 12], [48, 12, 11], [2, 2, 17], [-20, 12, 14], [24, 12, 15]].map(one), sand])
}

function sign() {
  // An old oar with a board.
  const post = soft([[-4, -30], [4, -30], [5, 44], [-5, 44]], 2)
  const board = soft([[-36, -36], [20, -38], [41, -21], [22, -4], [-34, -7], [-30, -21]], 4)
  const wood = ['#FFF0CE', '#C9986C', '#9A6E56', '#513534']
  const rope = { d: soft([[-6, -33], [6, -33], [6, -9], [-6, -9]], 3), c: ['#FFF6DA', '#E8D2A2', '#B99B78', wood[3]], shade: 2, rim: 2 }
  return figure([{ d: post, c: wood, shade: 3, rim: 2.4 }, { d: board, c: wood, shade: 4, rim: 3.2, on: stroke('M-14 -21H16M7 -29L16 -21L7 -13', '#FFF6DC', 5.4) }, turn([rope], { x: -25, y: 0, s: 0.9 })])
}

/** Small things that break the line of the ground: grass, shells, a stone, driftwood. Origin at the foot. */
const bits = {
  grass: figure([[-14, -13, -26], [-6, -7, -36], [2, 1, -42], [9, 10, -32], [16, 17, -20]].map(([x, dx, h]) => ({ d: curve([[x - 4, 1, 'c'], [x - 2, h * 0.5], [x + dx * 0.6, h, 'c'], [x + 2.4, h * 0.5], [x + 4, 1, 'c']]), c: leaf, shade: 2, rim: 2, ...soften }))),
  shells: (() => {
    const ray = (x, y, r) => { // a starfish, as white as a bone
      const points = Array.from({ length: 10 }, (_, i) => [Math.cos((i * Math.PI) / 5 - 1.3) * r * (i % 2 ? 0.46 : 1), Math.sin((i * Math.PI) / 5 - 1.3) * r * (i % 2 ? 0.4 : 0.86), i % 2 ? 2 : 4])
      return { d: move(soft(points, 2), { x, y }), c: shell, shade: 2.4, rim: 2, ...soften, on: [0, 2, 4, 6, 8].map((i) => path(circle(x + points[i][0] * 0.5, y + points[i][1] * 0.5, 1.3), shell[2])).join('') }
    }
    const scallop = { d: curve([[-21, 1, 'c'], [-30, -7], [-28, -17], [-17, -22], [-6, -17], [-4, -7], [-13, 1, 'c']]), c: ['#F4F3FC', '#CBD0EA', '#A5ACD2', '#7880A8'], shade: 3, rim: 2.4, ...soften, on: stroke('M-17 0L-26 -10M-17 0L-21 -18M-17 0L-13 -18M-17 0L-8 -10', '#A5ACD2', 2) }
    return figure([scallop, ray(14, -12, 15)])
  })(),
  driftwood: figure([
    { d: limb([[18, -4], [30, -14], [34, -26]], [7, 5, 2], 8), c: timber, shade: 2, rim: 2, ...soften },
    { d: curve([[-52, -1], [-46, -9], [-14, -13], [22, -10], [50, -15], [55, -8], [40, -2], [8, 1], [-30, 2]]), c: timber, shade: 3.4, rim: 3, ...soften, on: stroke('M-38 -5Q-16 -9 2 -6M12 -4Q26 -4 38 -8', timber[2], 2) },
  ]),
}

export const pictures = {
  palm: { box: [-150, -176, 300, 294], frames: frames([0, 1, 2, 3], (i) => palm(i / 4, 1)) },
  'palm left': { box: [-150, -176, 300, 294], frames: frames([0, 1, 2, 3], (i) => palm(i / 4, -1)) },
  bush: { box: [-68, -34, 136, 62], frames: still(bush()) },
  BackgroundObjects: { box: [-60, -50, 120, 56], frames: bits },
  flecha: { box: [-46, -46, 94, 94], frames: still(sign()) },
}
