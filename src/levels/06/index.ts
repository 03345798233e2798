// The siege: a king thistle has grown into the gate.
import type { LevelParts } from '../scene.ts'

export default {
  look: { from: 4380 },
} satisfies LevelParts
