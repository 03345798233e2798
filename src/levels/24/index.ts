// The ball court at evening.
import type { LevelParts } from '../scene.ts'

export default {
  look: { from: 900, tint: 0xffc88c, pictures: { TiledGrassPlatform: 'courtGround' } },
} satisfies LevelParts
