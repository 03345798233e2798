import { defineKind } from '../../engine/kind.ts'
import { frames, thing, Z } from '../../kinds/shape.ts'

/** A whale that sleeps on the bed of the bay, and opens an eye from time to time. */
export const whale = defineKind(
  'whale',
  thing([-190, -150, 180, 0], Z.scenery, { stands: true, solid: 'all', animations: frames(2.6, 0.1, 1.5, 0.1) }),
)
