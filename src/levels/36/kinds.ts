import { defineKind } from '../../engine/kind.ts'
import { thing, walker, Z } from '../../kinds/shape.ts'

/** It falls as soon as its crate is gone, and hurts nobody. */
export const weight = defineKind('weight', thing([-34, -60, 34, 0], Z.scenery, { stands: true, character: walker(0) }))
