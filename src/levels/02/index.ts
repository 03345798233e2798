// The way out leads over pits, and the way home high above them, from the back of one moth to the next.
import { piranha } from '../../kinds/index.ts'
import { frames } from '../../kinds/shape.ts'
import type { LevelParts } from '../scene.ts'
import './kinds.ts'

export default {
  look: { from: 100, backdrop: 'worlds/1/gorge', pictures: { Jumpthru: 'bridge' } },
  settings: { PiranhaFiresEach: false },
  // it skips the frame in which plants spit to the right: such a shot would fly through the moths over the gorge
  kinds: [[piranha, { animations: frames(0.3, 0, 1, 0.3, 0.7, 0.5) }]],
} satisfies LevelParts
