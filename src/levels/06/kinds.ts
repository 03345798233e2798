// Thorns that the king thistle has grown around his gate.
import { defineKind } from '../../engine/kind.ts'
import { thing } from '../../kinds/shape.ts'

/** Runners over the walls. They hang from their origin, or creep along the wall. */
export const briar = defineKind('briar', thing([-20, 0, 20, 40], 11))
/** A gate of thorns. It stands in molten iron, so it is drawn behind that. */
export const thornGate = defineKind(
  'thornGate',
  thing([-20, -20, 20, 0], 4, { stands: true, picture: 'scenery deadwood' }),
)
