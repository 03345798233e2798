// Three kegs and their switches.
import { circle, common, curve, figure, frames, move, path, soft, spark, still, stroke, turn, union } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { iron, rivets } from '#kit/steel.js'

// Each keg has the colour of its switch, and on its belly the switch's shape.
const tones = [c.gold, ['#DDF3FF', '#58B2E6', '#2E7CB4', '#1B3A63'], ['#EFFFC0', '#93CF4E', '#569A46', '#264A36']]
const caps = [
  curve([[-25, -19, 'c'], [-24, -31], [-12, -40], [4, -41], [19, -35], [25, -26], [25, -19, 'c'], [0, -15]]),
  soft([[-23, -18, 3], [-22, -41, 5], [22, -41, 5], [23, -18, 3]], 4),
  soft([[-27, -18, 4], [0, -48, 5], [27, -18, 4]], 4),
]

function keg(i) {
  const wood = ['#D79B74', '#8E5646', '#683B3B', '#341A26']
  const tone = tones[i]
  const belly = curve([[-40, 62, 'c'], [-52, 22], [-52, -20], [-40, -58, 'c'], [40, -58, 'c'], [52, -20], [52, 22], [40, 62, 'c']])
  const band = (y, h) => ({ d: common(union(belly, belly), `M-70 ${y}H70V${y + h}H-70Z`), c: tone, shade: 4, rim: 3, on: rivets([-34, 34].map((x) => [x, y + h / 2]), 2.6, tone) })
  const fuse = 'M14 -62Q16 -84 34 -82Q46 -80 44 -92'
  return figure([
    { svg: stroke(fuse, '#341A26', 9) + stroke(fuse, '#F3E2C4', 4) + spark(44, -94, 9, '#FFF6DC') }, { d: soft([[4, -68], [24, -68], [24, -56], [4, -56]], 3), c: iron, shade: 2, rim: 2 },
    { d: belly, c: wood, shade: 9, rim: 5, on: stroke('M-26 -58Q-34 0 -26 62M-4 -58V62M20 -58Q27 0 20 62', wood[2], 3) },
    band(-46, 13), band(38, 13),
    { d: circle(0, 2, 27), c: ['#FFFDF2', '#F3E6D2', '#CDB9B4', '#341A26'], shade: 4, rim: 0 },
    turn([{ d: caps[i], c: tone, shade: 3, rim: 2.6 }, { d: soft([[-32, -15], [32, -15], [32, -7], [-32, -7]], 3), c: tone, shade: 2, rim: 2 }], { s: 0.56, y: 16 }),
  ])
}

/** A switch like the brass one, in another colour and shape. Origin at the floor. */
const knob = (n) => (i) => {
  const tone = tones[n]
  const beams = [-64, -32, 0, 32, 64].map((r) => move('M-2.6 -51L0 -66L2.6 -51Z', { r, s: [1, 1.08, 1.16, 1.08][i] })).join('')
  return path(common(circle(0, -14, 46 + i * 2, 42 + i * 2), 'M-90 -90H90V0H-90Z'), tone[0], 'opacity=".5"') + path(beams, tone[1]) + figure([
    { d: soft([[-13, -20], [13, -20], [15, -6], [-15, -6]], 2), c: tone, shade: 30, rim: 0 },
    { d: caps[n], c: tone, shade: 5, rim: 4, on: path(move(circle(0, 0, 5, 2.6), { x: -9, y: -31, r: -30 }), '#FFFFFF') },
    { d: soft([[-36, -10, 4], [36, -10, 4], [42, 0, 1], [-42, 0, 1]], 3), c: tone, shade: 3.4, rim: 2.6, on: path(circle(-29, -5, 1.8) + circle(29, -5, 1.8), tone[3]) },
  ])
}

const barrel = (i) => ({ box: [-60, -108, 120, 176], frames: still(keg(i)) })
const pushed = (n) => ({ box: [-70, -82, 140, 88], frames: frames([0, 1, 2, 3], knob(n)) })
export const pictures = {
  bombab: barrel(0), bombab2: barrel(1), bombab3: barrel(2), button2: pushed(1), button3: pushed(2),
}
