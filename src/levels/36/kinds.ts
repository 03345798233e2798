import { defineKind } from '../../engine/kind.ts'
import { thing, walker, Z } from '../../kinds/shape.ts'

/** A weight on a crate. It falls when the crate is gone, and does the player no harm. */
export const weight = defineKind('weight', thing([-34, -60, 34, 0], Z.scenery, { stands: true, character: walker(0) }))
