import { defineKind } from '../../engine/kind.ts'
import { thing, Z } from '../../kinds/shape.ts'

/** What carries the road of planks. By its frame: 0 the oldest tree, 1 a pine, 2 leaves, 3 the sign of a shuttle's stop. */
export const treetop = defineKind('treetop', thing([-20, -20, 20, 0], Z.far, { stands: true }))
