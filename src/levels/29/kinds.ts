// The kitchen garden: a bean that grows.
import { defineKind } from '../../engine/kind.ts'
import { stretched, thing, Z } from '../../kinds/shape.ts'

export const beanstalk = defineKind('beanstalk', stretched(Z.scenery))
/** A leaf on which the player can stand. */
export const beanLeaf = defineKind('beanLeaf', stretched(Z.platform, { solid: 'top' }))
/** The giant on the tip of the bean. It sleeps until the player jumps into its face. */
export const giantSunflower = defineKind('giantSunflower', thing([-10, -10, 10, 10], Z.pickup))
/** A sunflower that flies to the bean or the giant, and comes out of the giant at the end. */
export const found = defineKind('found', thing([-26, -26, 26, 26], Z.near, { picture: 'sunflower' }))
/** A frame at the picture's side, which shows where the giant is. */
export const giantAhead = defineKind('giantAhead', thing([-10, -10, 10, 10], Z.near, { picture: 'giantBeside' }))
