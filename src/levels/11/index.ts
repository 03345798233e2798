// The bay: the first dive.
import { shoal } from '../../kinds/index.ts'
import type { LevelParts } from '../scene.ts'
import './kinds.ts'
import { rules } from './rules.ts'

export default {
  look: { from: 560 },
  kinds: [[shoal, { box: [-50, -30, 50, 26] }]],
  rules,
} satisfies LevelParts
