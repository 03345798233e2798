// The weather works: floors in the clouds.
import { skeleton } from '../../kinds/index.ts'
import { walker } from '../../kinds/shape.ts'
import type { LevelParts } from '../scene.ts'

export default {
  look: { backdrop: 'worlds/8/storm', pictures: { TiledGrassPlatform2: 'cloudGround' } },
  kinds: [[skeleton, { character: walker(90) }]],
} satisfies LevelParts
