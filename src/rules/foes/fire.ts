// How whatever shoots lets its shot fly.
import type { Kind } from '../../engine/kind.ts'
import type { Thing } from '../../engine/thing.ts'
import type { Level, LevelRule } from '../level.ts'

/** Foes' shots fly level, in pixels a second. Only cannons are faster. */
export const SHOT_SPEED = 690

/** The widest screen shows 800 pixels to either side of its middle. */
const SIGHT = 900

/** Nobody is hit by what comes from far outside the picture: foes' shots end a little beyond its sides. */
export const shotsEnd: LevelRule = (level) => {
  const middle = level.cameraX + (level.look.aside ?? 0)
  for (const thing of level.loose)
    if (thing.is.shot && thing.is.role !== 'ball' && Math.abs(thing.x - middle) > SIGHT) level.remove(thing)
}

/** The shot begins at the shooter's origin, in front of it. */
export function fire(level: Level, from: Thing, shot: Kind, speed: number, offsetY = 0): Thing {
  const fired = level.create(shot, from.x, from.y + offsetY)
  fired.z = from.z + 1
  fired.vx = speed
  return fired
}
