// The ground gives way: keep moving.
import type { LevelParts } from '../scene.ts'

export default {
  look: { from: 900, tint: 0xe3eeff, pictures: { TiledGrassPlatform: 'snowGround' } },
  settings: { CannonStopsShots: false },
} satisfies LevelParts
