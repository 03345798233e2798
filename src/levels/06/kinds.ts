// The king's runners over the masonry of his gate.
import { defineKind } from '../../engine/kind.ts'
import { thing } from '../../kinds/shape.ts'

/** The first two hang from their origin, the third creeps along. In front of the ground, behind all else. */
export const briar = defineKind('briar', thing([-20, 0, 20, 40], 11))
