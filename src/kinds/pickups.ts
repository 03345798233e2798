// What the player takes by touching it.
import { defineKind } from '../engine/kind.ts'
import { frames, loop, thing, Z } from './shape.ts'

export const Coin = defineKind(
  'Coin',
  thing([-18, -18, 18, 18], Z.pickup, { role: 'treasure', animations: loop(6, 0.1) }),
)
export const LifeHeart = defineKind(
  'LifeHeart',
  thing([-18, -17, 18, 17], Z.pickup, { role: 'treasure', animations: frames(0.5, 0.12, 0.12, 0.2) }),
)
export const BaseballBallCharge = defineKind(
  'BaseballBallCharge',
  thing([-24, -24, 24, 24], Z.pickup, { role: 'treasure', animations: frames(0.9, 0.1, 0.1, 0.7) }),
)
export const sunflower = defineKind(
  'sunflower',
  thing([-26, -26, 26, 26], Z.pickup, { role: 'treasure', animations: loop(4, 0.25) }),
)
/** A paper star. Taking it brings nothing but applause. */
export const star = defineKind(
  'star',
  thing([-28, -28, 28, 28], Z.pickup, {
    role: 'treasure',
    animations: frames(1, 0.1, 0.1, 0.1, 0.1, 0.1),
  }),
)
export const confeti = defineKind(
  'confeti',
  thing([-10, -10, 10, 10], Z.near, {
    animations: [{ frames: [0.05, 0.06, 0.08, 0.1, 0.12, 0.14, 0.14, 1], ends: true }],
  }),
)
