// The bottom of every pit.
import { killgground, Player } from '../../kinds/index.ts'
import { type LevelRule, restartLevel } from '../level.ts'

export const restartFromPit: LevelRule = (level) => {
  if (level.contact(Player, killgground) && level.once()) restartLevel(level)
}
