// The weather works: steps in the clouds.
import type { LevelParts } from '../scene.ts'

export default {
  look: { backdrop: 'worlds/8/storm', pictures: { TiledGrassPlatform2: 'cloudGround' } },
} satisfies LevelParts
