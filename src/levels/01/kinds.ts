import { defineKind } from '../../engine/kind.ts'
import { loop, thing, Z } from '../../kinds/shape.ts'

/** Home, a pine whose boughs are steps, a fallen giant. */
export const treetop = defineKind('treetop', thing([-20, -20, 20, 0], Z.far, { stands: true }))

/** What is under the meadow. A den of marmots, and the hoard where all the balls go. */
export const burrow = defineKind('burrow', thing([-20, -20, 20, 20], Z.ground + 1))

/** The second animation swings. */
const ringing = thing([-15, -90, 15, 0], Z.far, {
  stands: true,
  animations: [...loop(1, 1), { frames: [0.14, 0.18], ends: true }],
})
export const bellflower = defineKind('bellflower', ringing)
export const bellTree = defineKind('bellTree', ringing)

/** A sheep. The second animation is a fright. */
export const dozer = defineKind(
  'dozer',
  thing([-40, -50, 40, 0], Z.scenery, { stands: true, animations: [...loop(1, 1), { frames: [0.14, 1], ends: true }] }),
)
