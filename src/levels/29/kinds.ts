// The kitchen garden: a bean that grows.
import { defineKind } from '../../engine/kind.ts'
import { stretched, thing, Z } from '../../kinds/shape.ts'

export const beanstalk = defineKind('beanstalk', stretched(Z.scenery))
/** Broad enough to stand on. */
export const beanLeaf = defineKind('beanLeaf', stretched(Z.platform, { solid: 'top' }))
/** One of the ten that she has found: they come back as a wreath. */
export const found = defineKind('found', thing([-26, -26, 26, 26], Z.near, { picture: 'sunflower' }))
