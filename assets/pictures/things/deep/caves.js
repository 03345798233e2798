
import { print } from '#kit/danger.js'
import { circle, common, edge, figure, frames, minus, move, path, soft, still, stroke } from '#kit/lib.js'
import { c } from '#kit/palette.js'

const box = (x0, y0, x1, y1, r = 2) => soft([[x0, y0], [x1, y0], [x1, y1], [x0, y1]], r)
const nails = (list, colour = c.wood[3]) => path(list.map(([x, y]) => circle(x, y, 2)).join(''), colour)

// A crate of dry boards that is nearly broken. The print of a ball shows where to throw the next one. Origin in its middle.
const board = ['#F7D9A3', '#CE9C66', '#A0704F', '#4A2C2E']
function crate() {
  const whole = box(-50, -50, 50, 50, 6)
  const boards = [-34, -11, 12].map((y) => path(`M-40 ${y}H40V${y + 3}H-40Z`, board[2])).join('')
  const brace = (d) => path(common(whole, d), board[1]) + path(edge(common(whole, d), -2.6, -3), board[2]) + path(edge(common(whole, d), 2, 2.4), board[0]) + stroke(common(whole, d), board[3], 2.2)
  const frame = brace(move(box(-60, -9, 60, 9), { r: -45 })) + [box(-52, -52, 52, -34), box(-52, 34, 52, 52), box(-52, -52, -34, 52), box(34, -52, 52, 52)].map(brace).join('')
  return figure([{ d: whole, c: board, shade: 0, rim: 0, on: boards + frame + print(board) + nails([[-43, -43], [43, -43], [-43, 43], [43, 43]], board[3]) }])
}
/** Pieces of boards, broken across. */
const planks = frames([[-27, 24], [-22, 27], [-26, 20], [-20, 26]], ([x0, x1], i) =>
  figure([{ d: soft([[x0, -13], [x1, -14], [x1 - 8, -5, 1], [x1 + 1, 1, 1], [x1 - 7, 13], [x0 + (i % 2) * 6, 13], [x0 + 7, 3, 1], [x0 - 1, -4, 1]], 3), c: board, shade: 4, rim: 3, on: nails([[i % 2 ? 12 : -14, 0]], board[3]) }], { out: 2 }))

/** A dark archway, and at its end there is light. Origin 75 px above the floor. */
function archway() {
  const F = 75
  const arch = (w, top, x = 0) => `M${x - w} ${F}V${top + w}A${w} ${w} 0 0 1 ${x + w} ${top + w}V${F}Z`
  const stone = ['#D6DEE2', '#8B99AE', '#67748E', '#262E46']
  const wall = minus(arch(62, -74), arch(41, -50))
  const joints = stroke('M-62 40H-41M-62 8H-41M41 40H62M41 8H62M-55 -36L-37 -25M-29 -64L-19 -44M55 -36L37 -25M29 -64L19 -44', stone[2], 2.6)
  const inside = ['#2A2D49', '#3D3D5C', '#62587A', '#B58E8E', '#FFDFA8', '#FFF6DC']
  const depth = inside.map((colour, i) => path(common(arch(41, -50), arch([60, 33, 25, 18, 12, 8][i], [-70, -34, -18, -4, 8, 15][i], i * 1.4)), colour)).join('')
  return (
    figure([{ d: arch(41, -50), c: [inside[0], inside[0], inside[0], stone[3]], flat: true, on: depth }, { d: wall, c: stone, shade: 5, rim: 4, on: joints }]) +
    figure([{ d: soft([[-13, -82], [13, -82], [9, -46], [-9, -46]], 3), c: c.teal, shade: 3, rim: 3 }, { d: box(-70, F - 9, 70, F + 2, 3), c: stone, shade: 3, rim: 3 }])
  )
}

/** The end of a pipe. It is scenery, and therefore pale. */
function mouth() {
  const pale = ['#E9DCC4', '#BDAA96', '#988680', '#6F6068']
  const ring = minus(circle(0, 0, 44), circle(0, 0, 29))
  const bolts = nails(Array.from({ length: 8 }, (_, i) => [Math.cos(i * 0.785 + 0.4) * 36.5, Math.sin(i * 0.785 + 0.4) * 36.5]), pale[3])
  return figure([{ d: circle(0, 0, 29), c: ['#5B4E62', '#4E4459', '#4E4459', pale[3]], flat: true, on: path(edge(circle(0, 0, 29), 9, 11), '#3F3850'), out: 1.6 }, { d: ring, c: pale, shade: 4, rim: 3.4, on: bolts, out: 1.6, inner: 2 }])
}

