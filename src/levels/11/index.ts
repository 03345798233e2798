// The bay: the first dive.
import type { LevelParts } from '../scene.ts'
import './kinds.ts'

export default {
  look: { from: 560 },
} satisfies LevelParts
