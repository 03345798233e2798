// The first ladder of the game: what to press for it. Origin 44 px above the foot.
import { circle, figure, move, path, soft, still, stroke } from '#kit/lib.js'
import { c } from '#kit/palette.js'

const pale = c.cream[1]
const dark = c.wood[3]
const ladder = stroke('M14 -54V0M34 -55V-1M14 -44H34M14 -31H34M14 -18H34M14 -5H34', pale, 4.4)
const up = (colour, width) => stroke('M-24 -18V-38M-33 -29L-24 -38.6L-15 -29', colour, width)

const cap = soft([[-41, -47], [-7, -48], [-7, -13], [-40, -12]], 7)
const key = path(move(cap, { y: 4 }), dark) + path(cap, pale) + up(dark, 5.2)
/** As it lies on the touch pad: an arrow between two rails. */
const button =
  path(circle(-24, -26, 20), dark) + path(circle(-24, -28, 18.4), pale) + path(circle(-24, -28, 14.6), '#4F8598') +
  stroke('M-24 -21V-34M-29 -30L-24 -35.4L-19 -30', pale, 3.2) + stroke('M-33 -35V-21M-15 -35V-21', pale, 2.4)

const sign = (press) =>
  figure([
    { d: soft([[-5, -8], [5, -8], [6, 44], [-6, 44]], 2), c: c.wood, shade: 3, rim: 2.4 },
    { d: soft([[-50, -60], [45, -63], [48, 7], [-48, 9]], 6), c: c.wood, shade: 4, rim: 3.2, on: press + ladder },
  ])

const box = [-60, -70, 114, 120]
export const pictures = {
  ropetext: { box, frames: still(sign(key)) },
  'ropetext touch': { box, frames: still(sign(button)) },
}