const thorns = path(soft(Array.from({ length: 18 }, (_, i) => { const a = (i * Math.PI) / 9; const r = i % 2 ? 9 : 14; return [22 + Math.cos(a) * r, -24 + Math.sin(a) * r] }), 1), '#D8405F') + path(circle(22, -24, 5), c.cream[1])
const littleCrate = path(box(8, -38, 36, -10, 3), board[0]) + stroke('M10 -36H34V-12H10ZM10 -29H34M10 -19H34', board[2], 2.4) + path(circle(22, -24, 7.5), board[3])

/** A board on a post that tells the player to throw from here at a target. Origin 44 px above the foot. */
function throwHere(target) {
  const pale = c.cream[1]
  const ball = path(circle(-22, -22, 9), pale) + stroke('M-26.6 -28Q-23 -22 -26.6 -16M-17.4 -28Q-21 -22 -17.4 -16', '#D8503F', 2)
  return figure([
    { d: soft([[-5, -8], [5, -8], [6, 44], [-6, 44]], 2), c: c.wood, shade: 3, rim: 2.4 },
    { d: soft([[-42, -42], [43, -45], [46, -4], [-40, -2]], 5), c: c.wood, shade: 4, rim: 3.2, on: ball + stroke('M-8 -23H3M-2 -28L3.4 -23L-2 -18', pale, 3.6) + target },
  ])
}

/** The life of a boss: 1 px wide, since rules stretch it; and the groove it lies in, with a burr at its end. */
const life = path('M0 0h1v20H0Z', c.pink[1]) + path('M0 0h1v6H0Z', c.pink[0]) + path('M0 15h1v5H0Z', c.pink[2])
const burr = soft(Array.from({ length: 18 }, (_, i) => { const a = (i * Math.PI) / 9; const r = i % 2 ? 11 : 17; return [20 + Math.cos(a) * r, 17 + Math.sin(a) * r] }), 1.4)
const groove =
  path(box(0, 0, 140, 34, 17), '#1D4258', 'opacity=".74"') + path(box(36, 5, 132, 29, 4), '#0F2B3B', 'opacity=".55"') +
  figure([{ d: burr, c: c.pink, shade: 3, rim: 2.4, on: path(circle(15, 17, 3.2) + circle(25, 17, 3.2), '#FFFBE6') + path(circle(14.4, 18, 1.6) + circle(24.4, 18, 1.6), '#35142C') + stroke('M10 12l7 3M30 12l-7 3', c.pink[3], 2.4) }], { out: 2 })

/** The groove for bars with a boss's face, as long as the player's. `bossMark` shows where the bar ends after a hit. */
const bossGroove = path(box(0, -5, 512, 21, 13), '#1D4258', 'opacity=".74"') + path(box(20, -1, 502, 17, 4), '#0F2B3B', 'opacity=".55"')
const bossMark = path('M-1.4 0h2.8v16h-2.8Z', '#1D4258', 'opacity=".6"')

export const pictures = {
  bossGroove: { box: [0, -6, 514, 28], frames: still(bossGroove) },
  bossMark: { box: [-2, 0, 4, 16], frames: still(bossMark) },
  bosslife: { box: [0, 0, 1, 20], frames: still(life) },
  bosslifeBack: { box: [-4, -4, 148, 42], slice: [52, 0, 20, 0], fits: [0, 0, 140, 34], frames: still(groove) },
  breakblock: { box: [-56, -56, 112, 112], frames: still(crate()) },
  breakblockPieces: { box: [-32, -18, 64, 36], frames: planks },
  enterbackground: { box: [-76, -90, 152, 176], frames: still(archway()) },
  entertube: { box: [-50, -50, 100, 100], frames: still(mouth()) },
  shoothere: { box: [-50, -54, 104, 104], frames: still(throwHere(thorns)) },
  shootCrate: { box: [-50, -54, 104, 104], frames: still(throwHere(littleCrate)) },
}
