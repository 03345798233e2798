import { defineKind } from '../../engine/kind.ts'
import { stretched } from '../../kinds/shape.ts'

/** The wall behind a pool: without one the city would shine through the earth. */
export const basin = defineKind('basin', stretched(0))
