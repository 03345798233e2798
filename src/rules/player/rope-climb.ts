// Ropes catch a player who jumps or falls against them.
import { Key } from '../../engine/input.ts'
import { Player, PlayerHitBox, ROPE } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'

export const catchAtRope: LevelRule = (level) => {
  if (level.contact(Player, ROPE) && level.once()) level.press(level.all(PlayerHitBox), Key.Up)
}

/** For levels whose ropes also catch a player who walks past. */
export const catchWalkerAtRope: LevelRule = (level) => {
  if (level.contact(Player, ROPE) && level.once()) level.press(level.all(PlayerHitBox), Key.Up | Key.Ladder)
}
