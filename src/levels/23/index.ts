// The falls: hot water, and ropes that catch everybody.
import { catchAtRope, catchWalkerAtRope } from '../../rules/player/rope-climb.ts'
import type { LevelParts } from '../scene.ts'

export default {
  look: { from: 4300, tint: 0x98dcd0, pictures: { TiledGrassPlatform: 'riverGround', blacklevel: 'hollow' } },
  instead: [[catchAtRope, catchWalkerAtRope]],
} satisfies LevelParts
