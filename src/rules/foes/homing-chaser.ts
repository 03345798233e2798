// A cloud of soot that flies at the player, as fast as she runs and through everything. Balls only make it paler.
import { BaseballBall, chaser, HERO, Player } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'
import { takeLife } from '../player/life-bar-damage.ts'

/** Pixels from the player beyond which the cloud rests. */
const SCENT = 10_000
const BITE = 500
const PALER = 50

export const chaserFlies: LevelRule = (level) => {
  const player = level.first(Player)
  const awake = level.near(chaser, Player, SCENT)
  if (player && awake) level.pushToward(awake.a, player, HERO.maxSpeed)
}

export const chaserBites: LevelRule = (level) => {
  if (level.contact(chaser, Player) && level.once()) takeLife(level, BITE)
}

export const chaserRecovers: LevelRule = (level) => {
  for (const one of level.apart(chaser, BaseballBall)) level.fade(one, PALER)
}

export const shotBlindsChaser: LevelRule = (level) => {
  const hit = level.contact(BaseballBall, chaser)
  if (hit && level.once()) for (const one of hit.b) level.fade(one, -PALER)
}
