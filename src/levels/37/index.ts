// It snows, and the snow shows where there is invisible ground.
import { skeleton } from '../../kinds/index.ts'
import { walker } from '../../kinds/shape.ts'
import type { LevelParts } from '../scene.ts'
import './kinds.ts'
import { rules } from './rules.ts'

export default {
  look: {
    backdrop: 'worlds/8/storm',
    pictures: {
      TiledGrassPlatform2: 'cloudGround',
      arbol: 'snowTree',
      levelEnd: 'stormEnd',
    },
  },
  kinds: [[skeleton, { character: walker(90) }]],
  rules,
} satisfies LevelParts
