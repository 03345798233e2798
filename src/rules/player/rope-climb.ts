// Ropes catch who flies at them.
import { Key } from '../../engine/input.ts'
import { Player, PlayerHitBox, ROPE } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'

export const catchAtRope: LevelRule = (level) => {
  if (level.contact(Player, ROPE) && level.once()) level.press(level.all(PlayerHitBox), Key.Up)
}

/** Ropes that also catch who walks past. */
export const catchWalkerAtRope: LevelRule = (level) => {
  if (level.contact(Player, ROPE) && level.once()) level.press(level.all(PlayerHitBox), Key.Up | Key.Ladder)
}
