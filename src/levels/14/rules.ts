// Somebody is at home: lights go on where the hero passes, also high above.
import { Player } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import { candles, casement, chandelier } from './kinds.ts'

const NEAR = 280

export const lightsGoOn: LevelRule = (level) => {
  const { x = 0 } = level.first(Player) ?? {}
  for (const kind of [candles, chandelier, casement])
    for (const light of level.all(kind)) if (Math.abs(light.x - x) < NEAR) light.animation = 1
}
