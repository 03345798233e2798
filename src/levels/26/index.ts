// The lawn: mines, nuts and peas, and one thistle that holds them all under fire.
import { gardenLantern, OUT, PlayerHitBox, pinwheel, piranha, piranha2 } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import type { LevelParts } from '../scene.ts'

/** Steps from one lamp to the next. */
const SPARK = 18

/** The pinwheels turn in its line for as long as it fires. Then the lamps come on, one after the other, all the way home. */
const peace: LevelRule = (level) => {
  if (level.first(piranha2)) return
  for (const wheel of level.all(pinwheel)) wheel.animationSpeed = 0
  if (level.time % SPARK) return
  const [next] = level.which(gardenLantern, ({ animation }) => animation === OUT).toSorted((a, b) => b.x - a.x)
  if (next) next.animation = 0
}

/** Where the gate's guard hears who comes home: on the bamboo, higher than anybody jumps from the lawn. */
const HEARS = { x: 2000, y: 260 }

const guardWakes: LevelRule = (level) => {
  const hero = level.first(PlayerHitBox)
  if (hero && hero.x < HEARS.x && hero.bottom < HEARS.y)
    for (const guard of level.all(piranha)) guard.animationSpeed = 1
}

export default {
  settings: { StartSound: 'teleport.wav' },
  rules: [peace, guardWakes],
} satisfies LevelParts
