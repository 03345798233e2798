// After closing time.
import { Ladder } from '../../kinds/index.ts'
import type { LevelParts } from '../scene.ts'
import { rules } from './rules.ts'

export default {
  look: { from: 3350, tint: 0x9fa6ea, pictures: { TiledGrassPlatform: 'quiltGround' } },
  settings: { HiddenAtStart: [Ladder] },
  rules,
} satisfies LevelParts
