// The clearing: ropes to climb.
import type { LevelParts } from '../scene.ts'

export default {
  look: { from: 0, pictures: { water: 'stillWater' } },
  settings: { WaterDrainPerFrame: 0, SkeletonShotScaleDivisor: 10, SkeletonContact: 'TouchOnly' },
} satisfies LevelParts
