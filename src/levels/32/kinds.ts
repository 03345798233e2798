import { defineKind } from '../../engine/kind.ts'
import { frames, loop, thing, Z } from '../../kinds/shape.ts'

export const generator = defineKind(
  'generator',
  thing([-20, -20, 20, 0], Z.scenery, { stands: true, animations: loop(3, 0.16) }),
)
export const gantry = defineKind('gantry', thing([-20, -20, 20, 0], Z.far, { stands: true }))
/** A moth that flies into a wire: so the player sees what wires do. */
export const moth = defineKind(
  'moth',
  thing([-20, -20, 20, 20], Z.foe + 1, {
    animations: frames(...Array(8).fill(0.11), 0.08, 0.1, 0.5, 0.07, 0.09, 0.9, 0.7),
  }),
)
