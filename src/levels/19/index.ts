// After closing time.
import { Fly, Ladder } from '../../kinds/index.ts'
import { loop } from '../../kinds/shape.ts'
import type { LevelParts } from '../scene.ts'
import { rules } from './rules.ts'

export default {
  look: {
    backdrop: 'worlds/4/sleeper',
    pictures: {
      TiledGrassPlatform: 'quiltGround',
      blacklevel: 'underQuilt',
      MovingPlatform: 'countedSheep',
      Fly: 'bedMoth',
      levelEnd: 'pillowEnd',
    },
  },
  settings: { HiddenAtStart: [Ladder] },
  // the third animation of a moth sleeps
  kinds: [[Fly, { animations: [...loop(4, 0.06), ...loop(1, 1), ...loop(2, 1)] }]],
  rules,
} satisfies LevelParts
