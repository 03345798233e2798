// Shots of the player and of foes: how they begin, and where they end.
import type { Kind } from '../../engine/kind.ts'
import type { Thing } from '../../engine/thing.ts'
import type { Level, LevelRule } from '../level.ts'

/** The speed of foes' shots in pixels a second. They fly level. Only cannonballs are faster. */
export const SHOT_SPEED = 690

/** Pixels beyond the sides of the picture at which no part of a shot is visible any more. */
const UNSEEN = 40

/** Shots end just outside the picture. So foes out of sight can't hit the player, nor can she hit them. */
export const shotsEnd: LevelRule = (level) => {
  const { aside = 0, zoom = 1 } = level.look
  const sight = (640 + level.input.margin) / zoom + UNSEEN
  const fliesOn = (thing: Thing) => level.settings.BallsFlyOn && thing.is.role === 'ball'
  for (const thing of level.loose)
    if (thing.is.shot && Math.abs(thing.x - level.cameraX - aside) > sight && !fliesOn(thing)) level.remove(thing)
}

/** Creates a shot at the shooter's origin, drawn in front of the shooter. */
export function fire(level: Level, from: Thing, shot: Kind, speed: number, offsetY = 0): Thing {
  const fired = level.create(shot, from.x, from.y + offsetY)
  fired.z = from.z + 1
  fired.vx = speed
  return fired
}
