// The sandbank: steps that nobody sees.
import { TiledCastlePlatform } from '../../kinds/index.ts'
import type { LevelParts } from '../scene.ts'

export default {
  look: { from: 1400, tint: 0xe0d0ff, pictures: { dieground: 'springSlab' } },
  settings: { SlabsThrow: true, HiddenAtStart: [TiledCastlePlatform] },
} satisfies LevelParts
