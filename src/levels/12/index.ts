// The islands, in the golden afternoon. What is solid of the whale isn't seen: a picture stands in front of it.
import { TiledCastlePlatform } from '../../kinds/index.ts'
import type { LevelParts } from '../scene.ts'

export default {
  look: { from: 1560, tint: 0xfff4d6, pictures: { TiledGrassPlatform: 'islandGround' } },
  settings: { HiddenAtStart: [TiledCastlePlatform] },
} satisfies LevelParts
