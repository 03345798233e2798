// The clearing: ropes to climb, and boards to dive from.
import type { LevelParts } from '../scene.ts'
import './kinds.ts'

export default {
  look: {
    from: 0,
    pictures: {
      water: 'stillWater',
      TiledCastlePlatform: 'boughGround',
      blacklevel: 'hollowTrunk',
      arbol: 'treePlaces',
    },
  },
  settings: { WaterDrainPerFrame: 0, SkeletonShotScaleDivisor: 10, SkeletonContact: 'TouchOnly' },
} satisfies LevelParts
