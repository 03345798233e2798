// The meadow sings.
import { touch } from '../../engine/thing.ts'
import { BaseballBall, enemyshoot, Player, SlimeWalk } from '../../kinds/index.ts'
import { TITLE_TUNE } from '../../resources.ts'
import type { LevelRule } from '../../rules/level.ts'
import { bellflower, bellTree } from './kinds.ts'

const PASSING = [Player, BaseballBall, enemyshoot, SlimeWalk]

/** Each has its note of the tune, and rings for whoever comes past. */
const flowersRing: LevelRule = (level) => {
  const passing = PASSING.flatMap((kind) => level.all(kind))
  const flowers = [...level.all(bellflower), ...level.all(bellTree)]
  for (const [i, flower] of flowers.entries()) {
    if (!passing.some((one) => touch(one, flower))) {
      if (flower.clock === Number.POSITIVE_INFINITY) flower.animation = 0 // it hangs still again
    } else if (!flower.animation) {
      flower.animation = 1
      level.device.play(TITLE_TUNE[i % TITLE_TUNE.length] ?? 'bell-a', 100 / (1 + level.away(flower) ** 2))
    }
  }
}

export const rules = [flowersRing]
