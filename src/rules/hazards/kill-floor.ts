// The level begins anew when the player falls to the bottom of a pit.
import { killgground, Player } from '../../kinds/index.ts'
import { type LevelRule, restartLevel } from '../level.ts'

export const restartFromPit: LevelRule = (level) => {
  if (level.contact(Player, killgground) && level.once()) restartLevel(level)
}
