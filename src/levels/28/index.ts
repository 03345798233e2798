// The palm house by moonlight: something hunts you.
import type { LevelParts } from '../scene.ts'

export default {
  look: {
    from: 3200,
    tint: 0x97a8e4,
    pictures: { TiledGrassPlatform: 'tiledGround', blacklevel: 'glassWall', NewObject8: 'sootCloud' },
  },
} satisfies LevelParts
