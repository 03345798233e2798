import type { Thing } from '../src/engine/thing.ts'
import { Player } from '../src/kinds/index.ts'
import type { Level } from '../src/rules/level.ts'

/** Whether a ball may change the thing: foes, bosses and crates. */
export const isTarget = ({ is, solid }: Thing) =>
  !is.shot && (is.role === 'foe' || is.role === 'boss' || (solid === 'all' && !is.stretched))

/** Whether a ball thrown now would fly towards a target in sight. */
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
