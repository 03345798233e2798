// The reef, where slabs throw the player up when she touches them.
import type { LevelParts } from '../scene.ts'
import { rules } from './rules.ts'

export default {
  look: {
    backdrop: 'worlds/3/reef',
    pictures: {
      TiledGrassPlatform: 'reefGround',
      dieground: 'springSlab',
      BackgroundObjects: 'reefMarks',
      arbol: 'reefGiants',
      shoal: 'whaleSpout',
      levelEnd: 'reefEnd',
    },
  },
  settings: { SlabsThrow: true },
  rules,
} satisfies LevelParts
