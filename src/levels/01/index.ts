// From the player's home over a meadow of bellflowers to a hill where they are as high as trees.
import { piranha } from '../../kinds/index.ts'
import { frames } from '../../kinds/shape.ts'
import type { LevelParts } from '../scene.ts'
import { rules } from './rules.ts'

export default {
  look: { from: -1400, pictures: { scenery: 'meadow' } },
  settings: { InterstitialOnCompletion: true, PiranhaFiresEach: false },
  // it skips the frame in which plants spit to the right: such a shot would hit the player from behind at the first gap
  kinds: [[piranha, { animations: frames(0.3, 0, 1, 0.3, 0.7, 0.5) }]],
  rules,
} satisfies LevelParts
