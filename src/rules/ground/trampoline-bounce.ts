// Springs throw the player up when she touches them, from any side.
import { Player, PlayerHitBox, trampoline } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'
import { bounce } from '../player/player-body.ts'

export const springThrows: LevelRule = (level) => {
  if (level.contact(Player, trampoline)) bounce(level, level.all(PlayerHitBox))
}
