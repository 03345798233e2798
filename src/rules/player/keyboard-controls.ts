// What the body doesn't do by itself when a key is pressed: the sound of a jump, and where the player looks.
import { Key } from '../../engine/input.ts'
import { JumpButton, Player, PlayerHitBox, water } from '../../kinds/index.ts'
import type { Level, LevelRule } from '../level.ts'
import { isJumping } from './player-body.ts'

/** Plays the sound of a jump for which the player has pressed. Springs and foes play their own; swimming has none. */
export const soundJump: LevelRule = (level) => {
  const [rising] = level.which(PlayerHitBox, isJumping)
  if (!rising || !level.once() || level.contact(Player, water)) return
  // `short` also finds jumps whose key was pressed just before the landing, and is no longer down
  const isWish = level.key(Key.Jump) || level.over(JumpButton).length || rising.body?.short
  if (isWish) level.device.play('jump.wav', 100)
}

export function face(level: Level, left: boolean) {
  for (const sprite of level.all(Player)) sprite.flip = left
}

export const lookLeft: LevelRule = (level) => {
  if (level.key(Key.Left)) face(level, true)
}

export const lookRight: LevelRule = (level) => {
  if (level.key(Key.Right)) face(level, false)
}
