// Touching a foe costs life. Falling onto it removes it.
import type { Kind } from '../../engine/kind.ts'
import type { Thing } from '../../engine/thing.ts'
import { Fly, Player, PlayerHitBox, SlimeWalk } from '../../kinds/index.ts'
import { about, type Level } from '../level.ts'
import { takeLife } from '../player/life-bar-damage.ts'
import { bounce, isFalling } from '../player/player-body.ts'

/** A touch costs life, unless the player's body passes `comesRight`: then `answer` runs, and she bounces off. */
export const meetBy = (
  enemy: Kind,
  comesRight: (body: Thing) => boolean,
  answer: (level: Level, met: readonly Thing[]) => void,
) =>
  about(enemy, (level) => {
    const hit = level.contact(Player, enemy)
    if (!hit || !level.once()) return
    const right = level.which(PlayerHitBox, comesRight)
    if (!right.length) return takeLife(level)
    answer(level, hit.b)
    bounce(level, right)
  })

export const meet = (enemy: Kind, points = 50) =>
  meetBy(enemy, isFalling, (level, met) => {
    level.remove(met)
    level.Score += points
  })

/** The player touches the foe, and isn't falling onto it. */
export const bumpsInto = (level: Level, enemy: Kind) =>
  level.contact(Player, enemy) !== undefined && !level.which(PlayerHitBox, isFalling).length

export const meetSlime = meet(SlimeWalk)
export const meetFly = meet(Fly)
