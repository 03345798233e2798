// Balls that lie about.
import { BaseballBallCharge, Player } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'
import { showAmmo } from '../player/player-shot.ts'

export const takeAmmo: LevelRule = (level) => {
  const hit = level.contact(Player, BaseballBallCharge)
  if (!hit || !level.once()) return
  level.Ammo++
  level.remove(hit.b)
  showAmmo(level)
}
