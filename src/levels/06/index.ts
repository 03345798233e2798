// The siege: a king thistle has grown into the gate.
import { bossprotector, minecart, piranha, piranhaboss } from '../../kinds/index.ts'
import { walker } from '../../kinds/shape.ts'
import type { LevelParts } from '../scene.ts'
import './kinds.ts'
import { rules } from './rules.ts'

export default {
  look: { from: 4380 },
  settings: { BossFalls: [piranhaboss, bossprotector, piranha] },
  kinds: [
    // his mouth: what rises above the road can't be hit, and of two balls in a hurry each one counts
    [piranhaboss, { box: [-75, -50, -10, 135] }],
    [minecart, { character: { ...walker(220), acceleration: 600 } }],
  ],
  rules,
} satisfies LevelParts
