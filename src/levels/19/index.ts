// The fair after closing time: a giant sleeps under a quilt.
import { Ladder } from '../../kinds/index.ts'
import type { LevelParts } from '../scene.ts'
import { rules } from './rules.ts'

export default {
  look: {
    backdrop: 'worlds/4/sleeper',
    pictures: {
      TiledGrassPlatform: 'quiltGround',
      blacklevel: 'underQuilt',
      MovingPlatform: 'countedSheep',
      levelEnd: 'pillowEnd',
    },
  },
  settings: { HiddenAtStart: [Ladder] },
  rules,
} satisfies LevelParts
