// The old stone bridge over the gorge: what is left of its road, and the piers. A pier's origin is where the road lies on it.
import { curve, figure, path, soft, still, stroke } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { part, rock } from '#kit/weathered.js'

const FOOT = 400
/** Courses of stone, from one side of the pier to the other. */
const courses = (from) => {
  let s = ''
  for (let y = from; y < FOOT; y += 34) s += `M-27 ${y}H27M${y % 4 ? -8 : 9} ${y}V${y + 34}`
  return stroke(s, rock[2], 2.6)
}
const ivy = (x, y) => part(curve([[x - 20, y, 'c'], [x - 4, y - 8], [x + 16, y - 3], [x + 14, y + 14], [x + 7, y + 8], [x + 2, y + 34], [x - 5, y + 14], [x - 12, y + 20]]), c.leaf, { shade: 2 })

/** Two halves of an arch spring from it; the next pier has the other halves. */
const whole = figure([
  part(`M-101 -4H101V12Q36 22 28 104V${FOOT}H-28V104Q-36 22 -101 12Z`, rock, {
    shade: 6, rim: 4, on: courses(138) + stroke('M-70 -4L-66 18M-36 -4L-44 38M36 -4L44 38M70 -4L66 18M0 -4V40', rock[2], 2.6),
  }),
  part(soft([[-36, 100], [36, 100], [32, 114], [-32, 114]], 3), rock, { shade: 3 }),
  ivy(-24, 122),
])
const stump = figure([
  part(soft([[-28, FOOT], [-28, 16], [-16, 4], [-6, 20], [8, 0], [20, 10], [28, 34], [28, FOOT]], 4), rock, { shade: 6, rim: 4, on: courses(50) }),
  ivy(16, 40),
])

/** It carries the toll gate's wall over the road. */
const gate = figure([
  part('M-78 8H78V110H50V68Q46 34 0 32Q-46 34 -50 68V110H-78Z', rock, {
    shade: 6, rim: 4, on: stroke('M-78 42H-62M-78 76H-50M62 42H78M50 76H78M-30 10L-22 36M30 10L22 36M-62 42L-44 52M62 42L44 52', rock[2], 2.6),
  }),
  part(soft([[-86, -4], [86, -4], [82, 12], [-82, 12]], 3), rock, { shade: 3 }),
  ivy(-64, 70),
])

const slab = ['#FFF6DC', '#E3C79C', '#AE8D6B', '#4B3833']
/** Thin enough to jump through. */
const road = figure([{ d: soft([[-62, -7], [62, -7], [59, 12], [-59, 12]], 4), c: slab, shade: 4, rim: 3, on: path('M-1.4 -7H1.4V12H-1.4Z', slab[2]) }])

export const pictures = {
  bridgePier: { box: [-108, -10, 216, FOOT + 10], frames: { '0.0': whole, stump, gate } },
  bridge: { box: [-66, -13, 132, 28], slice: [43, 0, 43, 0], fits: [-62, -6, 62, 10], frames: still(road) },
}
