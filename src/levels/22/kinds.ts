import { defineKind } from '../../engine/kind.ts'
import { thing, Z } from '../../kinds/shape.ts'

/** An arch of the aqueduct; its pillar stands in the middle. */
export const aqueduct = defineKind('aqueduct', thing([-40, -80, 40, 0], Z.far, { stands: true }))
