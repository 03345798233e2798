// Balls that lie about.
import { BaseballBallCharge, bosslife, Player } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'
import { showAmmo } from '../player/player-shot.ts'

export const takeAmmo: LevelRule = (level) => {
  const hit = level.contact(Player, BaseballBallCharge)
  if (!hit || !level.once()) return
  level.Ammo++
  level.remove(hit.b)
  showAmmo(level)
}

/** In front of a boss nobody runs out of balls: with the last one thrown and none lying about, all return to their places. */
export const ballsComeBack: LevelRule = (level) => {
  if (level.Ammo || level.first(BaseballBallCharge) || !level.which(bosslife, ({ width }) => width > 0).length) return
  for (const { x, y, z } of level.supply) level.create(BaseballBallCharge, x, y).z = z
}
