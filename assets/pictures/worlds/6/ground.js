// The ground of the garden at war, its ledges and drains, and the bottom of its pits.

import { pit } from '#kit/danger.js'
import { g } from '#kit/garden.js'
import { boulder, ground, sides, stratum } from '#kit/ground.js'
import { common, curve, edge, figure, limb, move, path, soft, still, stroke } from '#kit/lib.js'

const T = 64

// Plum earth behind a border of scalloped clay tiles, and a lawn as flat as scissors can make it.
const soil = { sun: '#A9748A', warm: '#7E5069', mid: '#70455F', layer: '#6A425C', deep: '#613B56', lit: '#85566F', dark: '#4E2D49', line: '#2F1A33' }
const tile = ['#E0A385', '#BA7562', '#A2615A', '#5E303F']

/** Clay tiles in the shape of shields, two to a tile of ground, and their shadow. */
export function shields(left, right, tones = tile, shadow = soil.dark) {
  const from = left === 'open' ? 5 : left === 'wall' ? 9 : 0
  const w = ((right === 'open' ? T - 5 : right === 'wall' ? T - 9 : T) - from) / 2
  const shield = (x, low = 0) => curve([[x, 4, 'c'], [x + w, 4, 'c'], [x + w, 24 + low], [x + w * 0.87, 32 + low], [x + w / 2, 42 + low, 'c'], [x + w * 0.13, 32 + low], [x, 24 + low]])
  const all = [from, from + w]
  return path(all.map((x) => shield(x, 9)).join(''), shadow) + all.map((x) => {
    const d = shield(x)
    return path(d, tones[1]) + path(common(d, `M${x + w / 2} 0H${x + w + 2}V50H${x + w / 2}Z`), tones[2]) + path(edge(d, 2, 0), tones[0]) + stroke(d, tones[3], 2.2)
  }).join('')
}

/** A lawn as flat as scissors can make it; its lower edge is small leaves, where [x, y] are their tips. */
const blades = {
  left: [18, 26, 35, 43, 52, 60], 1: [5, 13, 22, 30, 39, 47, 56], 2: [8, 17, 25, 34, 42, 51, 59], alone: [18, 26, 34, 42, 49], right: [5, 13, 22, 30, 39, 47],
}
export const lawn = ([sun, base, shade, line]) => (kind, left, right) => {
  const low = blades[kind].flatMap((x, i) => [[x, 19 + (i % 3), 'c'], [x + 4, 15]]).toReversed()
  const from = left ? [[13, 17], [8, 22], [3, 18], [1.8, 10], [7, 2.4]] : [[0, 15], [-6, 15, 'c'], [-6, 2, 'c']]
  const to = right ? [[T - 7, 2.4], [T - 1.8, 10], [T - 3, 18], [T - 8, 22], [T - 13, 17]] : [[T + 6, 2, 'c'], [T + 6, 15, 'c'], [T, 15]]
  const cap = curve([...to, ...low, ...from])
  return path(cap, base) + path(edge(cap, -0.6, -4), shade) + path(common(cap, `M-9 -2H${T + 9}V7.6H-9Z`), sun) + (left ? path(common(edge(cap, 3.4, 0), 'M0 0H9V30H0Z'), sun) : '') + stroke(cap, line, 3.6)
}
const grass = lawn(g.lime)
const upper = (kind, left, right) => sides(soil, left === 'open', right === 'open', 16) + shields(left, right) + grass(kind, left, right)

const layer = path(stratum, soil.layer)
const stones = ['#8F6480', '#75496A', '#55314F']
const bed = ground(soil, [layer, layer + boulder(38, 43, 12, 8, -10, stones) + boulder(18, 50, 4.6, 3.4, 12, stones)], upper)

const moss = (points) => ({ d: curve(points), c: g.lime, shade: 3, rim: 3 })

/** A trough of clay with a little of what grew in it. */
function trough() {
  const body = soft([[-77, -8], [77, -8], [73, 9, 3], [-73, 9, 3]], 2)
  const rim = soft([[-80, -15, 4], [80, -15, 4], [80, -5, 4], [-80, -5, 4]], 4)
  const relief = stroke('M-70 2H70', g.clay[2], 2.4)
  return figure([
    { d: body, c: g.clay, shade: 5, rim: 0, on: path('M-78 -6H78V-1H-78Z', g.clay[2]) + relief },
    { d: rim, c: g.clay, shade: 3, rim: 3.2 },
    moss([[-82, -16], [-64, -19], [-44, -17.4], [-24, -19], [-10, -15.6], [-14, -10], [-22, -12], [-29, -4], [-37, -11], [-46, -9], [-53, 3], [-61, -8], [-70, -2], [-77, -9]]),
  ])
}

/** Two canes, knotted together with twine. */
function canes() {
  const green = ['#F4F2A6', '#BDB95A', '#878342', '#40402B']
  const cane = (y, x) => ({ d: soft([[-62 + x, y - 4], [62 + x, y - 4], [62 + x, y + 4], [-62 + x, y + 4]], 3), c: green, shade: 2, rim: 2 })
  const node = (x, y) => ({ d: soft([[x - 2.6, y - 5], [x + 2.6, y - 5], [x + 2.6, y + 5], [x - 2.6, y + 5]], 2), c: green, shade: 1.4, rim: 1.4 })
  const twine = (x) => ({ d: soft([[x - 5, -8], [x + 5, -8], [x + 5, 10], [x - 5, 10]], 3), c: g.clay, shade: 2, rim: 2, on: stroke(`M${x - 5} -1l10 -3M${x - 5} 5l10 -3`, g.clay[2], 1.8) })
  return figure([cane(6, 1), cane(-1, -1), node(-28, -1), node(30, 6), node(13, -1), node(-12, 6), twine(-48), twine(48)])
}

