// The rafts know the time: run from glass to glass, then let yourself be carried.
import type { LevelParts } from '../scene.ts'
import { flamescreen } from './kinds.ts'
import { rules } from './rules.ts'

export default {
  look: { from: 2700, tint: 0xd68f88, pictures: { TiledGrassPlatform: 'ironGround' } },
  settings: { HiddenAtStart: [flamescreen] },
  rules,
} satisfies LevelParts
