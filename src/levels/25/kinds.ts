import { defineKind } from '../../engine/kind.ts'
import { loop, thing, Z } from '../../kinds/shape.ts'

/** It eats balls. */
export const poisonball = defineKind(
  'poisonball',
  thing([-15, -15, 15, 15], Z.near, { role: 'foe', shot: true, animations: loop(4, 0.1) }),
)
