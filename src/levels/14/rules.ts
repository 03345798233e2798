// Somebody is at home: lights go on where the hero passes, also high above.
import { moveBy } from '../../engine/thing.ts'
import { Player } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import { candles, casement, chandelier, swing } from './kinds.ts'

const NEAR = 280

const lightsGoOn: LevelRule = (level) => {
  const { x = 0 } = level.first(Player) ?? {}
  for (const kind of [candles, chandelier, casement])
    for (const light of level.all(kind)) if (Math.abs(light.x - x) < NEAR) light.animation = 1
}

/** As low as a jump from the beach reaches, and from there a jump into the castle. */
const LOWERED = 505
const AHEAD = 700
const SPEED = 6

/** Once both of its windows are lit, the castle expects its guest: who falls on the way home needn't begin again. */
const swingsComeDown: LevelRule = (level) => {
  if (!level.all(casement).every(({ animation }) => animation)) return
  const { x = 0 } = level.first(Player) ?? {}
  for (const one of level.all(swing))
    if (one.y < LOWERED && Math.abs(one.x - x) < AHEAD) moveBy(one, 0, Math.min(SPEED, LOWERED - one.y))
}

export const rules: readonly LevelRule[] = [lightsGoOn, swingsComeDown]
