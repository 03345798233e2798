// Signs along the way, without words except the names of keys. Origin 44 px above the foot. Those that tell what to press
// have a second picture for touch screens.
import { circle, curve, edge, figure, group, minus, move, path, soft, still, stroke } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { words } from '#kit/text.js'

/** A board on a post, its message burnt in. */
const sign = (message, board = [[-38, -40], [37, -43], [40, -4], [-36, -2]]) =>
  figure([
    { d: soft([[-5, -8], [5, -8], [6, 44], [-6, 44]], 2), c: c.wood, shade: 3, rim: 2.4 },
    { d: soft(board, 5), c: c.wood, shade: 4, rim: 3.2, on: message },
  ])
const pale = c.cream[1]
const dark = c.wood[3]
const arrow = stroke('M-27 -22H-3M-11 -30L-3 -22L-11 -14', pale, 5)
const home = (s) => move('M-11 15V-4L0 -14L11 -4V15Z', { x: 19, y: -23, s })
const oval = (r) => move(circle(0, 0, r), { x: 20, y: -22, sx: 0.74 })
const through = path(home(1), pale) + path(home(0.5), c.wood[3]) + arrow
/** The golden ring at the end, with the light that turns in it. */
const into = path(oval(17.4), dark) + path(oval(15.6), c.gold[1]) + path(oval(10.6), pale) + stroke('M20.5 -22q-4 -4 1.4 -6.4q5.6 4.6 0 10.4q-7 0 -6.2 -7', c.gold[2], 2) + arrow
const arch = path(minus('M3 -3V-24Q19 -50 35 -24V-3Z', 'M10 -3V-22Q19 -38 28 -22V-3Z'), pale) + arrow
const target = path(circle(0, -22, 18), pale) + path(circle(0, -22, 12.4), '#C9573F') + path(circle(0, -22, 7), pale) + path(circle(0, -22, 2.8), '#C9573F')

// ------------------------------------------------------------------------------------------------ what to press
/** A key from the front, w wide, and a button of the touch pad: each with what is on it, around 0,0. */
const key = (w, icon) => (x, y) => {
  const cap = soft([[-w / 2, -14], [w / 2, -14], [w / 2, 12], [-w / 2, 12]], 5)
  return group(path(move(cap, { y: 5 }), dark) + path(cap, pale) + path(edge(cap, -2, -3), c.cream[2]) + icon, { x, y })
}
const button = (icon) => (x, y) => group(path(circle(0, 2, 19), dark) + path(circle(0, 0, 17), pale) + path(circle(0, 0, 13.6), '#4F8598') + icon, { x, y })

const seams = (x) => stroke(`M${x - 5.4} -7Q${x - 1} 0 ${x - 5.4} 7M${x + 5.4} -7Q${x + 1} 0 ${x + 5.4} 7`, '#D8503F', 2.2)
const thrown = group(path(circle(0, 0, 10.5), pale) + seams(0) + stroke('M-18 -7H-27M-17 0H-34M-18 7H-27', pale, 4), { x: 38, y: -32 })
const comet = path(curve([[-13, 0.6, 'c'], [2, -6.4], [3, 6.4]]), '#C7DADF') + path(circle(4, 0, 7.4), pale) + stroke('M1.4 -4.6Q4 0 1.4 4.6M6.6 -4.6Q4 0 6.6 4.6', '#D8503F', 1.7)
const shooting = (press) => sign(press(-30, -32) + thrown, [[-54, -58], [54, -60], [57, -6], [-52, -4]])

/** A short press, a low hop; a long one, a high jump. */
const up = (x, foot, h) => path(soft([[x, foot - h], [x + 11, foot - h + 12], [x + 4.4, foot - h + 12], [x + 4.4, foot], [x - 4.4, foot], [x - 4.4, foot - h + 12], [x - 11, foot - h + 12]], 2), pale)
const hop = path(`${soft([[0, -9], [8, -1], [3, -1], [3, 5], [-3, 5], [-3, -1], [-8, -1]], 1.6)}M-8 7H8V10H-8Z`, pale)
const held = (x, part) => path(soft([[x - 21, 3], [x + 21, 3], [x + 21, 12], [x - 21, 12]], 4), dark) + path(soft([[x - 19, 5], [x - 19 + 38 * part, 5], [x - 19 + 38 * part, 10], [x - 19, 10]], 2.4), c.gold[1])
const jump = (press, x, h, part) => up(x, -48, h) + press(x, -24) + held(x, part)
const jumping = (press) => sign(jump(press, -27, 18, 0.24) + jump(press, 27, 44, 1), [[-54, -98], [53, -101], [56, 18], [-52, 20]])
/** Under a low roof. */
const hopping = (press) => sign(jump(press, 0, 18, 0.24) + stroke('M-24 -76H24', pale, 6), [[-36, -88], [35, -90], [37, 18], [-34, 20]])

const letters = (text, size) => path(words(text, 0, size * 0.31, size, { anchor: 'middle' }), dark)

const box = [-62, -118, 124, 168]
export const pictures = {
  SHOOT: { box, frames: still(shooting(key(32, letters('X', 21)))) },
  'SHOOT touch': { box, frames: still(shooting(button(comet))) },
  JUMP: { box, frames: still(jumping(key(49, letters('Space', 16)))) },
  'JUMP touch': { box, frames: still(jumping(button(hop))) },
  'JUMP low': { box, frames: still(hopping(key(49, letters('Space', 16)))) },
  'JUMP low touch': { box, frames: still(hopping(button(hop))) },
  godoor: { box, frames: still(sign(through)) },
  godoor2: { box, frames: still(sign(arch)) },
  portaltext: { box, frames: still(sign(into)) },
  objetivo: { box, frames: still(sign(target, [[-27, -44, 12], [27, -46, 12], [28, 1, 12], [-26, 2, 12]])) },
}
