// Schools of fish turn rosy when the player swims into them, and follow her home.
import { touch } from '../../engine/thing.ts'
import { Player, shoal, water } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'

const ROSY = 0xff9ecb
/** The speed of a school in pixels a second. It is higher than that of a swimming player. */
const SPEED = 150
/** Pixels that the first school keeps from the player. */
const CLOSE = 125
/** Pixels by which each further school stays behind the one before it. */
const FARTHER = 50
/** Pixels a second at which a school sinks back, for each pixel by which it sticks out of the water. */
const SINK = 4

const schoolsJoin: LevelRule = (level) => {
  for (const school of level.contact(Player, shoal)?.b ?? []) {
    if (school.tint === ROSY) continue
    school.tint = ROSY
    level.device.play('health-1.wav', 30)
  }
}

/** Schools follow the player as long as she swims. They wait when she is on land, and stay under water themselves. */
const schoolsFollow: LevelRule = (level) => {
  const [swimmer] = level.contact(Player, water)?.a ?? []
  const hers = level.which(shoal, ({ tint }) => tint === ROSY)
  for (const [i, school] of hers.entries()) {
    if (swimmer && Math.hypot(swimmer.x - school.x, swimmer.y - school.y) > CLOSE + i * FARTHER) {
      level.pushToward([school], swimmer, SPEED)
      school.flip = swimmer.x > school.x
    }
    for (const pool of level.which(water, (one) => touch(one, school)))
      school.pushY = Math.max(school.pushY, SINK * (pool.top - school.top))
  }
}

export const rules: readonly LevelRule[] = [schoolsJoin, schoolsFollow]
