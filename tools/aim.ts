import { Player } from '../src/kinds/index.ts'
import type { Level } from '../src/rules/level.ts'

/** Is there something in the line of a throw, and in sight, that a ball may change: a foe, a boss, a crate? */
export function hasTarget(level: Level): boolean {
  const thrower = level.first(Player)
  if (!thrower) return false
  const y = thrower.y + level.settings.ShotOffsetY
  return level.things.some(
    ({ is, solid, x, top, bottom }) =>
      (is.role === 'foe' || is.role === 'boss' || (solid === 'all' && !is.stretched)) &&
      top < y + 10 &&
      bottom > y - 10 &&
      x < thrower.x === thrower.flip &&
      Math.abs(x - thrower.x) < 640,
  )
}
