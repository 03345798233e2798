// The king's brood guards his hall.
import { gobackground, PlayerHitBox, piranha } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'

/** The hall reaches so far to either side of the place where the door leads, and its roof lies so far above. */
const HALL = 340
const ROOF = 80

/** It spits at nobody who is still outside. */
const broodSleeps: LevelRule = (level) => {
  const { x = 0, bottom = 0 } = level.first(PlayerHitBox) ?? {}
  const { x: middle = 0, y: height = 0 } = level.first(gobackground) ?? {}
  const isInside = Math.abs(x - middle) < HALL && bottom > height - ROOF
  for (const plant of level.all(piranha)) plant.animationSpeed = isInside ? 1 : 0
}

export const rules = [broodSleeps]
