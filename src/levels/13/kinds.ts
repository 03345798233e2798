import { defineKind } from '../../engine/kind.ts'
import { loop, thing, Z } from '../../kinds/shape.ts'

/** Hangs on a wall to its right, or, in its second animation, to its left. */
export const wallSlab = defineKind(
  'wallSlab',
  thing([-20, -60, 20, 60], Z.platform, { solid: 'all', animations: [...loop(4, 0.3), ...loop(4, 0.3)] }),
)
