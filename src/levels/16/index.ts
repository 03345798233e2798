// The gate of the fair: a carousel, and the horses that have run off it.
import { MovingPlatform, MovingPlatform2, TiledGrassPlatform } from '../../kinds/index.ts'
import { loop } from '../../kinds/shape.ts'
import type { LevelRule } from '../../rules/level.ts'
import type { LevelParts } from '../scene.ts'

/** A horse looks where it gallops. */
const lookAhead: LevelRule = (level) => {
  for (const horse of level.all(MovingPlatform)) if (horse.forceX) horse.animation = horse.forceX < 0 ? 1 : 0
}

const gallop = [...loop(4, 0.12), ...loop(4, 0.12)]

export default {
  look: {
    from: -250,
    pictures: {
      MovingPlatform: 'saddle',
      MovingPlatform2: 'saddle',
      Jumpthru: 'canopy',
      line: 'horsePole',
      sleeper: 'carousel',
    },
  },
  settings: { SkeletonShotScaleDivisor: 10 },
  kinds: [
    [MovingPlatform, { animations: gallop }],
    // on the spot
    [MovingPlatform2, { animations: gallop, needs: undefined }],
    // in front of the water, whose surface ends behind it
    [TiledGrassPlatform, { z: 37 }],
  ],
  rules: [lookAhead],
} satisfies LevelParts
