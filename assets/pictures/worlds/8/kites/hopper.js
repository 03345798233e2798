// The iron horn on two sprung legs: it hops between its shots. Facing left; origin at the muzzle, 30 px above the feet.

import { plate } from '#kit/danger.js'
import { circle, curve, figure, limb, move, turn } from '#kit/lib.js'
import { flash, horn, iron, rivets, rust, smoke, steel } from '#kit/steel.js'

const F = 29
const dim = ['#5F7180', '#5F7180', '#5F7180', steel[3]]
const shoeDim = ['#8A3038', '#8A3038', '#8A3038', rust[3]]

/** A coil from the hip down to a flat shoe at x, y. */
function leg([hx, hy], [x, y, r = 0], behind) {
  const turns = 3
  const ankle = [x, y - 11]
  const at = (t, side) => [hx + (ankle[0] - hx) * t + side * 9, hy + (ankle[1] - hy) * t]
  const bar = (a, b, tones) => ({ d: limb([a, b], [5.4, 5.4], 2), c: tones, shade: tones === steel ? 1.4 : 0, rim: tones === steel ? 1.2 : 0, out: 2, inner: 1.8 })
  const back = Array.from({ length: turns + 1 }, (_, i) => bar(at((i - 0.12) / turns, 1), at((i + 0.12) / turns, -1), dim))
  const front = Array.from({ length: turns }, (_, i) => bar(at((i + 0.12) / turns, -1), at((i + 0.88) / turns, 1), behind ? dim : steel))
  const shoe = move(curve([[13, 0, 'c'], [12, -8], [3, -12], [-8, -9], [-19, -6], [-20, 0, 'c']]), { x, y, r })
  const joint = { d: circle(hx, hy - 3, 11), c: behind ? shoeDim : rust, shade: behind ? 0 : 3, rim: behind ? 0 : 2.2, on: behind ? '' : rivets([[hx, hy - 3]], 2.6, rust) }
  return [back, front, { d: shoe, c: behind ? shoeDim : rust, shade: behind ? 0 : 2.6, rim: behind ? 0 : 2 }, joint]
}

const girth = (t) => 28 + 25 * Math.exp(-((t / 0.11) ** 2)) + 20 * Math.exp(-(((t - 0.68) / 0.25) ** 2))
/** up: how much higher the horn rides; feet: how far each is below the floor's line; tilt: of the horn. */
function hopper({ up = 0, back = 0, tilt = 0, feet = [0, 0], toes = 0, light = 0.3, ...state }, air = '') {
  const at = { x: back, y: -up, r: tilt }
  const tail = { d: limb([[84, -34], [104, -40], [108, -58], [98, -66]], [15, 13, 10, 7], 9), c: iron, shade: 3, rim: 2.4 }
  const hip = (x) => [x + back, -11 - up]
  const [body, ...rest] = horn([[0, 0], [16, -1], [40, -9], [64, -22], [84, -32]], girth, [0.4], state)
  return figure([leg(hip(76), [82, F + feet[1], toes], true), turn([tail, plate(body.d, light, { more: body.on, shade: 9, rim: 4 }), rest], at), leg(hip(52), [51, F + feet[0], toes])]) + air
}

const shots = {
  '0.0': hopper({ back: 7, tilt: 5, up: -3, heat: 1 }, flash(0.86)),
  '0.1': hopper({ up: -5, tilt: -3, heat: 0.5 }, smoke([[-14, -4, 10], [-28, -9, 8], [-25, 5, 7]])),
  '0.2': hopper({ up: 4, tilt: 9, feet: [14, 17], toes: -16, light: 0.42 }),
  '0.3': hopper({ up: 1, tilt: -3, feet: [7, 5], toes: 10, light: 0.56 }),
  '0.4': hopper({ up: -5, tilt: 2, light: 0.7 }),
  '0.5': hopper({}), '0.6': hopper({ lump: 0.8 }), '0.7': hopper({ lump: 0.5, heat: 0.5, up: -2 }), '0.8': hopper({ lump: 0.2, heat: 1, up: -4, back: 3 }),
}

export const pictures = { cannon: { box: [-72, -84, 206, 136], frames: shots } }
