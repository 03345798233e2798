// The islands, in the golden afternoon.
import type { LevelParts } from '../scene.ts'

export default {
  look: { from: 1560, tint: 0xfff4d6, pictures: { TiledGrassPlatform: 'islandGround' } },
} satisfies LevelParts
