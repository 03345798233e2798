// The palm house by moonlight: something hunts you.
import { gardenLantern } from '../../kinds/index.ts'
import { loop } from '../../kinds/shape.ts'
import type { LevelParts } from '../scene.ts'
import { huntRules } from './rules.ts'

export default {
  look: {
    from: 3200,
    tint: 0x97a8e4,
    pictures: {
      TiledGrassPlatform: 'tiledGround',
      blacklevel: 'glassWall',
      NewObject8: 'sootCloud',
      godoor: 'huntSign',
    },
  },
  // the second animation is a lamp that has gone out
  kinds: [[gardenLantern, { animations: [...loop(6, 0.12), ...loop(1, 1)] }]],
  rules: huntRules,
} satisfies LevelParts
