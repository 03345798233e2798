// A cast weight with a ring: too heavy for anything but a crate. Origin at the foot.
import { circle, figure, path, soft, still, stroke } from '#kit/lib.js'
import { iron } from '#kit/steel.js'

const ring = circle(0, -50, 10)
const body = soft([[-22, -42], [22, -42], [36, 0], [-36, 0]], 5)
const weight = figure([
  { svg: stroke(ring, iron[3], 11) + stroke(ring, iron[1], 5) },
  { d: body, c: iron, shade: 7, rim: 4, on: path(soft([[-16, -25], [16, -25], [20, -11], [-20, -11]], 3), iron[2]) },
])

export const pictures = { weight: { box: [-42, -70, 84, 76], frames: still(weight) } }
