// The clearing: ropes to climb, and boards to dive from.
import { TiledGrassPlatform } from '../../kinds/index.ts'
import type { LevelParts } from '../scene.ts'
import './kinds.ts'

export default {
  look: {
    backdrop: 'worlds/5/clearing',
    pictures: {
      water: 'stillWater',
      TiledCastlePlatform: 'boughGround',
      blacklevel: 'hollowTrunk',
      arbol: 'treePlaces',
    },
  },
  settings: { WaterDrainPerFrame: 0, SkeletonShotScaleDivisor: 10, SkeletonContact: 'TouchOnly' },
  // what the wader shoots flies on unseen behind it
  kinds: [[TiledGrassPlatform, { z: 27 }]],
} satisfies LevelParts
