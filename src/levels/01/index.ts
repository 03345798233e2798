// From home over the singing meadow to the hill where the bells are as high as trees.
import { piranha } from '../../kinds/index.ts'
import { frames } from '../../kinds/shape.ts'
import type { LevelParts } from '../scene.ts'
import { rules } from './rules.ts'

export default {
  look: { from: -1400, pictures: { scenery: 'meadow' } },
  settings: { InterstitialOnCompletion: true, PiranhaFiresEach: false },
  // it has no time to spit to the right: that would hit who leaps over the first gap in the back
  kinds: [[piranha, { animations: frames(0.3, 0, 1, 0.3, 0.7, 0.5) }]],
  rules,
} satisfies LevelParts
