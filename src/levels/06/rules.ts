// What is left of the king goes down, too.
import { PlayerHitBox, piranha } from '../../kinds/index.ts'
import { isBossBeaten } from '../../rules/foes/boss-fight.ts'
import type { LevelRule } from '../../rules/level.ts'
import { thornGate } from './kinds.ts'

/** So far behind her a gate begins to sink, and so many pixels a second. */
const BEHIND = 90
const SINKING = 260

const gatesSink: LevelRule = (level) => {
  const hero = level.first(PlayerHitBox)
  if (!hero || !isBossBeaten(level)) return
  for (const gate of level.which(thornGate, ({ x, forceY }) => !forceY && x < hero.x - BEHIND)) {
    level.send(gate, 0, SINKING)
    level.device.play('landslide', 70)
  }
}

/** The frame in which a plant rests. */
const RESTING = 4

/** The small one droops with him, and never raises her head again. */
const broodDroops: LevelRule = (level) => {
  if (!isBossBeaten(level)) return
  for (const plant of level.all(piranha)) {
    plant.frame = RESTING
    plant.animationSpeed = 0
    plant.tint = 0x9a8c9c
  }
}

export const rules = [gatesSink, broodDroops]
