// A sandbank with an invisible castle: only its furniture shows where there is floor.
import { TiledCastlePlatform } from '../../kinds/index.ts'
import type { LevelParts } from '../scene.ts'
import { lightsGoOn } from './rules.ts'

export default {
  look: { backdrop: 'worlds/3/castle', pictures: { dieground: 'springChair', MovingPlatform: 'carpet' } },
  settings: { SlabsThrow: true, HiddenAtStart: [TiledCastlePlatform] },
  rules: [lightsGoOn],
} satisfies LevelParts
