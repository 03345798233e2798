// Bellflowers that ring: as high as the player's shoulder on the meadow, as high as trees on the last hill. Origin at the foot.
import { circle, curve, figure, limb, path, stroke, turn } from '#kit/lib.js'
import { part } from '#kit/weathered.js'

const petal = ['#F1EEFF', '#B3B0E0', '#8D92C8', '#666C9C']
const stalk = ['#D6E9A4', '#94BC74', '#6E9F74', '#4F8468']
/** The tones of leaves. They are so pale that a ball in front of them can be seen. */
const blade = ['#DDEDB4', '#B4D394', '#9CC191', '#88B08A']

/** A bell that hangs from its origin and swings by r degrees. */
const bell = (x, y, s, r) =>
  turn([
    { svg: path(circle(0, 25, 4.6, 5.4), '#F6E3A8') },
    part(curve([[0, -1], [-9, 2], [-12, 12], [-19, 24, 'c'], [-9, 22], [-6, 27, 'c'], [0, 23], [6, 27, 'c'], [9, 22], [19, 24, 'c'], [12, 12], [9, 2]]), petal, { shade: 4, rim: 3.2, on: stroke('M-3 5Q-5 14 -5 20M5 5Q6 13 7 20', petal[2], 2) }),
    part(curve([[-8, 3, 'c'], [-5, -3], [0, -6], [5, -3], [8, 3, 'c'], [0, 1]]), stalk, { shade: 1.6, rim: 1.6 }),
  ], { x, y, r, s })

const leaf = (x, y, r, s) => turn([part(curve([[0, 0, 'c'], [7, -9], [26, -14], [40, -9, 'c'], [26, -2], [9, 3]]), blade, { shade: 2.4, rim: 2.4 })], { x, y, r, s })

/** `way` is how far it leans, from -1 to 1. */
const flower = (way) => {
  const x = way * 9
  const swing = way * 26
  return [
    part(limb([[0, 2], [-5, -34], [1 + x * 0.5, -74], [20 + x, -92], [34 + x, -82]], [6, 5, 4.4, 3.6, 3], 12), stalk, { shade: 1.6, rim: 1.6 }),
    part(limb([[-4, -42], [-18 + x * 0.3, -58], [-25 + x * 0.5, -54]], [4, 3.4, 3]), stalk, { shade: 1.4, rim: 1.4 }),
    leaf(-2, -4, -18, 0.8), leaf(0, -3, 196, -0.7),
    bell(-26 + x * 0.5, -54, 0.78, swing * 0.8), bell(34 + x, -81, 1, swing), bell(10 + x * 0.7, -88, 0.7, swing * 1.2),
  ]
}
/** The same as high as a tree: its light grows with it, its line doesn't. */
const large = (parts) => turn(parts, { s: SIZE }).map((one) => ({ ...one, shade: one.shade * 2, rim: one.rim * 1.6 }))

const SIZE = 3
const SWING = [0, 1, -0.8]

const frames = (draw) => Object.fromEntries(SWING.map((way, i) => [i ? `1.${i - 1}` : '0.0', figure(draw(flower(way)))]))

export const pictures = {
  bellflower: { box: [-60, -112, 128, 118], frames: frames((parts) => parts) },
  bellTree: { box: [-60 * SIZE, -112 * SIZE, 128 * SIZE, 118 * SIZE], density: 1, frames: frames(large) },
}
