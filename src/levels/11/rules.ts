// Nobody swims home alone: fish that she swims into turn rosy and come with her, one school after the other.
import { touch } from '../../engine/thing.ts'
import { Player, shoal, water } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'

const ROSY = 0xff9ecb
/** Pixels a second: faster than she swims. */
const SPEED = 150
/** How close the first one comes, and how much farther each of the others stays behind. */
const CLOSE = 125
const FARTHER = 50
/** How fast they sink back, for each pixel by which they stick out of the water. */
const SINK = 4

const schoolsJoin: LevelRule = (level) => {
  for (const school of level.contact(Player, shoal)?.b ?? []) {
    if (school.tint === ROSY) continue
    school.tint = ROSY
    level.device.play('health-1.wav', 30)
  }
}

/** They wait for who is on land, and stay under water themselves. */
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
