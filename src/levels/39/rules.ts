// The nearer she comes to the gate, the redder it glows. In the first fire something burns, so that nobody has to try.
import { touch } from '../../engine/thing.ts'
import { flame2 } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import { mixLight } from '../../rules/light.ts'
import { BURNT, midge } from './kinds.ts'

const NIGHT = [0xb4, 0xbc, 0xf0] as const
const EMBERS = [0xff, 0xc4, 0x9c] as const

const gateGlows: LevelRule = (level) => {
  const [start, end] = level.ends
  const way = (level.cameraX - start) / (end - start)
  level.look.tint = mixLight(NIGHT, EMBERS, Math.max(0, Math.min(1, way)))
}

/** Pixels a second. */
const HASTE = 230

/** One stays where it was, and sends others, one after the other. */
const midgesBurn: LevelRule = (level) => {
  const [home, ...others] = level.all(midge)
  const [fire] = level.all(flame2)
  if (!home || !fire) return
  if (!others.length) level.create(midge, home.x, home.y).z = home.z
  for (const one of others)
    if (touch(one, fire)) one.animation = 1
    else level.pushToward([one], fire, HASTE)
  level.remove(others.filter(({ animation, frame }) => animation && frame === BURNT))
}

export const rules: readonly LevelRule[] = [gateGlows, midgesBurn]
