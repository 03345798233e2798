// Signs without words along the way. Origin 44 px above the foot.
import { circle, figure, minus, move, path, soft, still, stroke } from '#kit/lib.js'
import { c } from '#kit/palette.js'

/** A board on a post, its message burnt in. */
const sign = (message, board = [[-38, -40], [37, -43], [40, -4], [-36, -2]]) =>
  figure([
    { d: soft([[-5, -8], [5, -8], [6, 44], [-6, 44]], 2), c: c.wood, shade: 3, rim: 2.4 },
    { d: soft(board, 5), c: c.wood, shade: 4, rim: 3.2, on: message },
  ])
const pale = c.cream[1]
const arrow = stroke('M-27 -22H-3M-11 -30L-3 -22L-11 -14', pale, 5)
const home = (s) => move('M-11 15V-4L0 -14L11 -4V15Z', { x: 19, y: -23, s })
const oval = (r) => move(circle(0, 0, r), { x: 19, y: -23, sx: 0.72 })
const thrown =
  path(circle(17, -23, 10.5), pale) + stroke('M11.6 -30Q16 -23 11.6 -16M22.4 -30Q18 -23 22.4 -16', '#D8503F', 2.2) + stroke('M-2 -30H-15M-3 -23H-26M-2 -16H-15', pale, 4)
const through = path(home(1), pale) + path(home(0.5), c.wood[3]) + arrow
const into = path(minus(oval(17), oval(11)), pale) + path(oval(5), pale) + arrow
const arch = path(minus('M3 -3V-24Q19 -50 35 -24V-3Z', 'M10 -3V-22Q19 -38 28 -22V-3Z'), pale) + arrow
const target = path(circle(0, -22, 18), pale) + path(circle(0, -22, 12.4), '#C9573F') + path(circle(0, -22, 7), pale) + path(circle(0, -22, 2.8), '#C9573F')

const box = [-46, -52, 92, 102]
export const pictures = {
  SHOOT: { box, frames: still(sign(thrown)) },
  godoor: { box, frames: still(sign(through)) },
  godoor2: { box, frames: still(sign(arch)) },
  portaltext: { box, frames: still(sign(into)) },
  objetivo: { box, frames: still(sign(target, [[-27, -44, 12], [27, -46, 12], [28, 1, 12], [-26, 2, 12]])) },
}
