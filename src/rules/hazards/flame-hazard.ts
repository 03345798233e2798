// Fire takes life for as long as it is touched.
import { flame, Player } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'
import { takeLife } from '../player/life-bar-damage.ts'

export const flameHurts: LevelRule = (level) => {
  if (level.contact(Player, flame)) takeLife(level)
}
