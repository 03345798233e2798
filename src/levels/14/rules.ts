// Lights in the castle go on where the player passes, also when she is far below them.
import { Player } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import { candles, casement, chandelier } from './kinds.ts'

const NEAR = 280

export const lightsGoOn: LevelRule = (level) => {
  const { x = 0 } = level.first(Player) ?? {}
  for (const kind of [candles, chandelier, casement])
    for (const light of level.all(kind)) if (Math.abs(light.x - x) < NEAR) light.animation = 1
}
