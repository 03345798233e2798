// The paper theatre: ladders that nobody sees.
import { Ladder } from '../../kinds/index.ts'
import type { LevelParts } from '../scene.ts'

export default {
  look: { from: 2200, tint: 0xd0f0ff, pictures: { TiledGrassPlatform: 'paperGround' } },
  settings: { HiddenAtStart: [Ladder] },
} satisfies LevelParts
