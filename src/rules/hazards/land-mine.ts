// Mines take three times as much life as most foes. A ball sets them off, too.
import { BaseballBall, bum, Player } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'
import { HIT, takeLife } from '../player/life-bar-damage.ts'

export const mineGoesOff: LevelRule = (level) => {
  const hit = level.contact(Player, bum)
  if (!hit || !level.once()) return
  level.device.play('8-bit-explosion.wav', 50)
  takeLife(level, 3 * HIT)
  level.remove(hit.b)
}

export const shotSetsOffMine: LevelRule = (level) => {
  const hit = level.contact(BaseballBall, bum)
  if (!hit || !level.once()) return
  level.device.play('8-bit-explosion.wav', 50)
  level.remove(hit.a, hit.b)
}
