// The kitchen garden: ten sunflowers.
import { guisante, Ladder, TiledGrassPlatform2 } from '../../kinds/index.ts'
import type { LevelParts } from '../scene.ts'

export default {
  look: { from: 5200, tint: 0xfff0c0, pictures: { TiledGrassPlatform: 'strawGround' } },
  settings: {
    CompletionMode: 'SunflowerGoal',
    HiddenAtStart: [Ladder, TiledGrassPlatform2],
    SwitchShows: [TiledGrassPlatform2],
    Piranha3Projectile: guisante,
    PeasCanBeHit: true,
  },
} satisfies LevelParts
