import { defineKind } from '../../engine/kind.ts'
import { loop, stretched, thing, Z } from '../../kinds/shape.ts'

/** A shot of poison. Balls that touch it are removed. */
export const poisonball = defineKind(
  'poisonball',
  thing([-15, -15, 15, 15], Z.near, { role: 'foe', shot: true, animations: loop(4, 0.1) }),
)

/** A vein in the ground, in which poison runs. Its second animation is lit. */
export const vein = defineKind('vein', stretched(14, { animations: [...loop(4, 0.09), ...loop(4, 0.09)] }))
