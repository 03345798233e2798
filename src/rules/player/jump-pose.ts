// In some levels the player keeps one pose for as long as a jump rises.
import { Player, PlayerHitBox } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'
import { isJumping } from './player-body.ts'

export const holdJumpPose: LevelRule = (level) => {
  if (!level.settings.HasJumpPose || !level.which(PlayerHitBox, isJumping).length) return
  for (const sprite of level.all(Player)) level.setFrame(sprite, 1)
}
