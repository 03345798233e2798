// The boughs: from rope to rope, high above the trees.
import type { LevelParts } from '../scene.ts'

export default {
  look: { from: 2700, tint: 0xc2e6ff, pictures: { TiledGrassPlatform: 'boughGround', water: 'stillWater' } },
  settings: { WaterDrainPerFrame: 0, SkeletonContact: 'BothRules', BoundfishDamageRules: 1 },
} satisfies LevelParts
