// The siege: a king thistle has grown into the gate.
import { minecart, piranha, piranha2, piranha3, piranha4, piranhaboss } from '../../kinds/index.ts'
import { walker } from '../../kinds/shape.ts'
import type { LevelParts } from '../scene.ts'
import './kinds.ts'
import { rules } from './rules.ts'

export default {
  look: { from: 4380 },
  settings: { SecondHitRemovesBall: [piranha, piranha2, piranha3, piranha4] },
  kinds: [
    // his lips: what rises above the road can't be hit. They are thin: two balls right after each other both count
    [piranhaboss, { box: [-75, -50, -65, 135] }],
    [minecart, { character: { ...walker(220), acceleration: 80 } }],
  ],
  rules,
} satisfies LevelParts
