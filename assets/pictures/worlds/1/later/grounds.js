// The ground of single levels: snow on the heights, worn stone in the mine.
import { boulder, covered, ground, stratum } from '#kit/ground.js'
import { path, soft, stroke } from '#kit/lib.js'

const T = 64

// Cold earth, and snow as thick as a pillow.
const frost = { sun: '#BBA79A', warm: '#9A8780', mid: '#7D6E74', layer: '#6B6373', deep: '#5F5767', lit: '#837884', dark: '#4F4759', line: '#2E2A3F' }
const snow = {
  tones: ['#FFFFFF', '#F3F4EF', '#A9BFD8', '#4A5F7E'],
  low: 31,
  end: 39,
  fringe: {
    left: [[18, 23, 'c'], [21, 32], [32, 38], [44, 31], [47, 22, 'c'], [51, 29]], 1: [[12, 29], [16, 21, 'c'], [19, 33], [32, 42], [44, 33], [47, 22, 'c'], [51, 29]],
    2: [[15, 30], [20, 22, 'c'], [23, 29], [34, 35], [46, 30], [50, 23, 'c'], [54, 29]], alone: [[17, 23, 'c'], [20, 31], [31, 39], [43, 31], [46, 23, 'c']], right: [[13, 29], [17, 22, 'c'], [20, 32], [31, 39], [43, 31], [46, 23, 'c']],
  },
}
const cold = ['#8C879A', '#514B60', '#403B50']
const layer = path(stratum, frost.layer)
const snowy = ground(frost, [layer, layer + boulder(30, 42, 15, 10, -8, cold) + boulder(51, 48, 6, 4.6, 10, cold) + boulder(10, 51, 4, 3, 0, cold)], covered(frost, snow))

// Rock that has been cut, and a floor of flat stones, worn by boots and wheels.
const slate = { sun: '#A8917F', warm: '#8B7568', mid: '#766159', layer: '#6D5B57', deep: '#63524F', lit: '#88766E', dark: '#514343', line: '#30272C' }
/** The undersides of flat stones: corners, and a notch [x] where two of them meet. */
const slabs = (list) => list.flatMap(([x, y]) => (y ? [[x, y, 'c']] : [[x - 4, 19, 'c'], [x, 13, 'c'], [x + 3, 18, 'c']]))
const flags = {
  tones: ['#F1E2C6', '#BBA692', '#8F7C74', '#3B3035'],
  low: 20,
  end: 24,
  fringe: {
    left: slabs([[16, 21], [27], [46, 22]]), 1: slabs([[14], [28, 22], [48]]),
    2: slabs([[12, 22], [31], [46, 18]]), alone: slabs([[16, 21], [36], [44, 22]]), right: slabs([[12, 21], [30], [44, 21]]),
  },
}
const gravel = ['#B8A591', '#8F7B6E', '#6F5C55']
const pebbles = [[16, 31, 4.4, 3], [27, 37, 3, 2.2], [41, 30, 5, 3.4], [49, 38, 2.6, 2]].map(([x, y, w, h]) => boulder(x, y, w, h, -6, gravel)).join('')
const worn = covered(slate, flags)
const joints = (kind) => stroke(flags.fringe[kind].filter(([, y]) => y === 13).map(([x]) => `M${x} 13L${x + 1} 5`).join(''), '#5C4C4A', 2)
const floor = (kind, left, right) => worn(kind, left, right) + joints(kind) + pebbles
/** Rock lies in plates that run on from tile to tile. */
const plates = path(soft([[-6, 21], [0, 21], [40, 12], [45, 20], [T, 21], [T + 6, 19.6], [T + 6, 30], [T, 31], [48, 34], [43, 26], [0, 31], [-6, 32]], 1), slate.layer)
/** A crack, and a stone with a little ore in it. */
const ore = ['#D8BC8E', '#B29370', '#94785F']
const find = stroke('M40 2L47 10L43 17L52 27M47 10L55 8', slate.dark, 2.4) + boulder(27, 47, 13, 8, -8, ['#93807A', '#786661', '#5A4A49']) + boulder(24, 45, 4.4, 2.8, 20, ore) + boulder(32, 49, 2.8, 2, -20, ore)
const rocky = ground(slate, [plates, plates + find], floor)

export const pictures = { snowGround: snowy, mineGround: rocky }
