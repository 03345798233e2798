// A sign that tells how a rope is climbed, and a gate that opens when the slime has burst.
import { climbButton, climbKey } from '#kit/climbing.js'
import { circle, common, curve, figure, frames, minus, path, soft, still, stroke, union } from '#kit/lib.js'
import { c } from '#kit/palette.js'

const pale = c.cream[1]
/** What to hold on a rope. Origin 44 px above the foot. */
function climb(press) {
  const rope = stroke('M23 -54V5', c.wood[3], 10) + stroke('M23 -54V5', '#FBE3A6', 5.6)
  const helmet = union(circle(12, -24, 10.6, 10), soft([[8, -22], [29, -27], [30, -20], [10, -17]], 3))
  const arm = stroke('M10 -12Q26 -16 24 -42', c.wood[3], 10) + stroke('M10 -12Q26 -16 24 -42', pale, 5.6)
  const legs = stroke('M9 -2Q20 8 24 -2', c.wood[3], 10) + stroke('M9 -2Q20 8 24 -2', c.teal[1], 5.6)
  const trunk = stroke(circle(9, -9, 7.4, 8), c.wood[3], 4) + path(circle(9, -9, 7.4, 8), pale)
  return figure([
    { d: soft([[-5, -8], [5, -8], [6, 44], [-6, 44]], 2), c: c.wood, shade: 3, rim: 2.4 },
    { d: soft([[-54, -60], [44, -63], [48, 9], [-52, 11]], 6), c: c.wood, shade: 4, rim: 3.2, on: press + rope + legs + trunk + arm + stroke(helmet, c.wood[3], 4) + path(helmet, c.helmet[1]) + path(circle(24, -42, 4), c.skin[1]) },
  ])
}

const stone = ['#D9CDB4', '#A89C92', '#847C82', '#5C5568']
const iron = ['#8C8AA4', '#6A6886', '#55536F', '#3F3D58']
const part = (d, c) => ({ d, c, shade: 3, rim: 2.4 })
const awake = (s) => path(circle(s * 37, -141, 13, 10), '#FFF6DC') + path(circle(s * 34, -140, 5, 7), stone[3]) + stroke(circle(s * 37, -141, 13, 10), stone[3], 4)
const asleep = (s) => stroke(`M${s * 20} -140Q${s * 36} -130 ${s * 52} -142`, stone[3], 5)
const poison = ['#5A3F78', '#7A4F96', '#9C68B4']
const daylight = ['#8C6A8A', '#D9A08C', '#FFDF9E']
/** A mouth of stone. What glows behind its bars is poison, until it opens. Origin at the foot. */
function gate(t, isOpen = false) {
  const arch = curve([[-88, 0, 'c'], [-92, -70], [-84, -130], [-52, -170], [0, -182], [52, -170], [84, -130], [92, -70], [88, 0, 'c']])
  const throat = curve([[-52, 0, 'c'], [-58, -58], [-44, -104], [0, -122], [44, -104], [58, -58], [52, 0, 'c']])
  const glow = [66, 48, 30].map((r, i) => path(common(throat, circle(0, 6, r + 3 * Math.sin(t * Math.PI * 2), r * 1.1)), (isOpen ? daylight : poison)[i])).join('')
  const foot = isOpen ? -98 : 2
  const bars = [-36, -12, 12, 36].map((x) => part(soft([[x - 5, -122], [x + 5, -122], [x + 5, foot], [x - 5, foot]], 1), iron)).concat((isOpen ? [] : [-84, -34]).map((y) => part(soft([[-60, y - 5], [60, y - 5], [60, y + 5], [-60, y + 5]], 1), iron)))
  const eye = isOpen ? awake : asleep
  return figure([
    { d: throat, c: ['#3A2E52', '#3A2E52', '#3A2E52', stone[3]], flat: true, on: glow },
    bars.map((bar) => ({ ...bar, d: common(bar.d, throat) })),
    { d: minus(arch, throat), c: stone, shade: 9, rim: 5, on: stroke('M-90 -40H-56M-90 -84H-54M56 -40H90M54 -84H90M-24 -178L-16 -124M24 -178L16 -124', stone[2], 3) + eye(-1) + eye(1) },
    part(soft([[-104, 0], [-100, -15], [-50, -15], [-48, 0]], 4), stone), part(soft([[104, 0], [100, -15], [50, -15], [48, 0]], 4), stone),
  ], { out: 1.8 })
}

export const pictures = {
  ropetext: { box: [-60, -70, 114, 120], frames: still(climb(climbKey)) },
  'ropetext touch': { box: [-60, -70, 114, 120], frames: still(climb(climbButton)) },
  helldoor: { box: [-130, -192, 260, 200], frames: { ...frames([0, 0.25, 0.5, 0.75], (t) => gate(t)), '1.0': gate(0, true) } },
}
