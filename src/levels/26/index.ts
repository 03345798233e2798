// The lawn: mines, nuts and peas, and thistles that fire in one beat.
import { gardenLantern, OUT, pinwheel, piranha, piranha2 } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import type { LevelParts } from '../scene.ts'

/** How far a thistle is feared, and steps from one lamp to the next. */
const FEAR = 500
const SPARK = 12

/** Pinwheels turn where thistles fire. As soon as the fort has fallen, the lamps come on, from there all the way home. */
const peace: LevelRule = (level) => {
  const thistles = [...level.all(piranha), ...level.all(piranha2)]
  for (const wheel of level.all(pinwheel))
    wheel.animationSpeed = thistles.some(({ x }) => Math.abs(x - wheel.x) < FEAR) ? 1 : 0
  if (level.first(piranha2) || level.time % SPARK) return
  const [next] = level.which(gardenLantern, ({ animation }) => animation === OUT).toSorted((a, b) => b.x - a.x)
  if (next) next.animation = 0
}

export default {
  settings: { StartSound: 'teleport.wav' },
  rules: [peace],
} satisfies LevelParts
