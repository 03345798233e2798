// The islands, in the golden afternoon. The last one is a whale, and the first thing that is seen of her carries, too.
import { TiledCastlePlatform } from '../../kinds/index.ts'
import type { LevelParts } from '../scene.ts'

export default {
  look: {
    from: 900,
    backdrop: 'worlds/3/islands',
    pictures: { TiledGrassPlatform: 'islandGround', levelEnd: 'islandEnd' },
  },
  kinds: [[TiledCastlePlatform, { picture: 'whaleHide', z: 0.5 }]],
} satisfies LevelParts
