// The reef: slabs that throw you into the air hang on its cliffs, too.
import { vanishes } from '../../rules/ground/vanishing-floor.ts'
import type { LevelParts } from '../scene.ts'
import { wallSlab } from './kinds.ts'

export default {
  look: {
    backdrop: 'worlds/3/reef',
    pictures: {
      TiledGrassPlatform: 'reefGround',
      dieground: 'springSlab',
      BackgroundObjects: 'reefMarks',
      arbol: 'reefGiants',
      shoal: 'whaleSpout',
    },
  },
  settings: { SlabsThrow: true },
  rules: [vanishes(wallSlab)],
} satisfies LevelParts
