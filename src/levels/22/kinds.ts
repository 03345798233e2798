import { defineKind } from '../../engine/kind.ts'
import { thing, Z } from '../../kinds/shape.ts'

/** Parts of the aqueduct: arches, each with a pillar in its middle, the ends, and the keeper's room. */
export const aqueduct = defineKind('aqueduct', thing([-40, -80, 40, 0], Z.far, { stands: true }))
