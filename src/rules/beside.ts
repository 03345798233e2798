// Shows a thing that is out of the picture in a frame at the picture's side: a foe that comes, or a friend who waits.
import type { Thing } from '../engine/thing.ts'
import { Player } from '../kinds/index.ts'
import type { Level } from './level.ts'

/** Pixels from the middle of the picture at which a thing is out of sight. */
const SIGHT = 690
/** Pixels from the middle of the picture at which the frame hangs. */
const EDGE = 545
/** Pixels beyond SIGHT from which a thing has a frame: at first of half its size, then larger as the thing comes. */
const FAR = 3600

export function showBeside(level: Level, frame: Thing, { x, y }: Thing) {
  const player = level.first(Player)
  if (!player) return
  const { margin } = level.input
  const away = x - level.cameraX
  const beyond = (Math.abs(away) - SIGHT - margin) / FAR
  frame.visible = beyond > 0 && beyond < 1
  if (!frame.visible) return
  const part = (EDGE + margin) / Math.abs(away)
  level.place(frame, level.cameraX + away * part, player.y + (y - player.y) * part)
  frame.scaleX = frame.scaleY = 1 - beyond / 2
  frame.flip = away > 0
}
