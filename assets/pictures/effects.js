// Small answers to what happens: dust of a landing or a stride, the trail of a ball, a glint where a coin was.
import { c } from './kit/palette.js'
import { circle, edge, path, spark, union } from './kit/lib.js'

export const sheet = 'common'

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
const glint = {
  '0.0': spark(0, 0, 9, c.gold[0]) + spark(0, 0, 5, '#FFFFFF'),
  '0.1': spark(0, 0, 16, c.gold[1]) + spark(0, 0, 11, '#FFFFFF') + spark(-15, -10, 6, c.gold[1]) + spark(13, 12, 5, c.gold[1]),
  '0.2': spark(-18, -14, 8, c.gold[1]) + spark(16, 15, 7, c.gold[1]) + spark(15, -16, 6, c.gold[0]) + spark(-13, 15, 5, c.gold[0]),
}

export const pictures = {
  dust: { box: [-38, -26, 52, 30], frames: dust },
  glint: { box: [-28, -28, 56, 56], frames: glint },
}
