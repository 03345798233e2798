// The level begins anew when the player touches a live wire, however much life she has.
import { electricity, Player } from '../../kinds/index.ts'
import { type LevelRule, restartLevel } from '../level.ts'

export const wireKills: LevelRule = (level) => {
  if (!level.contact(Player, electricity) || !level.once()) return
  restartLevel(level)
  level.device.play('electric-zap.wav', 100)
}
