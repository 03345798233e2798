// How whatever shoots lets its shot fly.
import type { Kind } from '../../engine/kind.ts'
import type { Thing } from '../../engine/thing.ts'
import type { Level } from '../level.ts'

/** Foes' shots fly level, in pixels a second. Only cannons are faster. */
export const SHOT_SPEED = 690

/** The shot begins at the shooter's origin, in front of it. */
export function fire(level: Level, from: Thing, shot: Kind, speed: number, offsetY = 0): Thing {
  const fired = level.create(shot, from.x, from.y + offsetY)
  fired.z = from.z + 1
  fired.vx = speed
  return fired
}
