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
    // Only his lips can be hit, and nothing of him above the road. Their box is thin: so a ball has left it when the next
    // one comes, and both count.
    [piranhaboss, { box: [-75, -50, -65, 135] }],
    [minecart, { character: { ...walker(220), acceleration: 80 } }],
  ],
  rules,
} satisfies LevelParts
