// An avenue of lamps, where foes queue for the goal.
import { TiledGrassPlatform } from '../../kinds/index.ts'
import type { LevelParts } from '../scene.ts'

export default {
  look: {
    backdrop: 'worlds/4/wheel',
    pictures: { TiledGrassPlatform: 'boardGround', BackgroundObjects: 'queueMarks', arbol: 'queueGiants' },
  },
  // one ball removes the whole queue: so it has to fly on when it leaves the picture
  settings: { SkeletonShotScaleDivisor: 10, BallsFlyOn: true },
  // in front of the bones that fly on below the floors
  kinds: [[TiledGrassPlatform, { z: 26 }]],
} satisfies LevelParts
