// The sandbank: a castle that nobody sees, only what stands in it.
import { TiledCastlePlatform } from '../../kinds/index.ts'
import type { LevelParts } from '../scene.ts'
import { rules } from './rules.ts'

export default {
  look: { from: 1400, tint: 0xe0d0ff, pictures: { dieground: 'springChair' } },
  settings: { SlabsThrow: true, HiddenAtStart: [TiledCastlePlatform] },
  rules,
} satisfies LevelParts
