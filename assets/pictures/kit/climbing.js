// What signs at ladders and ropes tell to press: a key, or a button of the touch pad. Both lie to the left of 0, above 0.
import { circle, move, path, soft, stroke } from './lib.js'
import { c } from './palette.js'

const pale = c.cream[1]
const dark = c.wood[3]

const cap = soft([[-41, -47], [-7, -48], [-7, -13], [-40, -12]], 7)
export const climbKey = path(move(cap, { y: 4 }), dark) + path(cap, pale) + stroke('M-24 -18V-38M-33 -29L-24 -38.6L-15 -29', dark, 5.2)
/** An arrow between two rails. */
export const climbButton =
  path(circle(-24, -26, 20), dark) + path(circle(-24, -28, 18.4), pale) + path(circle(-24, -28, 14.6), '#4F8598') +
  stroke('M-24 -21V-34M-29 -30L-24 -35.4L-19 -30', pale, 3.2) + stroke('M-33 -35V-21M-15 -35V-21', pale, 2.4)
