// The street of lamps.
import type { LevelParts } from '../scene.ts'

export default {
  look: { from: 320, pictures: { TiledGrassPlatform: 'streetGround' } },
} satisfies LevelParts
