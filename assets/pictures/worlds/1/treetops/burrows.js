// Burrows under the meadow, as if it were cut open: marmots asleep, and their hoard of balls. Origin in the middle.
import { circle, common, curve, figure, group, path, soft, stroke, turn } from '#kit/lib.js'
import { part } from '#kit/weathered.js'

const wall = ['#DDB791', '#B98E70', '#A37A62', '#5A3B38']
const fur = ['#F3DDBA', '#C9A384', '#A38171', '#6F5558']
const pale = ['#FFF8E6', '#EFDDC0', '#D2B8A2', '#6F5558']

/** A round room, its ceiling in the shade. */
function room(wide, high) {
  const inside = curve([[-wide, 0], [-wide * 0.82, -high * 0.72], [-wide * 0.3, -high], [wide * 0.3, -high * 0.94], [wide * 0.84, -high * 0.7], [wide, 0], [wide * 0.86, high * 0.62], [wide * 0.3, high * 0.74], [-wide * 0.4, high * 0.76], [-wide * 0.88, high * 0.6]])
  const ceiling = curve([[-wide, -high], [wide, -high], [wide, -high * 0.2], [0, -high * 0.62], [-wide, -high * 0.2]])
  return part(inside, wall, { flat: true, on: path(common(inside, ceiling), wall[2]) + path(common(inside, `M${-wide} ${high * 0.36}H${wide}V${high}H${-wide}Z`), wall[0]) })
}

const asleep = (x, y, s, flip = 1) =>
  turn([
    part(curve([[-46, 2, 'c'], [-52, -16], [-38, -38], [-8, -46], [24, -38], [42, -18], [44, 2, 'c']]), fur, { shade: 6, rim: 4 }),
    part(curve([[38, -6], [58, -12], [70, -4], [62, 3], [40, 3]]), fur, { shade: 3, rim: 2.4 }),
    part(curve([[-62, 2, 'c'], [-66, -12], [-56, -26], [-38, -28], [-24, -16], [-24, 2, 'c']]), fur, { shade: 3, rim: 3, on: stroke('M-54 -13q5 4 10 0', fur[3], 2.4) }),
    part(circle(-35, -27, 6), fur, { shade: 1.6, rim: 1.6 }), part(curve([[-68, 2, 'c'], [-69, -6], [-62, -9], [-54, -5], [-52, 2, 'c']]), pale, { shade: 1.6, rim: 0, on: path(circle(-67, -5, 2.4), fur[3]) }),
  ], { x, y, sx: s * flip, sy: s })

const ball = (x, y, r, turned) =>
  part(circle(x, y, r), ['#FFFFFF', '#F6EFDF', '#D3C8BE', '#7A6468'], { shade: 3, rim: 0, on: group(stroke(`M${-r * 0.5} ${-r * 0.8}Q0 0 ${-r * 0.5} ${r * 0.8}M${r * 0.5} ${-r * 0.8}Q0 0 ${r * 0.5} ${r * 0.8}`, '#D08A80', 2), { x, y, r: turned }) })

const den = figure([
  room(150, 66),
  part(curve([[-112, 44, 'c'], [-90, 28], [-20, 24], [60, 26], [104, 44, 'c'], [40, 49], [-60, 50]]), ['#FBF4DC', '#E3D9B4', '#BCB596', '#87826C'], { rim: 2 }),
  asleep(-36, 34, 1), asleep(62, 36, 0.72, -1),
])

const awake = turn([
  part(curve([[-20, 2, 'c'], [-26, -22], [-18, -50], [0, -58], [18, -48], [26, -22], [20, 2, 'c']]), fur, { shade: 5, rim: 4, on: path(curve([[-10, 0, 'c'], [-13, -20], [0, -34], [13, -20], [10, 0, 'c']]), pale[1]) }),
  part(circle(-16, -78, 6), fur, { shade: 1.6 }), part(circle(15, -79, 6), fur, { shade: 1.6 }),
  part(curve([[-23, -60], [-18, -78], [0, -85], [18, -78], [23, -60], [12, -47], [-12, -47]]), fur, { shade: 4, rim: 3.4, on: path(circle(-8, -66, 2.8, 3.6) + circle(9, -66, 2.8, 3.6), fur[3]) }),
  part(curve([[-10, -56], [0, -62], [11, -56], [5, -48], [-5, -48]]), pale, { shade: 1.6, rim: 0, on: path(circle(0, -59, 3), fur[3]) }),
  part(soft([[-4, -50], [4, -50], [4, -43], [-4, -43]], 1.5), ['#FFFFFF', '#FFFDF4', '#DDD6CB', fur[3]], { shade: 0, rim: 0, inner: 1.4 }),
], { x: -86, y: 40, s: 0.92 })

const hoard = figure([
  room(156, 70),
  [[-18, 34], [8, 36], [34, 34], [60, 36], [86, 33], [112, 34], [-4, 14], [21, 14], [47, 13], [73, 12], [98, 12], [34, -8], [60, -9], [47, -30]].toReversed().map(([x, y], i) => ball(x, y, 14, i * 47)),
  awake, ball(-58, 34, 13, 20),
])

export const pictures = { burrow: { box: [-160, -74, 320, 132], frames: { den, hoard } } }
