// The ground of single levels of the jungle: a bough in the treetops, river stones, the floor of the court, the mire.
import { boulder, covered, ground, stratum } from '#kit/ground.js'
import { circle, curve, edge, path, soft, stroke } from '#kit/lib.js'
import { fringe, grown, rooted, roots } from '../ground.js'

const T = 64

// Up in the treetops one walks on boughs as broad as streets: bark in long furrows, under ferns.
const bark = { warm: '#9C8A55', mid: '#857649', layer: '#766A46', deep: '#675C40', lit: '#9A8B5C', dark: '#4D4636', line: '#292925' }
const furrow = (x, y, l, w) => curve([[x, y, 'c'], [x + l * 0.5, y - w], [x + l, y + 2, 'c'], [x + l * 0.5, y + w * 0.7]])
const grain = path(curve([[-6, 14, 'c'], [0, 14], [22, 11], [44, 17], [T, 14], [T + 6, 14, 'c'], [T + 6, 18, 'c'], [T, 18], [44, 22], [22, 15], [0, 18], [-6, 18, 'c']]) + furrow(6, 34, 44, 3) + furrow(30, 50, 26, 2.6), bark.layer) + path(furrow(12, 40, 30, 2) + furrow(38, 30, 20, 2), bark.dark, 'opacity=".5"')
const knot = path(circle(34, 41, 17, 11), bark.dark, 'opacity=".55"') + path(circle(34, 41, 12, 7.4), bark.layer) + path(circle(35, 41, 7, 4), bark.dark)
const ferns = ['#C9F0B4', '#45AB8C', '#26787A', '#0E333C']
const strings = { left: [[20, 6, 40, 4], [46, 5, 30, -3]], 1: [[18, 5, 30, 3], [47, 7, 44, -4]], 2: [[14, 7, 42, 4], [48, 5, 33, 3]], alone: [[22, 6, 40, 3], [43, 5, 31, -3]], right: [[15, 5, 33, 3], [38, 7, 42, -4]] }
const bough = ground(bark, [grain, grain + knot], grown(bark, ferns, fringe, 20, (kind) => roots(strings[kind], { lit: '#86CFA0', base: '#4E9C84', dark: '#3B7F76' })))

/** Edges of flat stones: the underside of each, and where two of them meet. */
const slabs = (list) => list.flatMap(([x, y]) => (y ? [[x, y, 'c']] : [[x - 3, 22, 'c'], [x, 15, 'c'], [x + 3, 22, 'c']]))
const joints = (list, colour) => stroke(list.filter(([, y]) => !y).map(([x]) => `M${x} 15V4`).join(''), colour, 2.2)

// The bed of a river that has gone elsewhere: round stones, wet and cool.
const silt = { sun: '#6F9A95', warm: '#567F80', mid: '#44696F', layer: '#345761', deep: '#2C4B57', lit: '#4C737A', dark: '#223D4A', line: '#13293A' }
const pebble = (x, w, h) => [[x - w / 2, 14, 'c'], [x - w * 0.34, h * 0.82], [x, h], [x + w * 0.36, h * 0.8]]
const bed = { left: [[24, 24, 27], [46, 20, 24], [60, 8, 20]], 1: [[11, 20, 23], [34, 26, 28], [56, 17, 22]], 2: [[13, 25, 27], [36, 20, 23], [55, 18, 26]], alone: [[23, 22, 27], [42, 16, 24]], right: [[10, 18, 22], [30, 22, 27], [46, 9, 20]] }
const stones = { tones: ['#F3F7E0', '#A9BFAE', '#728F91', '#1C3644'], low: 15, end: 27, fringe: Object.fromEntries(Object.entries(bed).map(([kind, list]) => [kind, list.flatMap(([x, w, h]) => pebble(x, w, h))])) }
const wet = covered(silt, stones)
const weed = (x) => path(curve([[x, 4, 'c'], [x + 16, 4, 'c'], [x + 13, 11], [x + 10, 17, 'c'], [x + 7, 10], [x + 3, 14, 'c']]), '#58AE7C')
const cold = ['#7D9A9A', '#587A80', '#3F5F6A']
const current = path(stratum, silt.layer)
const river = ground(silt, [current, current + boulder(34, 45, 14, 8, -6, cold) + boulder(14, 50, 5, 3.6, 8, cold)], (kind, left, right) => wet(kind, left, right) + stroke(bed[kind].slice(1).map(([x, w]) => `M${x - w / 2} 14L${x - w / 2 + 1} 6`).join(''), stones.tones[3], 2.2) + weed({ left: 30, 1: 22, 2: 40, alone: 26, right: 16 }[kind]))

// The court: broad flags of yellow stone, a stitch carved into each. Grass has found the joints.
const sand = { sun: '#C09A63', warm: '#93744F', mid: '#775F48', layer: '#5B4C44', deep: '#50433F', lit: '#796455', dark: '#3E3437', line: '#2A2028' }
const plan = { left: [[19, 25], [40], [48, 26]], 1: [[16, 26], [32], [48, 25]], 2: [[12], [22, 25], [50, 26]], alone: [[20, 26], [44, 25]], right: [[15, 25], [26], [46, 25]] }
const flags = { tones: ['#FFEDB8', '#D9B271', '#A6825B', sand.line], low: 25, end: 27, fringe: Object.fromEntries(Object.entries(plan).map(([kind, list]) => [kind, slabs(list)])) }
const paved = covered(sand, flags)
const stitch = (x) => `M${x - 5} 13L${x} 18L${x + 5} 13`
const blades = (x) => path(curve([[x - 6, 5, 'c'], [x - 8, -1, 'c'], [x - 2, 2], [x, -3, 'c'], [x + 3, 2], [x + 8, 0, 'c'], [x + 6, 5, 'c'], [x + 2, 13], [x, 17, 'c'], [x - 3, 12]]), '#4BA95E')
const carved = ['#A58F6E', '#81705C', '#655850']
const rubble = path(stratum, sand.layer)
const court = ground(sand, [rubble, rubble + path(soft([[17, 34], [51, 34], [51, 54], [17, 54]], 4), carved[1]) + path(edge(soft([[17, 34], [51, 34], [51, 54], [17, 54]], 4), 2, 2), carved[0]) + stroke('M25 40L34 48L43 40', carved[2], 3)], (kind, left, right) =>
  paved(kind, left, right) + joints(plan[kind], sand.line) + stroke({ left: [26], 1: [17, 48], 2: [38], alone: [32], right: [44] }[kind].map(stitch).join(''), flags.tones[2], 2.4) + (kind === '1' || kind === 'right' ? blades(kind === '1' ? 32 : 26) : ''))

// Where the slime has its den: black earth, pale roots, moss that shines in the dark.
const night = { warm: '#6B5B86', mid: '#4E4568', layer: '#423B5E', deep: '#383251', lit: '#5E557E', dark: '#2A2542', line: '#171530' }
const bubbles = path(circle(26, 42, 9) + circle(41, 48, 5.4) + circle(44, 35, 3), '#4D4470') + path(circle(23, 39, 2.6) + circle(39.6, 46.4, 1.6), '#7C6FA6')
const vein = path(stratum, night.layer)
const mire = ground(night, [vein, vein + bubbles], grown(night, ['#D6FBDD', '#54B5A4', '#2E7688', '#10263F'], fringe, 20, (kind) => roots(rooted[kind], { lit: '#C9B6DE', base: '#8E7CB0', dark: '#63558A' })))

export const pictures = { boughGround: bough, riverGround: river, courtGround: court, mireGround: mire }
