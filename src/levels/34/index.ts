// The fair in the rain.
import type { LevelParts } from '../scene.ts'
import { rules } from './rules.ts'

export default {
  look: {
    backdrop: 'worlds/7/pier',
    from: 2400,
    tint: 0xffd8b4,
    pictures: { TiledGrassPlatform: 'pierGround', blacklevel: 'paperWall' },
  },
  settings: { WaterOpacityDrop: 50, WaterDrainPerFrame: 0, BoundfishDamageRules: 1 },
  rules,
} satisfies LevelParts
