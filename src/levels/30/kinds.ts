import { defineKind } from '../../engine/kind.ts'
import { loop, thing, Z } from '../../kinds/shape.ts'

/** It eats balls. */
export const fireballbig = defineKind(
  'fireballbig',
  thing([-42, -42, 42, 42], Z.foe, { role: 'fire', shot: true, animations: loop(4, 0.06) }),
)
