// The maze of hedges.
import type { LevelParts } from '../scene.ts'

export default {
  look: { backdrop: 'worlds/6/maze', pictures: { TiledGrassPlatform: 'mazeGround', blacklevel: 'mazeWall' } },
  settings: { SkeletonHitRemovesBall: true },
} satisfies LevelParts
