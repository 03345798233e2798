// The pass: snow that breaks under the feet, and over the helmet.
import type { LevelParts } from '../scene.ts'

export default {
  look: {
    from: 1040,
    backdrop: 'worlds/1/pass',
    pictures: { TiledGrassPlatform: 'snowGround', blacklevel: 'iceWall', levelEnd: 'snowEnd' },
  },
  settings: { CannonStopsShots: false },
} satisfies LevelParts
