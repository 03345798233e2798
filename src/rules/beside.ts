// Whoever matters and is out of the picture shows in a frame at its side.
import type { Thing } from '../engine/thing.ts'
import { Player } from '../kinds/index.ts'
import type { Level } from './level.ts'

/** How far from the middle of the picture things go out of sight, and where the frame hangs. */
const SIGHT = 690
const EDGE = 545
/** Whoever is so much farther away has no frame yet; there it begins half as large. */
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
