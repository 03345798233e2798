// A maze of hedges.
import type { LevelParts } from '../scene.ts'

export default {
  look: {
    backdrop: 'worlds/6/maze',
    from: -1640,
    tint: 0xe0f2d2,
    pictures: { TiledGrassPlatform: 'mazeGround', blacklevel: 'mazeWall' },
  },
  settings: { SkeletonHitRemovesBall: true },
} satisfies LevelParts
