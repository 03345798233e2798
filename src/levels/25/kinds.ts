import { defineKind } from '../../engine/kind.ts'
import { loop, stretched, thing, Z } from '../../kinds/shape.ts'

/** It eats balls. */
export const poisonball = defineKind(
  'poisonball',
  thing([-15, -15, 15, 15], Z.near, { role: 'foe', shot: true, animations: loop(4, 0.1) }),
)

/** Poison runs in it, through the ground. The second animation is lit up. */
export const vein = defineKind('vein', stretched(14, { animations: [...loop(4, 0.09), ...loop(4, 0.09)] }))
