// The falls: hot water, ropes that also catch a player who walks, and old men of stone with waterfalls for beards.
import { Player } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import { catchAtRope, catchWalkerAtRope } from '../../rules/player/rope-climb.ts'
import type { LevelParts } from '../scene.ts'
import { oldMan } from './kinds.ts'

/** The old men of stone are awake as long as the player is near. */
const oldMenWake: LevelRule = (level) => {
  const hero = level.first(Player)
  for (const man of level.all(oldMan)) man.animation = hero && Math.abs(hero.x - man.x) < 180 ? 1 : 0
}

export default {
  look: {
    backdrop: 'worlds/5/falls',
    from: -800,
    tint: 0xb4ecea,
    pictures: { TiledGrassPlatform: 'riverGround', blacklevel: 'hollow' },
  },
  instead: [[catchAtRope, catchWalkerAtRope]],
  rules: [oldMenWake],
} satisfies LevelParts
