import { defineKind } from '../../engine/kind.ts'
import { loop, thing, Z } from '../../kinds/shape.ts'

/** Large trees: the player's home, a pine whose boughs are steps, and a hollow one that has fallen. */
export const treetop = defineKind('treetop', thing([-20, -20, 20, 0], Z.far, { stands: true }))

/** Holes below the meadow: a den of marmots, and their hoard of lost balls. */
export const burrow = defineKind('burrow', thing([-20, -20, 20, 20], Z.ground + 1))

/** A bellflower. Its second animation swings. */
const ringing = thing([-15, -90, 15, 0], Z.far, {
  stands: true,
  animations: [...loop(1, 1), { frames: [0.14, 0.18], ends: true }],
})
export const bellflower = defineKind('bellflower', ringing)
export const bellTree = defineKind('bellTree', ringing)

/** A sleeping sheep. Its second animation is a fright. */
export const dozer = defineKind(
  'dozer',
  thing([-40, -50, 40, 0], Z.scenery, { stands: true, animations: [...loop(1, 1), { frames: [0.14, 1], ends: true }] }),
)
