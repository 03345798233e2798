// The bottom of every pit.
import { killgground, Player } from '../../kinds/index.ts'
import { type LevelRule, lose } from '../level.ts'

export const restartFromPit: LevelRule = (level) => {
  if (level.contact(Player, killgground) && level.once()) lose(level)
}
