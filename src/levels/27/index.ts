// The maze of hedges.
import type { LevelParts } from '../scene.ts'

export default {
  look: { tint: 0xf2ffe2, pictures: { TiledGrassPlatform: 'mazeGround', blacklevel: 'mazeWall' } },
  settings: { SkeletonHitRemovesBall: true },
} satisfies LevelParts
