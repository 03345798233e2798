// Where the dream fair ends: the wall round it, painted boards under a fringe of cloth.
import { levelEnd } from '#kit/ends.js'
import { turf } from '#kit/fair.js'
import { circle, curve, path, soft, stroke } from '#kit/lib.js'

const line = '#221A40'
const boards = [['#A883C4', '#76528F', '#5E4080', line], ['#E6BBDD', '#A978B4', '#85589C', line]]
const post = ['#FBDCE6', '#C58BB6', '#8F619E', '#3A2353']
const lamp = ['#FFFFFF', '#E4FFF0', '#A6DFD2', '#3A2353']

const width = 36
const board = (i) => {
  const x = 10 + i * width
  const d = soft([[x, 30, 0], [x + width, 30, 0], [x + width, 344, 0], [x, 344, 0]], 0)
  const moon = (y) => path(soft([[x + 18, y - 20], [x + 29, y], [x + 18, y + 20], [x + 7, y]], 2), boards[i % 2][2])
  return { d, c: boards[i % 2], shade: 4, rim: 3, on: [110, 210, 306].map(moon).join('') }
}
const pole = (x, lean) => [
  { d: curve([[x - 11, 344, 'c'], [x - 11, 160, 'c'], [x - 12 - lean * 0.3, 80], [x - 10 - lean, -6, 'c'], [x + 10 - lean, -6, 'c'], [x + 11 - lean * 0.3, 80], [x + 11, 160, 'c'], [x + 11, 344, 'c']]), c: post, shade: 6, rim: 4 },
  { d: circle(x - lean, -24, 19), c: lamp, shade: 6, rim: 0 },
]
const lobes = [0, 1, 2, 3, 4].flatMap((i) => { const x = 222 - i * 49; return [[x, 62, 'c'], [x - 12, 90], [x - 34, 90], [x - 47, 66]] })
const fringe = curve([[-22, 26, 'c'], [30, 8], [100, 2], [170, 8], [222, 26, 'c'], ...lobes, [-24, 60, 'c']])
const hem = stroke('M-18 46Q100 14 218 46', turf[2], 4)

export const pictures = { levelEnd: { ...levelEnd([[0, 1, 2, 3, 4].map(board), pole(188, -14), pole(12, 14), { d: fringe, c: turf, shade: 7, rim: 5, on: hem }], false), density: 0.7 } }
