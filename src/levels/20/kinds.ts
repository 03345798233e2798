import { defineKind } from '../../engine/kind.ts'
import { frames, thing, Z } from '../../kinds/shape.ts'

/** A bull's-eye on a stand. */
export const NewObject9 = defineKind(
  'NewObject9',
  thing([-60, -64, 60, 100], Z.foe, { role: 'boss', stands: true, animations: frames(1.6, 1.2, 0.9, 0.5, 0.8, 1) }),
)
