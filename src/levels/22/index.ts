// The boughs: from rope to rope, out through the arches of an aqueduct and home above its water.
import { boundfish, killgground, TiledGrassPlatform } from '../../kinds/index.ts'
import { frames, walker } from '../../kinds/shape.ts'
import type { LevelParts } from '../scene.ts'
import './kinds.ts'

export default {
  look: {
    backdrop: 'worlds/5/boughs',
    tint: 0xb8daff,
    pictures: { TiledGrassPlatform: 'boughGround', water: 'stillWater', skeleton: 'thornyWader' },
  },
  settings: { WaterDrainPerFrame: 0, SkeletonContact: 'BothRules', BoundfishDamageRules: 1 },
  kinds: [
    // both in front of the skeleton's shots, which fly on behind them
    [TiledGrassPlatform, { z: 27 }],
    [killgground, { z: 27 }],
    // fish leap as high as the player does from rope to rope
    [
      boundfish,
      { character: walker(90, 920), animations: frames(...[11, 7, 16, 27, 15, 9].map((steps) => steps / 60)) },
    ],
  ],
} satisfies LevelParts
