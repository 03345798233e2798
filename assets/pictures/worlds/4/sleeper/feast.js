// The feast under the quilt. The sheep that have been counted are its guests.
import { lobes, part } from '#kit/booths.js'
import { glowing, pale } from '#kit/fair.js'
import { circle, common, curve, figure, frames, limb, path, soft, stroke, turn, union } from '#kit/lib.js'

const wool = ['#FFFFFF', '#EFE3F2', '#CDB3D6', '#76599C']
const face = ['#D9C2E6', '#A98DC4', '#8A6DB0', '#64468A']

/** What each sheep has brought. up: 0 or 1, the beat. */
const gifts = {
  balloon: (up) => [part(limb([[32, -40], [44, -58 - up * 4], [46, -84 - up * 6]], [3, 3, 3]), pale.timber, { rim: 0, shade: 0 }), part(circle(46, -100 - up * 6, 19, 22), pale.mint, { shade: 5 })],
  drum: (up) => [part(soft([[26, -44], [66, -44], [62, -10], [30, -10]], 4), pale.rose, { shade: 5, on: stroke('M28 -34L36 -20L46 -34L56 -20L64 -34', pale.cream[0], 3) }), part(limb([[40, -56 - up * 12], [54, -48 - up * 3]], [5, 5]), pale.timber, { rim: 0, shade: 0 })],
  horn: (up) => turn([part(curve([[24, -58, 'c'], [50, -64], [72, -82, 'c'], [76, -40, 'c'], [50, -52], [24, -50, 'c']]), pale.mint, { shade: 4 })], { y: -up * 3 }),
}
const hats = { balloon: pale.rose, drum: pale.mint, horn: pale.lilac }
function guest(gift, up) {
  const leg = (x) => part(limb([[x, -24], [x + up * 3, -12], [x, 1]], [11, 9, 11]), face, { shade: 2, rim: 0 })
  const fleece = union(...[[-30, -40, 18], [-16, -26, 18], [8, -24, 18], [26, -36, 17], [18, -54, 18], [-6, -60, 19], [-26, -54, 16]].map(([x, y, r]) => circle(x, y, r)), circle(0, -42, 28, 20))
  const hat = soft([[-15, -88], [13, -92], [-6, -124]], 3)
  return figure([
    leg(-18), leg(18),
    turn([
      part(fleece, wool, { shade: 7, on: stroke('M-30 -36q6 7 13 0M6 -30q6 7 13 0', wool[2], 3) }),
      part(circle(-4, -66, 18, 20), face, { shade: 4, on: stroke('M-15 -68q4 -5 8 0M0 -68q4 -5 8 0M-8 -58q4 5 9 0', face[3], 2.6) }),
      part(union(circle(-14, -84, 8), circle(-2, -87, 10), circle(10, -83, 8)), wool, { shade: 3 }),
      part(hat, hats[gift], { shade: 3, on: path(common(hat, soft([[-20, -104], [20, -108], [20, -98], [-20, -94]], 0)), pale.cream[0]) }),
      gifts[gift](up),
    ], { y: -up * 5, r: up ? 3 : -3 }),
  ])
}

/** Lanterns on a line; it hangs from its ends. */
const garland = figure([
  { svg: stroke('M-160 0Q-80 38 0 16Q80 38 160 0', pale.timber[1], 3) },
  [-116, -60, 0, 60, 116].map((x, i) => glowing(x, [24, 29, 18, 29, 24][i], 10)),
])
/** The smallest tent of the fair, open all night. */
const bar = figure([
  part(soft([[-58, -46], [58, -46], [54, 1], [-54, 1]], 4), pale.lilac, { shade: 6, on: stroke('M-30 -40V-4M0 -40V-4M30 -40V-4', pale.lilac[2], 3) }),
  part(soft([[-66, -54], [66, -54], [66, -43], [-66, -43]], 4), pale.cream, { shade: 3 }),
  [-40, -22, 24, 42].map((x, i) => part(soft([[x - 7, -54], [x - 8, -72], [x + 8, -72], [x + 7, -54]], 2), i % 2 ? pale.mint : pale.rose, { shade: 3, rim: 2 })),
  [-58, 58].map((x) => part(soft([[x - 3, -124], [x + 3, -124], [x + 3, -54], [x - 3, -54]], 1), pale.timber, { shade: 1, rim: 1 })),
  part(soft([[-60, -136], [60, -136], [72, -118], [-72, -118]], 3), pale.rose, { shade: 4 }), lobes(-72, -119, 144, 6, 12, [pale.rose, pale.cream]),
])

export const pictures = {
  ...Object.fromEntries(Object.keys(gifts).map((gift) => [`guest ${gift}`, { box: [-60, -136, 140, 142], frames: frames([0, 1], (up) => guest(gift, up)) }])),
  garland: { box: [-166, -8, 332, 80], frames: { '0.0': garland } },
  bar: { box: [-80, -144, 160, 152], frames: { '0.0': bar } },
}
