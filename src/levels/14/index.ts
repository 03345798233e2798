// The sandbank: a castle that nobody sees, only what stands in it.
import { TiledCastlePlatform } from '../../kinds/index.ts'
import type { LevelParts } from '../scene.ts'
import { lightsGoOn } from './rules.ts'

export default {
  look: { from: 1400, tint: 0xe0d0ff, pictures: { dieground: 'springChair', MovingPlatform: 'carpet' } },
  settings: { SlabsThrow: true, HiddenAtStart: [TiledCastlePlatform] },
  rules: [lightsGoOn],
} satisfies LevelParts
