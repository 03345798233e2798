import { defineKind } from '../../engine/kind.ts'
import { thing, Z } from '../../kinds/shape.ts'

/** Arches of the aqueduct, each pillar in the middle; the third frame is its keeper's room, the fourth an end. */
export const aqueduct = defineKind('aqueduct', thing([-40, -80, 40, 0], Z.far, { stands: true }))
