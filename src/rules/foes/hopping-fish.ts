// Fish that never stop hopping. Falling onto one removes it; any other touch costs life.
import { Key } from '../../engine/input.ts'
import { boundfish, Player, PlayerHitBox } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'
import { takeLife } from '../player/life-bar-damage.ts'
import { bounce, isFalling } from '../player/player-body.ts'
import { destroys } from '../player/shot-hits.ts'
import { markerPatrol } from './marker-patrol.ts'

export const stompFish: LevelRule = (level) => {
  const hit = level.contact(Player, boundfish)
  const falling = level.which(PlayerHitBox, isFalling)
  if (!hit || !falling.length) return
  level.remove(hit.b)
  bounce(level, falling)
}

export const fishHurts: LevelRule = (level) => {
  if (level.contact(Player, boundfish) && level.once()) takeLife(level)
}

/** In most levels a touch costs life twice. */
export const fishHurtsAgain: LevelRule = (level) => {
  if (level.settings.BoundfishDamageRules === 2) fishHurts(level)
}

const hitFish = destroys(boundfish)
export const shotHitsFish: LevelRule = (level) => {
  if (level.settings.ShotKillsBoundfish) hitFish(level)
}

export const [fishTurnsLeft, fishTurnsRight, fishHops] = markerPatrol(boundfish, (level, way) =>
  level.settings.BoundfishWalks ? way | Key.Jump : Key.Jump,
)
