// The kite meadow: cannons that hop.
import { breakblock, Ladder } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import type { LevelParts } from '../scene.ts'
import { weight } from './kinds.ts'

const weightLands: LevelRule = (level) => {
  const landed = level.which(weight, ({ body }) => body?.state === 'floor' && body.ground?.kind !== breakblock)
  if (landed.length && level.once()) level.device.play('rubble', 100)
}

export default {
  settings: { HiddenAtStart: [Ladder], BonesStopShots: false },
  rules: [weightLands],
} satisfies LevelParts
