// In the first fire of a level something burns, so that nobody has to try.
import type { Kind } from '../engine/kind.ts'
import { touch } from '../engine/thing.ts'
import { MIDGE_BURNT, midge } from '../kinds/index.ts'
import type { LevelRule } from './level.ts'

/** Pixels a second. */
const HASTE = 230

/** One stays where it was, and sends others, one after the other. */
export const midgesBurn =
  (kind: Kind): LevelRule =>
  (level) => {
    const [home, ...others] = level.all(midge)
    const [fire] = level.all(kind)
    if (!home || !fire) return
    if (!others.length) level.create(midge, home.x, home.y).z = home.z
    // first: who catches fire now still has a frame of its flight
    level.remove(others.filter(({ animation, frame }) => animation && frame === MIDGE_BURNT))
    for (const one of others)
      if (touch(one, fire)) one.animation = 1
      else level.pushToward([one], fire, HASTE)
  }
