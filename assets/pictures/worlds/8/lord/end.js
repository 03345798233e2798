// Where the hall ends: plates of the hull, and feathers of steel that lean over them.
import { levelEnd, slab } from '#kit/ends.js'
import { common, curve, edge, path, soft, stroke } from '#kit/lib.js'
import { petrol, rivets, steel } from '#kit/steel.js'

const line = petrol[3]
const wall = slab(3, 198, [[0, 110], [-12, 66], [-36, 26, 'c'], [190, 26, 'c'], [196, 100]])
/** Courses of 50 px: two of them repeat. */
const plates = Array.from({ length: 8 }, (_, row) => [-1, 0, 1, 2].map((i) => {
  const [x, y] = [i * 98 + (row % 2) * 49 - 46, row * 50 - 40]
  const d = common(wall, soft([[x + 1, y + 1], [x + 97, y + 1], [x + 97, y + 49], [x + 1, y + 49]], 3))
  return d && path(d, row % 2 ? '#4F7585' : '#47707F') + path(edge(d, -2.4, -3), petrol[2]) + path(edge(d, 2, 2.2), '#6A8E9C')
}).join('')).join('')
const heads = rivets([20, 46, 66, 92, 118, 144, 164, 186].flatMap((x, i) => [0, 1, 2, 3, 4, 5].map((row) => [x, 70 + row * 50 + (i % 2) * 36 - 10])), 2.2, petrol)
const rib = (x, lean) => ({ d: curve([[x, 346, 'c'], [x, 160, 'c'], [x - lean * 0.3, 90], [x - lean, 20, 'c'], [x + 24 - lean, 20, 'c'], [x + 24 - lean * 0.3, 90], [x + 24, 160, 'c'], [x + 24, 346, 'c']]), c: steel, shade: 7, rim: 5, on: rivets([110, 160, 210, 260, 310].map((y) => [x + 12, y]), 3) })
/** A feather of the iron heron, from quill to tip. Each lies over the one before. */
const feather = (x, y, long, drop) => ({ d: curve([[x + 26, y - 10], [x - long * 0.3, y - 24], [x - long * 0.72, y - 8], [x - long, y + drop, 'c'], [x - long * 0.5, y + 14], [x, y + 24], [x + 30, y + 12]]), c: steel, shade: 6, rim: 4, on: stroke(`M${x - long * 0.74} ${y + drop * 0.5}Q${x - long * 0.3} ${y - 4} ${x + 12} ${y + 4}`, steel[2], 3) })
const wing = [[176, 34, 120, 34], [162, 12, 160, 32], [134, -10, 172, 32], [94, -32, 138, 26]].map((one) => feather(...one))

export const pictures = {
  hullEnd: levelEnd([{ d: wall, c: petrol, shade: 0, rim: 0, on: path(wall, line) + plates + heads }, rib(168, 10), rib(8, 34), wing]),
}
