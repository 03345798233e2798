// The power station.
import type { LevelParts } from '../scene.ts'
import './kinds.ts'

export default {
  look: {
    backdrop: 'worlds/7/coil',
    from: 785,
    tint: 0xa4f0e0,
    pictures: { TiledGrassPlatform: 'deckGround', blacklevel: 'turbineHall' },
  },
} satisfies LevelParts
