// A boss's bar on the screen is its life. With the last hit the boss is gone, and the portal opens.
import type { Kind } from '../../engine/kind.ts'
import { BaseballBall, bosslife, bossprotector, piranhaboss, portal, portaltext } from '../../kinds/index.ts'
import { about, type Level, type LevelRule } from '../level.ts'
import { stops } from '../player/shot-hits.ts'

/** The life that a ball takes from a boss, in pixels of his bar. */
export const BOSS_HIT = 100

export function hurtBoss(level: Level) {
  for (const bar of level.all(bosslife)) bar.width -= BOSS_HIT
  level.bossHits++
}

export const isBossBeaten = (level: Level) => level.all(bosslife).some(({ width }) => width <= 0)

/** A ball that hits the boss is removed, and takes life from him. */
export const shotHurtsBoss = (boss: Kind, points = 0) =>
  about(BaseballBall, (level) => {
    const hit = level.contact(BaseballBall, boss)
    if (!hit) return
    level.remove(hit.a)
    level.Score += points
    hurtBoss(level)
  })

/** For the boss that is a plant: balls take life from him and fly on. */
export const shotHitsBoss: LevelRule = (level) => {
  if (level.contact(BaseballBall, piranhaboss) && level.once()) hurtBoss(level)
}

export const shotHitsProtector = stops(bossprotector)

export const bossFalls: LevelRule = (level) => {
  if (!isBossBeaten(level) || !level.once()) return
  for (const thing of [...level.all(portal), ...level.all(portaltext)]) thing.visible = true
  for (const kind of level.settings.BossFalls) level.remove(level.all(kind))
  // shots that are still in the air shouldn't hurt the winner
  level.remove(level.loose.filter(({ is }) => is.shot && is.role !== 'ball'))
}
