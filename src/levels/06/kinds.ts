// What the king of the thistles has grown around his gate.
import { defineKind } from '../../engine/kind.ts'
import { thing } from '../../kinds/shape.ts'

/** Runners over the masonry: they hang from their origin, or creep along. */
export const briar = defineKind('briar', thing([-20, 0, 20, 40], 11))
/** It stands in the melt, so it lies behind it. */
export const thornGate = defineKind(
  'thornGate',
  thing([-20, -20, 20, 0], 4, { stands: true, picture: 'scenery deadwood' }),
)
