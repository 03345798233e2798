// Islands in the golden afternoon. The last one is a whale. The player can also stand on a whale's tail near the start.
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
    // in front of the spring through which the bone flies
    [enemyshoot2, { z: 42 }],
  ],
} satisfies LevelParts
