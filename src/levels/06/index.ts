// The siege: a king thistle has grown into the gate.
import { piranhaboss } from '../../kinds/index.ts'
import type { LevelParts } from '../scene.ts'
import './kinds.ts'

export default {
  look: { from: 4380 },
  // he stands behind the road: what rises above it can't be hit
  kinds: [[piranhaboss, { box: [-75, -50, 75, 135] }]],
} satisfies LevelParts
