// The palm house by moonlight. A chaser hunts the player: a cloud of soot with a jaw.
import type { LevelParts } from '../scene.ts'
import { huntRules } from './rules.ts'

export default {
  look: {
    backdrop: 'worlds/6/boiler',
    from: 640,
    tint: 0x97a8e4,
    encore: 50,
    pictures: {
      TiledGrassPlatform: 'tiledGround',
      blacklevel: 'glassWall',
      NewObject8: 'sootCloud',
      godoor: 'huntSign',
    },
  },
  rules: huntRules,
} satisfies LevelParts
