// The paper theatre, with invisible ladders, and trapdoors that lead back to the first scene.
import { enterbackground, Ladder } from '../../kinds/index.ts'
import type { LevelParts } from '../scene.ts'
import { rules } from './rules.ts'

export default {
  look: {
    backdrop: 'worlds/4/theatre',
    pictures: {
      TiledGrassPlatform: 'paperGround',
      MovingPlatform: 'paperMoon',
      cannon2: 'dragonBreath',
      cannonball: 'paperFlame',
      levelEnd: 'paperEnd',
    },
  },
  settings: { HiddenAtStart: [Ladder] },
  kinds: [[enterbackground, { picture: '' }]],
  rules,
} satisfies LevelParts
