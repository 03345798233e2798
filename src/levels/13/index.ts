// The reef, where slabs throw whoever touches them.
import { whaleTail } from '../../kinds/index.ts'
import type { LevelParts } from '../scene.ts'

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
  kinds: [[whaleTail, { solid: 'top', box: [-160, -228, 160, 0] }]],
  settings: { SlabsThrow: true },
} satisfies LevelParts
