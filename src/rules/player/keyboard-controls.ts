// What the body doesn't do by itself when a key is pressed: the sound of a jump, and where the player looks.
import { Key } from '../../engine/input.ts'
import { Player } from '../../kinds/index.ts'
import type { Level, LevelRule } from '../level.ts'

export const soundJump: LevelRule = (level) => {
  if (!level.timeScale) return // who holds the key in a pause would hear it all the while
  if (level.key(Key.Jump) && level.which(Player, ({ animation }) => animation === 0 || animation === 2).length)
    level.device.play('jump.wav', 100)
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
