// How whatever shoots lets its shot fly.
import type { Kind } from '../../engine/kind.ts'
import type { Thing } from '../../engine/thing.ts'
import type { Level, LevelRule } from '../level.ts'

/** Foes' shots fly level, in pixels a second. Only cannons are faster. */
export const SHOT_SPEED = 690

/** A shot that is so far beyond the sides of the picture is no longer seen. */
const UNSEEN = 40

/** Nobody is hit by whom she can't see, and nobody falls unseen: shots end just outside the picture. */
export const shotsEnd: LevelRule = (level) => {
  const { aside = 0, zoom = 1 } = level.look
  const sight = (640 + level.input.margin) / zoom + UNSEEN
  const fliesOn = (thing: Thing) => level.settings.BallsFlyOn && thing.is.role === 'ball'
  for (const thing of level.loose)
    if (thing.is.shot && Math.abs(thing.x - level.cameraX - aside) > sight && !fliesOn(thing)) level.remove(thing)
}

/** The shot begins at the shooter's origin, in front of it. */
export function fire(level: Level, from: Thing, shot: Kind, speed: number, offsetY = 0): Thing {
  const fired = level.create(shot, from.x, from.y + offsetY)
  fired.z = from.z + 1
  fired.vx = speed
  return fired
}
