// The carousel at the gate.
import type { LevelParts } from '../scene.ts'

export default {
  look: { from: -250 },
  settings: { SkeletonShotScaleDivisor: 10 },
} satisfies LevelParts
