// What signs say here. Origin 44 px above the foot.
import { climbButton, climbKey } from '#kit/climbing.js'
import { circle, common, figure, path, soft, still, stroke } from '#kit/lib.js'
import { c } from '#kit/palette.js'

const pale = c.cream[1]
const dark = c.wood[3]

// the first ladder of the game: what to press for it
const ladder = stroke('M14 -54V0M34 -55V-1M14 -44H34M14 -31H34M14 -18H34M14 -5H34', pale, 4.4)

const sign = (on, top = -60, foot = 9) =>
  figure([
    { d: soft([[-5, -8], [5, -8], [6, 44], [-6, 44]], 2), c: c.wood, shade: 3, rim: 2.4 },
    { d: soft([[-50, top], [45, top - 3], [48, foot - 2], [-48, foot]], 6), c: c.wood, shade: 4, rim: 3.2, on },
  ])

// throw from here, at the king
const ball = path(circle(-31, -27, 10), pale) + stroke('M-36 -34Q-32 -27 -36 -20M-26 -34Q-30 -27 -26 -20', '#D8503F', 2.2)
const arrow = stroke('M-15 -27H-3M-8.4 -32.6L-2.6 -27L-8.4 -21.4', pale, 3.8)
const head = circle(19, -27, 16, 13)
const tail = soft([[31, -27], [40, -37], [40, -17]], 3)
const king =
  stroke(head + tail, dark, 5) + path(tail, c.pink[1]) + path(head, '#E0573C') +
  path(common(head, soft([[0, -44], [40, -44], [40, -33], [12, -36]], 2)), '#5F5870') +
  path(circle(13, -28, 3.8), pale) + path(circle(11.6, -27.4, 2), dark) + stroke('M7 -33L17 -30.6', dark, 3) + stroke('M6 -19.6L12 -21.6L20 -19', pale, 3)

const box = [-60, -70, 114, 120]
export const pictures = {
  kingSign: { box, frames: still(sign(ball + arrow + king, -52, -2)) },
  ropetext: { box, frames: still(sign(climbKey + ladder)) },
  'ropetext touch': { box, frames: still(sign(climbButton + ladder)) },
}
