import { defineKind } from '../../engine/kind.ts'
import { thing, Z } from '../../kinds/shape.ts'

/** Arches of the aqueduct, each pillar in the middle, its ends, and its keeper's room. */
export const aqueduct = defineKind('aqueduct', thing([-40, -80, 40, 0], Z.far, { stands: true }))