/** A leaf of the bean, broad enough to stand on, on whatever side of it. */
function beanLeaf() {
  const blade = curve([[-72, 4, 'c'], [-46, -7], [0, -10], [46, -7], [72, 4, 'c'], [42, 16], [0, 21], [-42, 16]])
  return figure([{ d: blade, c: g.lime, shade: 6, rim: 4, on: stroke('M-70 4Q0 -2 70 4M-34 2L-20 15M-6 1L2 17M22 1L30 13M-24 1L-14 -7M4 0L12 -8', g.lime[2], 2.6) }])
}

/** The bean: two shoots wound around each other, 96 px a turn. It can be stretched; the tip looks for the sun. */
function beanstalk() {
  const lime = ['#F7F79C', '#A9C64F', '#6F9147', '#3F5A3C']
  const dark = ['#D6E67E', '#86A845', '#5B7D3E', '#3F5A3C']
  const strand = (phase, from, to) => limb(Array.from({ length: (to - from) / 12 + 1 }, (_, i) => [Math.sin(((from + i * 12) / 96) * 2 * Math.PI + phase) * 6, from + i * 12]), [7, 7], 40)
  const leaf = (x, y, r, s = 1) => ({ d: move(curve([[0, 0, 'c'], [9, -13], [25, -12], [38, 3, 'c'], [24, 13], [8, 10]]), { x, y, r, s }), c: g.lime, shade: 3, rim: 2, on: stroke(move('M3 0Q18 -2 34 3', { x, y, r, s }), g.lime[2], 2) })
  const turns = [-2, -1, 0, 1].flatMap((i) => [leaf(5, i * 96 + 30, -22, 0.5), leaf(-5, i * 96 + 76, 196, 0.5)])
  const tip = limb([[0, -104], [8, -128], [26, -142], [38, -128], [28, -116], [22, -124]], [11, 9, 7, 5, 3, 2], 14)
  return figure([
    { d: strand(Math.PI, -108, 96), c: dark, shade: 3, rim: 2 }, { d: strand(0, -108, 96), c: lime, shade: 3, rim: 3 },
    turns.filter((_, i) => i > 1 && i < 7), leaf(2, -112, 206, 0.6), { d: tip, c: lime, shade: 2, rim: 2 },
  ])
}

/** A flower pot as long as a drain, in its saucer. Origin in the middle; 100 px high; the shaft can be stretched. */
function pot() {
  const shaft = soft([[-33, -24], [33, -24], [31, 46], [-31, 46]], 1)
  const collar = soft([[-42, -48, 4], [42, -48, 4], [39, -21, 4], [-39, -21, 4]], 4)
  const saucer = soft([[-40, 38, 3], [40, 38, 3], [35, 50, 3], [-35, 50, 3]], 3)
  return figure([
    { d: shaft, c: g.clay, shade: 10, rim: 5, on: path(common(shaft, 'M-40 -24H40V-13Q0 -8 -40 -13Z'), g.clay[2]) },
    { d: saucer, c: g.clay, shade: 4, rim: 3 },
    { d: collar, c: g.clay, shade: 8, rim: 4.4, on: stroke('M18 -47l-4 7l5 6l-3 5', g.clay[3], 2.4) + stroke('M-37 -29H35', g.clay[2], 2.4) },
    moss([[-45, -50], [-26, -53], [-8, -50], [-12, -44], [-18, -46], [-23, -37], [-30, -44], [-35, -34], [-42, -41]]),
  ])
}

/** The bottom of a pit: what the gardeners have cut off and thrown down. */
function cuttings() {
  const leaf = (x, y, r, l) => move(curve([[0, 0, 'c'], [l * 0.3, -l * 0.26], [l * 0.7, -l * 0.22], [l, 0, 'c'], [l * 0.66, l * 0.2], [l * 0.3, l * 0.18]]), { x, y, r })
  const row = (list, [rim, colour, , line]) => {
    const all = [-128, 0, 128].flatMap((dx) => list.map(([x, ...rest]) => leaf(x + dx, ...rest)))
    return all.map((d) => stroke(d, line, 4) + path(d, colour) + path(edge(d, 1.6, 2), rim)).join('')
  }
  return (
    path('M0 34H128V128H0Z', '#33244A') +
    row([[10, 40, -60, 44], [40, 42, -112, 40], [70, 42, -70, 46], [100, 40, -120, 42], [122, 44, -84, 38]], ['#9DB58A', '#728F70', '', '#33244A']) +
    row([[0, 62, -30, 40], [34, 66, -150, 38], [60, 64, -34, 42], [96, 66, -146, 40]], ['#728F70', '#4F6C60', '', '#33244A'])
  )
}

export const pictures = {
  TiledGrassPlatform: bed,
  Platform: { box: [-88, -26, 176, 50], frames: still(trough()), slice: [84, 0, 48, 0], fits: [-80, -15, 80, 9] },
  Jumpthru: { box: [-66, -13, 132, 28], frames: still(canes()), slice: [43, 0, 43, 0], fits: [-62, -6, 62, 10] },
  beanLeaf: { box: [-76, -13, 152, 38], frames: still(beanLeaf()), slice: [50, 0, 50, 0], fits: [-62, -6, 62, 10] },
  beanstalk: { box: [-54, -154, 108, 250], frames: still(beanstalk()), slice: [0, 106, 0, 48], fits: [-20, -134, 20, 96] },
  tubo: { box: [-50, -56, 100, 112], frames: still(pot()), slice: [0, 61, 0, 33], fits: [-40, -48, 40, 50] },
  killgground: pit(cuttings()),
}
