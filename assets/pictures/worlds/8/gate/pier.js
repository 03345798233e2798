// A pier of the bridge to the last gate, with the stumps of two arches. Origin in the middle of the road that is gone.
import { curve, figure, path, soft, stroke } from '#kit/lib.js'
import { part, slate, steel, studs } from '#kit/pale.js'

const arch = (side) => {
  const x = (n) => n * side
  return part(curve([[x(20), 14, 'c'], [x(118), 14, 'c'], [x(112), 26, 'c'], [x(126), 33, 'c'], [x(104), 42, 'c'], [x(70), 66], [x(50), 108], [x(44), 160, 'c'], [x(20), 160, 'c']]), slate, { shade: 7, on: stroke(`M${x(48)} 34H${x(112)}M${x(80)} 14V34M${x(62)} 34L${x(72)} 62`, slate[2], 3) })
}
const courses = [200, 240, 280, 320].map((y, i) => `M-46 ${y}H46M${i % 2 ? -14 : 12} ${y}v40`).join('')
const pier = figure([
  arch(-1), arch(1),
  part(soft([[-44, 14], [44, 14], [50, 340], [-50, 340]], 2), slate, { shade: 12, on: stroke(courses, slate[2], 3) }),
  part(soft([[-54, 150], [54, 150], [48, 170], [-48, 170]], 3), steel, { on: studs([[-36, 160], [0, 160], [36, 160]], 2.4) }),
  // a slit with a light that somebody left on
  part(curve([[-13, 128, 'c'], [-13, 92], [0, 74, 'c'], [13, 92], [13, 128, 'c']]), steel, { shade: 3, on: path(curve([[-7, 123, 'c'], [-7, 95], [0, 84, 'c'], [7, 95], [7, 123, 'c']]), '#F7C7A8') }),
])

export const pictures = { pier: { box: [-136, 4, 272, 340], density: 1.5, frames: { '0.0': pier } } }
