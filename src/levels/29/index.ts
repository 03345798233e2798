// The kitchen garden: ten sunflowers.
import { guisante, Ladder, Player, sunflower, TiledGrassPlatform2 } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import type { LevelParts } from '../scene.ts'

const WREATH = 170
const FLOWERS = 10
/** From the first flower to the last, in radians; open where she stands. */
const ARC = 4

/** All that she has found come back at the end, as a wreath over her. */
const wreath: LevelRule = (level) => {
  const player = level.first(Player)
  if (!player || level.time !== level.wonAt) return
  for (let i = 0; i < FLOWERS; i++) {
    const angle = (i / (FLOWERS - 1) - 0.5) * ARC
    level.create(sunflower, player.x + WREATH * Math.sin(angle), player.y - WREATH * Math.cos(angle))
  }
}

export default {
  look: { from: 5200, tint: 0xfff0c0, pictures: { TiledGrassPlatform: 'strawGround' } },
  settings: {
    CompletionMode: 'SunflowerGoal',
    HiddenAtStart: [Ladder, TiledGrassPlatform2],
    SwitchShows: [TiledGrassPlatform2],
    Piranha3Projectile: guisante,
    PeasCanBeHit: true,
  },
  rules: [wreath],
} satisfies LevelParts
