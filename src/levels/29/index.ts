// The kitchen garden: ten sunflowers, and a bean that grows with every one of them.
import { guisante, Ladder, TiledGrassPlatform2 } from '../../kinds/index.ts'
import { eatSunflower } from '../../rules/pickups/sunflower-collect.ts'
import type { LevelParts } from '../scene.ts'
import { eatForBean, rules } from './rules.ts'

export default {
  look: {
    backdrop: 'worlds/6/kitchen',
    from: 640,
    tint: 0xfff0c0,
    encore: 100,
    pictures: { TiledGrassPlatform: 'strawGround' },
  },
  settings: {
    CompletionMode: 'SunflowerGoal',
    HiddenAtStart: [Ladder, TiledGrassPlatform2],
    SwitchShows: [TiledGrassPlatform2],
    Piranha3Projectile: guisante,
    PeasCanBeHit: true,
  },
  rules,
  instead: [[eatSunflower, eatForBean]],
} satisfies LevelParts
