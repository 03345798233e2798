// Fire takes life for as long as it is touched.
import { flame, Player } from './kinds.ts'
import type { LevelRule } from './level.ts'
import { takeLife } from './life-bar-damage.ts'

export const flameHurts: LevelRule = (level) => {
  if (level.contact(Player, flame)) takeLife(level)
}
