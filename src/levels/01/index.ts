// From home over the singing meadow to the hill where the bells are as high as trees.
import type { LevelParts } from '../scene.ts'
import { rules } from './rules.ts'

export default {
  look: { from: -1400, pictures: { scenery: 'meadow' } },
  settings: { InterstitialOnCompletion: true, PiranhaFiresEach: false },
  rules,
} satisfies LevelParts
