// Bellflowers ring and sheep wake when something comes past.
import { type Thing, touch } from '../../engine/thing.ts'
import { BaseballBall, enemyshoot, Player, SlimeWalk } from '../../kinds/index.ts'
import { TITLE_TUNE } from '../../resources.ts'
import type { Level, LevelRule } from '../../rules/level.ts'
import { bellflower, bellTree, dozer } from './kinds.ts'

const PASSING = [Player, BaseballBall, enemyshoot, SlimeWalk]

/** Moves the things that a player, ball, shot or slime has just reached, and returns them. */
function stir(level: Level, things: readonly Thing[]) {
  const passing = PASSING.flatMap((kind) => level.all(kind))
  return things.filter((thing) => {
    const isStirred = passing.some((one) => touch(one, thing))
    if (!isStirred && thing.clock === Number.POSITIVE_INFINITY) thing.animation = 0 // it is still again
    if (!isStirred || thing.animation) return false
    thing.animation = 1
    return true
  })
}

/** Each flower has its own note of the tune. */
const flowersRing: LevelRule = (level) => {
  const flowers = [...level.all(bellflower), ...level.all(bellTree)]
  for (const flower of stir(level, flowers)) {
    const note = TITLE_TUNE[flowers.indexOf(flower) % TITLE_TUNE.length] ?? 'bell-a'
    level.device.play(note, 100 / (1 + level.away(flower) ** 2))
  }
}

const sheepWake: LevelRule = (level) => {
  stir(level, level.all(dozer))
}

export const rules = [flowersRing, sheepWake]
