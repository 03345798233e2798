// The avenue of lamps, where everybody queues.
import { TiledGrassPlatform } from '../../kinds/index.ts'
import type { LevelParts } from '../scene.ts'

export default {
  look: {
    backdrop: 'worlds/4/wheel',
    pictures: { TiledGrassPlatform: 'boardGround', BackgroundObjects: 'queueMarks', arbol: 'queueGiants' },
  },
  // one ball knocks over the whole queue, and she runs after it
  settings: { SkeletonShotScaleDivisor: 10, BallsFlyOn: true },
  // bones that fly on below the floors are not seen
  kinds: [[TiledGrassPlatform, { z: 26 }]],
} satisfies LevelParts
