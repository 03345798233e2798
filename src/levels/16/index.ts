// The carousel's horses gallop through the fair, two by two, and the player changes from one to the other.
import './kinds.ts'
import { MovingPlatform, MovingPlatform2, TiledGrassPlatform } from '../../kinds/index.ts'
import { loop } from '../../kinds/shape.ts'
import type { LevelRule } from '../../rules/level.ts'
import type { LevelParts } from '../scene.ts'

/** The animation of a platform that is no horse, but a flying carpet. */
const CARPET = 2

/** A horse looks where it gallops. */
const lookAhead: LevelRule = (level) => {
  for (const horse of level.all(MovingPlatform))
    if (horse.forceX && horse.animation !== CARPET) horse.animation = horse.forceX < 0 ? 1 : 0
}

export default {
  look: {
    from: -250,
    pictures: { MovingPlatform: 'saddle', MovingPlatform2: 'moonseat', Jumpthru: 'canopy', Platform: 'archway' },
  },
  settings: { SkeletonShotScaleDivisor: 10 },
  kinds: [
    [MovingPlatform, { animations: [...loop(4, 0.12), ...loop(4, 0.12), ...loop(4, 0.16)] }],
    [MovingPlatform2, { animations: loop(1, 1) }],
    // in front of scenery that stands in a pit
    [TiledGrassPlatform, { z: 37 }],
  ],
  rules: [lookAhead],
} satisfies LevelParts
