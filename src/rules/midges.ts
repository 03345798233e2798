// Midges fly into the first fire of a level and burn. So players see what fire does before they touch it.
import type { Kind } from '../engine/kind.ts'
import { touch } from '../engine/thing.ts'
import { MIDGE_BURNT, midge } from '../kinds/index.ts'
import type { LevelRule } from './level.ts'

/** Pixels a second. */
const HASTE = 230

/** The midge of the layout stays where it is. From there, new ones fly into the first fire of a kind, one at a time. */
export const midgesBurn =
  (kind: Kind): LevelRule =>
  (level) => {
    const [home, ...others] = level.all(midge)
    const [fire] = level.all(kind)
    if (!home || !fire) return
    if (!others.length) level.create(midge, home.x, home.y).z = home.z
    // before the loop: a midge that it sets on fire keeps a frame of its flight until the step ends
    level.remove(others.filter(({ animation, frame }) => animation && frame === MIDGE_BURNT))
    for (const one of others)
      if (touch(one, fire)) one.animation = 1
      else level.pushToward([one], fire, HASTE)
  }
