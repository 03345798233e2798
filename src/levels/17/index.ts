// The avenue of lamps.
import type { LevelParts } from '../scene.ts'

export default {
  look: { from: 1500, tint: 0xe9d0ff, pictures: { TiledGrassPlatform: 'boardGround' } },
  settings: { SkeletonShotScaleDivisor: 10 },
} satisfies LevelParts
