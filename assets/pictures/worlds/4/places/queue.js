// The queue at the gate: boards that count it, the trestles under its feet, and the slide at the far end of the fair.
import { lobes, part } from '#kit/booths.js'
import { glowing, pale } from '#kit/fair.js'
import { circle, common, curve, figure, group, limb, move, named, path, soft, stroke } from '#kit/lib.js'
import { words } from '#kit/text.js'

const ropes = (x, from, to) => ({ svg: stroke(`M${-x} ${from}V${to}M${x} ${from}V${to}`, pale.timber[3], 3) })
/** A sign that hangs under the floor of the queue. Its number is that of the place above. */
const board = (text) => [
  ropes(30, -96, -58),
  part(soft([[-48, -64], [46, -62], [48, -6], [-46, -4]], 7), pale.cream, { shade: 5, on: path(words(text, 0, -19, 44, { anchor: 'middle' }), pale.rose[3]) }),
]
/** The sign at the end of the queue, in the colours of a jersey. */
const last = [
  part(limb([[0, 1], [-3, -60], [0, -104]], [10, 8, 8]), pale.timber, { shade: 3, rim: 2 }),
  part(soft([[-58, -176], [56, -180], [60, -102], [-54, -98]], 10), ['#FFFFFF', '#FFF6E4', '#D9CBD6', '#54779C'], { shade: 6, on: path(words('40', 1, -116, 62, { anchor: 'middle' }), '#2F8C8C') }),
]

const pin = (x, y) => soft([[x - 5, y], [x - 7, y - 12], [x - 3, y - 22], [x - 5, y - 29], [x, y - 34], [x + 5, y - 29], [x + 3, y - 22], [x + 7, y - 12], [x + 5, y]], 3)
const skittles = [
  ropes(86, -92, -54),
  part(soft([[-112, -60], [110, -62], [112, -4], [-110, -2]], 8), pale.lilac, {
    shade: 5,
    on: path(Array.from({ length: 9 }, (_, i) => pin(-84 + i * 20, -14)).join(''), pale.cream[0]) + path(circle(98, -22, 7), pale.cream[0]),
  }),
]

const beam = (a, b, w) => part(limb([a, [(a[0] + b[0]) / 2 + 3, (a[1] + b[1]) / 2], b], [w, w * 0.86, w * 0.9]), pale.timber, { shade: 3, rim: 2.2 })
const trestle = [
  beam([-62, -318], [58, -180], 9), beam([62, -318], [-58, -180], 9), beam([-76, 0], [-58, -344], 15), beam([76, 0], [58, -344], 15),
  beam([-72, -174], [72, -174], 10), { svg: stroke('M-70 -172Q0 -118 70 -172', pale.timber[3], 2.4) }, [-36, 0, 36].map((x) => glowing(x, -150 + Math.abs(x) * -0.3, 8)),
]

/** The slide winds around its tower; on its landings one can stand. Foot at 0. */
const slide = (() => {
  const body = curve([[-54, -400, 'c'], [54, -400, 'c'], [58, -260], [66, -120], [78, 0, 'c'], [-78, 0, 'c'], [-66, -120], [-58, -260]])
  const stripes = [-2, 0, 2].map((i) => soft([[i * 15 - 7.5, -410], [i * 15 + 7.5, -410], [i * 22 + 11, 2], [i * 22 - 11, 2]], 0)).join('')
  const window = (x, y) => path(circle(x, y, 22), '#DCFFEC', 'opacity=".35"') + path(soft([[x - 9, y + 15], [x - 9, y - 8], [x, y - 17], [x + 9, y - 8], [x + 9, y + 15]], 5), '#EBFFF4')
  const turn = (y, out) => {
    const way = curve([[74, y - 10, 'c'], [30, y + 16], [-30, y + 48], [-74 - out, y + 78, 'c'], [-74 - out, y + 106, 'c'], [-30, y + 80], [30, y + 48], [78, y + 20, 'c']])
    return part(way, pale.mint, { shade: 7, rim: 5 })
  }
  const roof = curve([[-76, -396, 'c'], [-34, -434], [-6, -486, 'c'], [14, -440], [78, -398, 'c'], [0, -388]])
  return [
    part(body, pale.cream, { shade: 12, rim: 5, on: path(common(body, stripes), pale.rose[1]) + window(4, -330) + window(-6, -146) }),
    turn(-286, 0), turn(-101, 40),
    part(roof, pale.rose, { shade: 9, rim: 4, on: path(common(roof, move('M-12 -490H12L30 -380H-26Z', {})), pale.cream[1]) }),
    lobes(-74, -398, 150, 6, 15, [pale.mint, pale.cream]), part(circle(-6, -490, 8), pale.cream, { shade: 2, rim: 0 }),
  ]
})()

const standing = (parts) => group(figure(parts), { y: 112 })
export const pictures = {
  queueMarks: { box: [-120, -200, 240, 208], frames: named({ board10: board('10'), board20: board('20'), board30: board('30'), last, skittles }) },
  queueGiants: { box: [-130, -396, 260, 516], density: 1.5, frames: { slide: standing(slide), trestle: standing(trestle) } },
}
