// Touching an enemy costs life; falling onto it costs the enemy's.
import type { Kind } from '../../engine/kind.ts'
import { Fly, Player, PlayerHitBox, SlimeWalk } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'
import { giveLife, takeLife } from '../player/life-bar-damage.ts'
import { bounce, isFalling } from '../player/player-body.ts'

export const meet =
  (enemy: Kind, points = 50): LevelRule =>
  (level) => {
    const hit = level.contact(Player, enemy)
    if (!hit || !level.once()) return
    const taken = takeLife(level)
    const falling = level.which(PlayerHitBox, isFalling)
    if (!falling.length) return
    level.remove(hit.b)
    giveLife(level, taken)
    bounce(level, falling)
    level.Score += points
  }

export const meetSlime = meet(SlimeWalk)
export const meetFly = meet(Fly)
