// The runners of the king of the thistles: they hang from his gate and creep along it, paler than he is.
import { curve, figure, limb, move, soft, stroke } from '#kit/lib.js'

const vine = ['#B88BA6', '#8A5C7E', '#6B4768', '#3F2B47']
const green = ['#AEC3A0', '#7B9C85', '#587A73', '#2B4A4E']
const bloom = ['#F0A9BE', '#CF6A91', '#A04C76', '#5B2A4C']

const runner = (points, widths) => ({ d: limb(points, widths, 18), c: vine, shade: 3, rim: 2.4 })
const knot = (x, y, r) => ({ d: move(soft([[-6, 3], [6, 3], [3, -7], [-3, -7]], 3), { x, y, r }), c: vine, shade: 1.6, rim: 1.6 })
function leaf(x, y, r, s = 1) {
  const at = { x, y, r, s }
  const d = soft([[0, 6], [8, -6], [17, -6], [22, -17, 1], [30, -7], [42, -12, 1], [42, -1], [54, 5, 1], [41, 9], [36, 19, 1], [26, 12], [15, 15]], 3)
  return { d: move(d, at), c: green, shade: 3, rim: 2.4, on: stroke(move('M4 4Q24 0 42 4', at), green[2], 2.2) }
}
/** A bud that looks down. */
const bud = (x, y, r) => [
  { d: move(soft([[-11, 4, 5], [-14, 22], [-8, 17], [-4, 28, 1], [0, 18], [6, 28, 1], [8, 17], [14, 21, 1], [11, 4, 5]], 3), { x, y, r }), c: bloom, shade: 3, rim: 2.4 },
  { d: move(curve([[-12, 8, 'c'], [-13, -3], [0, -8], [13, -3], [12, 8, 'c'], [0, 12]]), { x, y, r }), c: green, shade: 2.4, rim: 2 },
]

const hanging = (long, way) => figure([
  leaf(way * 4, long * 0.42, way > 0 ? 12 : 168, 0.8),
  runner([[0, -6], [way * -7, long * 0.3], [way * 9, long * 0.66], [way * -2, long]], [13, 10, 8, 5]),
  [[way * -12, long * 0.26, way * -84], [way * 12, long * 0.62, way * 84]].map(([x, y, r]) => knot(x, y, r)),
  bud(way * -2, long, way * 8),
])
const creeping = figure([
  leaf(-62, -4, -150, 0.9), leaf(12, -12, -58), leaf(70, 8, 34, 0.9),
  runner([[-112, 18], [-66, -8], [-18, 8], [26, -12], [72, 8], [112, -14]], [6, 11, 14, 13, 10, 4]),
  [[-88, -2, -30], [-36, 10, 176], [0, -8, -8], [48, 6, 170], [92, -10, -14]].map(([x, y, r]) => knot(x, y, r)),
])

export const pictures = {
  briar: { box: [-126, -70, 252, 190], frames: { short: hanging(52, 1), long: hanging(78, -1), creeping } },
}
