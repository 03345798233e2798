// The islands, in the golden afternoon. What is solid of the whale isn't seen: a picture stands in front of it.
import type { LevelParts } from '../scene.ts'

export default {
  look: {
    from: 900,
    backdrop: 'worlds/3/islands',
    pictures: { TiledGrassPlatform: 'islandGround', levelEnd: 'islandEnd' },
  },
} satisfies LevelParts
