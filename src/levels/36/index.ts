// The kite meadow: cannons that hop.
import { Ladder } from '../../kinds/index.ts'
import type { LevelParts } from '../scene.ts'

export default {
  settings: { HiddenAtStart: [Ladder], BonesStopShots: false },
} satisfies LevelParts
