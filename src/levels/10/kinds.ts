// The king of the fish spits balls of mud.
import { defineKind } from '../../engine/kind.ts'
import { thing, Z } from '../../kinds/shape.ts'

/** Drawn large and spat small. */
export const NewObject10 = defineKind('NewObject10', thing([-128, -128, 128, 128], Z.foe, { role: 'foe', shot: true }))
