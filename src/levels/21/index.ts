// The clearing: ropes to climb, and boards to dive from.
import { BackgroundObjects, piranha2, TiledGrassPlatform } from '../../kinds/index.ts'
import { frames } from '../../kinds/shape.ts'
import type { LevelParts } from '../scene.ts'
import './kinds.ts'
import { rules } from './rules.ts'

export default {
  look: {
    backdrop: 'worlds/5/clearing',
    pictures: {
      water: 'stillWater',
      TiledCastlePlatform: 'boughGround',
      blacklevel: 'hollowTrunk',
      arbol: 'treePlaces',
      BackgroundObjects: 'frog',
      skeleton: 'thornyWader',
    },
  },
  settings: {
    WaterDrainPerFrame: 0,
    SecondHitRemovesBall: [piranha2],
    SkeletonShotScaleDivisor: 10,
    SkeletonContact: 'TouchOnly',
  },
  kinds: [
    // in front of the skeleton's shots, which fly on behind it
    [TiledGrassPlatform, { z: 27 }],
    [BackgroundObjects, { animations: [...frames(1.9, 0.12), ...frames(1), ...frames(0.3, 0.2)] }],
  ],
  rules,
} satisfies LevelParts
