// The kitchen garden: a bean that grows.
import { defineKind } from '../../engine/kind.ts'
import { stretched, thing, Z } from '../../kinds/shape.ts'

export const beanstalk = defineKind('beanstalk', stretched(Z.scenery))
/** Broad enough to stand on. */
export const beanLeaf = defineKind('beanLeaf', stretched(Z.platform, { solid: 'top' }))
/** Sleeps on the tip of the bean until somebody jumps into its face. */
export const giantSunflower = defineKind('giantSunflower', thing([-10, -10, 10, 10], Z.pickup))
/** One of those that become the giant, and come out of it at the end. */
export const found = defineKind('found', thing([-26, -26, 26, 26], Z.near, { picture: 'sunflower' }))
/** Where the giant is, as long as nobody sees it. */
export const giantAhead = defineKind('giantAhead', thing([-10, -10, 10, 10], Z.near, { picture: 'giantBeside' }))
