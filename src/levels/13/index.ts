// The reef: slabs that throw you into the air.
import type { LevelParts } from '../scene.ts'

export default {
  look: {
    from: 2100,
    tint: 0xffd6c8,
    pictures: {
      TiledGrassPlatform: 'reefGround',
      dieground: 'springSlab',
      BackgroundObjects: 'reefMarks',
      arbol: 'reefGiants',
      shoal: 'whaleSpout',
    },
  },
  settings: { SlabsThrow: true },
} satisfies LevelParts
