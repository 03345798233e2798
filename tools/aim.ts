import type { Thing } from '../src/engine/thing.ts'
import { Player } from '../src/kinds/index.ts'
import type { Level } from '../src/rules/level.ts'

/** May a ball change it: is it a foe, a boss, a crate? */
export const isTarget = ({ is, solid }: Thing) =>
  !is.shot && (is.role === 'foe' || is.role === 'boss' || (solid === 'all' && !is.stretched))

/** Is there something in the line of a throw, and in sight, that a ball may change? */
export function hasTarget(level: Level): boolean {
  const thrower = level.first(Player)
  if (!thrower) return false
  const y = thrower.y + level.settings.ShotOffsetY
  return level.things.some(
    (thing) =>
      isTarget(thing) &&
      thing.top < y + 10 &&
      thing.bottom > y - 10 &&
      thing.x < thrower.x === thrower.flip &&
      Math.abs(thing.x - thrower.x) < 640,
  )
}
