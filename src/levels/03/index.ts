// The pass: slabs of snow break under the player's feet, and when she jumps against them from below.
import type { LevelParts } from '../scene.ts'

export default {
  look: {
    from: 1040,
    backdrop: 'worlds/1/pass',
    pictures: { TiledGrassPlatform: 'snowGround', blacklevel: 'iceWall', levelEnd: 'snowEnd' },
  },
  settings: { CannonStopsShots: false },
} satisfies LevelParts
