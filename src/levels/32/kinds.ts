import { defineKind } from '../../engine/kind.ts'
import { loop, thing, Z } from '../../kinds/shape.ts'

export const generator = defineKind(
  'generator',
  thing([-20, -20, 20, 0], Z.scenery, { stands: true, animations: loop(3, 0.16) }),
)
export const gantry = defineKind('gantry', thing([-20, -20, 20, 0], Z.far, { stands: true }))
