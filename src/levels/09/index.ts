// A hall that burns every six seconds: run from glass to glass, then let the rafts carry you.
import type { LevelParts } from '../scene.ts'
import { flamescreen } from './kinds.ts'
import { rules } from './rules.ts'

export default {
  look: { backdrop: 'worlds/2/boilers', from: 2700, tint: 0xc98c9a, pictures: { TiledGrassPlatform: 'ironGround' } },
  settings: { HiddenAtStart: [flamescreen] },
  rules,
} satisfies LevelParts
