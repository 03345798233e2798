// The walled yard: the fire of the boss, and the flowers and the watering can that his fall brings to life.
import { defineKind } from '../../engine/kind.ts'
import { frames, loop, thing, Z } from '../../kinds/shape.ts'

/** A shot of the boss. It stops balls. */
export const fireballbig = defineKind(
  'fireballbig',
  thing([-34, -34, 34, 34], Z.foe, { role: 'fire', shot: true, animations: loop(4, 0.06) }),
)

/** The animations of a bud. The second one opens it. */
const opens = [...frames(1), { frames: [0.07, 0.07, 0.12, 1], ends: true }]
export const yardFlower = defineKind(
  'yardFlower',
  thing([-20, -80, 20, 0], Z.scenery, { stands: true, animations: opens }),
)
export const yardRose = defineKind('yardRose', thing([-20, -20, 20, 20], Z.far, { animations: opens }))
/** A watering can that hangs from its origin. It tips a little more with every animation, and over with the last one. */
export const rainCan = defineKind(
  'rainCan',
  thing([-60, 0, 60, 190], Z.scenery, {
    animations: [...Array(5).fill({ frames: [1] }), { frames: [0.1, 0.1, 0.12, 0.12, 1], ends: true }],
  }),
)
export const shower = defineKind(
  'shower',
  thing([-40, -320, 40, 0], Z.goal - 1, { stands: true, animations: loop(4, 0.09) }),
)
/** Arrows like those of the pots, below the player's feet. */
export const potArrows = defineKind('potArrows', thing([-10, -10, 10, 10], Z.near, { animations: loop(2, 0.16) }))
