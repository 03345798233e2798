// The king of the fish spits balls of mud, and behind his basin stands the smith of this world.
import { defineKind } from '../../engine/kind.ts'
import { thing, Z } from '../../kinds/shape.ts'

/** A ball of mud. It is drawn large, and scaled down when the king spits it. */
export const mud = defineKind('NewObject10', thing([-128, -128, 128, 128], Z.foe, { role: 'foe', shot: true }))

/** The smith. In his second animation his hammer comes down, as the king bursts. */
export const smith = defineKind(
  'smith',
  thing([-20, -20, 20, 0], 0, {
    stands: true,
    animations: [{ frames: [1] }, { frames: [0.2, 0.38, 0.05, 0.1, 0.12, 1], ends: true }],
  }),
)
