// The first steps: running, jumping, coins, stomping, throwing, in that order.
import type { LevelParts } from '../scene.ts'

export default {
  look: { from: -1400 },
  settings: { InterstitialOnCompletion: true, PiranhaFiresEach: false },
} satisfies LevelParts
