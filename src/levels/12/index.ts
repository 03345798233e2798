// The islands, in the golden afternoon. The last one is a whale, and the first thing that is seen of her carries, too.
import { enemyshoot2, TiledCastlePlatform } from '../../kinds/index.ts'
import type { LevelParts } from '../scene.ts'

export default {
  look: {
    from: 900,
    backdrop: 'worlds/3/islands',
    pictures: { TiledGrassPlatform: 'islandGround', levelEnd: 'islandEnd', enemyshoot2: 'largeBone' },
  },
  kinds: [
    [TiledCastlePlatform, { picture: 'whaleHide', z: 0.5 }],
    // in front of the spring through which it comes
    [enemyshoot2, { z: 42 }],
  ],
} satisfies LevelParts
