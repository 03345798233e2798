// Moving platforms: iron decks on fans, marked with the way they go. Origin in the middle of the deck.
import { circle, figure, frames, move, path, soft, stroke, union } from '#kit/lib.js'
import { c } from '#kit/palette.js'

const iron = ['#C3D0D6', '#64748A', '#434F69', '#20263D']
const lamp = ['#FFF6DC', '#A9B6BC', '#7F8FA0', '#7F8FA0']

/** A fan that holds the deck up. wide: 1 its blades seen from the side .. 0 end on. */
const fan = (x, y, wide, reach) => {
  const blade = 4 + wide * (reach - 4)
  return [
    { d: soft([[x - 4, y - 8], [x + 4, y - 8], [x + 4, y + 8], [x - 4, y + 8]], 1), c: iron, shade: 2, rim: 0 },
    { d: union(circle(x - blade, y + 10, blade, 3.6), circle(x + blade, y + 10, blade, 3.6)), c: c.cream, shade: 2, rim: 0 },
    { d: circle(x, y + 10, 4.4, 5), c: iron, shade: 2, rim: 1.6 },
  ]
}

/** Two arrowheads that light up one after the other, pointing right. */
const chase = (i, at) => [0, 1].map((n) => stroke(move('M-4 -6L3 0L-4 6', { ...at, x: at.x + (at.sx ?? 1) * (n * 11 - 6) }), lamp[(i + 3 - n) % 4], 4.6)).join('')

function shuttle(turned, i) {
  const hull = soft([[-86, -13, 4], [86, -13, 4], [88, -6, 3], [66, 13, 5], [-66, 13, 5], [-88, -6, 3]], 4)
  const deck = soft([[-89, -15, 3], [89, -15, 3], [87, -7, 3], [-87, -7, 3]], 3)
  return figure([
    fan(-50, 18, turned, 12), fan(50, 18, 1 - turned, 12),
    { d: hull, c: iron, shade: 5, rim: 0, on: chase(i, { x: 56, y: 3 }) + chase(i, { x: -56, y: 3, sx: -1 }) },
    { d: deck, c: c.wood, shade: 2.6, rim: 2.6 },
  ])
}

function lift(turned, i) {
  const arrow = (x, y, r, on) => path(move(soft([[-8.4, 5], [0, -6], [8.4, 5]], 1.4), { x, y, r }), lamp[on ? 0 : 1])
  const plate = (x) => ({ d: soft([[x - 15, -8], [x + 15, -8], [x + 15, 24], [x, 36], [x - 15, 24]], 4), c: iron, shade: 5, rim: 2.4, on: arrow(x, 5, 0, i < 2) + arrow(x, 20, 180, i > 1) })
  return figure([
    fan(-25, 14, turned, 8), fan(25, 14, 1 - turned, 8),
    { d: soft([[-66, -9], [66, -9], [66, 7], [-66, 7]], 3), c: iron, shade: 4, rim: 0 },
    plate(-54), plate(54),
    { d: soft([[-75, -15, 3], [75, -15, 3], [73, -6, 3], [-73, -6, 3]], 3), c: c.wood, shade: 2.6, rim: 2.6 },
  ])
}

const spin = [0, 0.5, 1, 0.5]
export const pictures = {
  MovingPlatform: { box: [-93, -20, 186, 56], slice: [71, 0, 71, 0], fits: [-88, -15, 88, 9], frames: frames(spin, shuttle) },
  MovingPlatform2: { box: [-79, -20, 158, 62], slice: [75, 0, 75, 0], fits: [-74, -15, 74, 9], frames: frames(spin, lift) },
}
