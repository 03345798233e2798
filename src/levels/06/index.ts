// The siege: a king thistle has grown into the gate.
import { bossprotector, piranha, piranhaboss } from '../../kinds/index.ts'
import type { LevelParts } from '../scene.ts'
import './kinds.ts'
import { rules } from './rules.ts'

export default {
  look: { from: 4380 },
  settings: { BossFalls: [piranhaboss, bossprotector, piranha] },
  // he stands behind the road: what rises above it can't be hit
  kinds: [[piranhaboss, { box: [-75, -50, 75, 135] }]],
  rules,
} satisfies LevelParts
