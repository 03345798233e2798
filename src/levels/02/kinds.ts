import { defineKind } from '../../engine/kind.ts'
import { thing, Z } from '../../kinds/shape.ts'

/** A pier of the bridge, with its origin at the upper end. A stump has lost its arches, and a gate stands on the road. */
export const bridgePier = defineKind('bridgePier', thing([-20, -20, 20, 20], Z.far))
