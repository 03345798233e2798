// Where the heights end, the mine, and the castle.
import { levelEnd } from '#kit/ends.js'
import { common, curve, edge, path, soft } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { crag, turf } from '../end.js'

/** Snow as thick as a pillow, which hangs over the edge. */
const snow = curve([[-49, 24], [-42, -16], [10, -50], [74, -62], [130, -44], [168, -4], [196, 42], [202, 72], [190, 82], [180, 62, 'c'], [174, 78], [160, 72], [152, 42, 'c'], [146, 56], [130, 50], [118, 14, 'c'], [110, 30], [92, 26], [80, 2, 'c'], [70, 24], [50, 22], [40, 6, 'c'], [28, 28], [8, 24], [0, 16, 'c'], [-10, 46], [-28, 48], [-34, 36, 'c'], [-44, 42]])
const straw = ['#F6E7B0', '#C9AE68', '#97804E', '#43382C']

// A tower without stairs or door. It leans out under its battlements.
const line = '#322E45'
const stones = ['#7B7389', '#716A81', '#82798C']
const coping = ['#FBF1D6', '#CDBFA4', '#9E948F', line]
const tower = soft([[3, 346, 0], [3, 150, 40], [-26, 40, 20], [-26, 10, 0], [226, 10, 0], [226, 40, 20], [197, 150, 40], [197, 346, 0]], 0)
/** Courses of 25 px: four of them repeat. */
const courses = Array.from({ length: 15 }, (_, row) => [-1, 0, 1, 2, 3, 4].map((i) => {
  const [x, y] = [i * 49 + (row % 2) * 24.5 - 22, row * 25 - 15]
  const d = common(tower, soft([[x + 1.4, y + 1.4], [x + 47.6, y + 1.4], [x + 47.6, y + 23.6], [x + 1.4, y + 23.6]], 4))
  return path(d, stones[(i + 3 + (row % 4) * 2) % 3]) + path(edge(d, -2.4, -2.8), '#645D76') + path(edge(d, 1.8, 1.8), '#8F8697')
}).join('')).join('')
const merlon = (x) => ({ d: soft([[x, -46], [x + 46, -46], [x + 46, 4], [x, 4]], 5), c: ['#A39AA8', '#82798C', '#645D76', line], shade: 6, rim: 4 })
const cope = (x, y, w) => ({ d: soft([[x, y], [x + w, y], [x + w, y + 15], [x, y + 15]], 5), c: coping, shade: 4, rim: 4 })
const moss = curve([[-36, 0, 'c'], [18, 0, 'c'], [14, 18], [4, 26], [-2, 18], [-10, 52], [-20, 40], [-24, 24], [-32, 30]])
const battlements = [[-28, 42, 112, 182].map(merlon), [-33, 37, 107, 177].map((x) => cope(x, -56, 56)), cope(-36, 0, 272), { d: moss, c: c.grass, shade: 4, rim: 4 }]
const castle = (away) => [{ d: tower, c: [stones[2], '#565069', '#565069', line], shade: 0, rim: 0, on: courses + path(common(tower, away), '#322E45', 'opacity=".22"') }, battlements]

export const pictures = {
  snowEnd: crag(['#E4E8F0', '#A5A2B4', '#827C90', '#5F5767', '#2E2A3F'], { d: snow, c: ['#FFFFFF', '#F3F4EF', '#A9BFD8', '#4A5F7E'], shade: 7, rim: 0 }),
  mineEnd: crag(['#E8D3B4', '#A8917F', '#8B7568', '#63524F', '#30272C'], { d: turf, c: straw, shade: 5, rim: 4 }),
  castleEnd: levelEnd(castle('M140 -80H260V400H140Z'), castle('M-60 -80H60V400H-60Z')),
}
