// Small effects: dust of a landing or a stride, the trail of a ball, a glint where a coin was, a puff where a foe was.

import { circle, edge, path, soft, spark, still, stroke, union } from '#kit/lib.js'
import { c } from '#kit/palette.js'

const tones = ['#FFFFFF', '#F6ECD2', '#D9CDB8', '#A9977F']
const cloud = (list) => {
  const d = union(...list.map(([x, y, r]) => circle(x, y, r)))
  return `<path d="${d}" fill="${tones[1]}" stroke="${tones[3]}" stroke-width="2.4" stroke-linejoin="round"/>${path(edge(d, -2, -2.4), tones[2])}${path(edge(d, 1.6, 1.6), tones[0])}`
}
const dust = {
  '0.0': cloud([[0, -5, 6], [-8, -4, 4]]),
  '0.1': cloud([[0, -7, 8], [-11, -6, 6], [-19, -4, 4]]),
  '0.2': cloud([[-4, -10, 6]]) + cloud([[-17, -8, 7], [-26, -6, 5]]),
  '0.3': cloud([[-9, -14, 3.4]]) + cloud([[-28, -10, 4]]),
}
/** The puff where a foe was, for a moment. Origin in its middle. */
const puff = {
  '0.0': cloud([[0, 0, 17], [-15, 5, 12], [14, 6, 13], [-7, -13, 12], [10, -12, 11]]) + spark(-1, -1, 13, c.gold[0]),
  '0.1': cloud([[-23, 8, 12], [-25, -8, 9]]) + cloud([[2, -23, 12], [16, -19, 9]]) + cloud([[24, 10, 12], [12, 19, 9]]) + spark(-3, 1, 10, c.gold[0]) + spark(25, -14, 7, c.gold[0]),
  '0.2': cloud([[-32, 7, 8], [-29, -4, 5]]) + cloud([[3, -33, 8]]) + cloud([[32, 12, 8], [23, 19, 5]]) + spark(29, -23, 6, c.gold[0]) + spark(-20, -24, 5, c.gold[0]),
  '0.3': cloud([[-37, 3, 4]]) + cloud([[4, -39, 4]]) + cloud([[37, 9, 4]]),
}
const glint = {
  '0.0': spark(0, 0, 9, c.gold[0]) + spark(0, 0, 5, '#FFFFFF'),
  '0.1': spark(0, 0, 16, c.gold[1]) + spark(0, 0, 11, '#FFFFFF') + spark(-15, -10, 6, c.gold[1]) + spark(13, 12, 5, c.gold[1]),
  '0.2': spark(-18, -14, 8, c.gold[1]) + spark(16, 15, 7, c.gold[1]) + spark(15, -16, 6, c.gold[0]) + spark(-13, 15, 5, c.gold[0]),
}

/** The trail behind a thrown ball. Its origin is that of the ball. */
const streak = 'M-46 0Q-14 -6.5 0 -6V6Q-14 6.5 -46 0Z'
const trail = stroke(streak, '#5A4636', 1.6, 'opacity=".3"') + path(streak, '#FFFFFF', 'opacity=".75"')

/** The pane in which the player shows while she is above the picture. Its tip points at her. Origin in its middle. */
const pane = circle(0, 0, 35)
const frame = union(circle(0, 0, 40), soft([[-21, -28, 0], [-4, -60, 3], [21, -28, 0]], 0))
const above = stroke(frame, '#1D4258', 5.4) + path(frame, '#FFF6DC') + path(edge(frame, -3, -3.6), '#E3D3AE') + path(pane, '#3F7F96') + path(edge(pane, 4, 5), '#2C6078')

export const pictures = {
  above: { box: [-46, -66, 92, 112], frames: still(above) },
  trail: { box: [-48, -8, 50, 16], frames: still(trail) },
  dust: { box: [-38, -26, 52, 30], frames: dust },
  puff: { box: [-46, -48, 92, 80], frames: puff },
  glint: { box: [-28, -28, 56, 56], frames: glint },
}
