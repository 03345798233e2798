// Over the king's cage with an empty glove, home through the cellar, and at him from behind.
import { boundfish, Jumpthru, TiledGrassPlatform2 } from '../../kinds/index.ts'
import { frames, walker } from '../../kinds/shape.ts'
import { shotHitsFish } from '../../rules/foes/hopping-fish.ts'
import { shotHitsSolid } from '../../rules/player/shot-hits.ts'
import type { LevelParts } from '../scene.ts'
import { rules, shotHitsKing } from './rules.ts'

export default {
  look: {
    backdrop: 'worlds/2/pools',
    from: 3000,
    tint: 0xb4e0e6,
    pictures: { TiledGrassPlatform: 'sinterGround' },
  },
  settings: {
    HasLadderButtons: true,
    SkeletonHitRemovesBall: true,
    BoundfishWalks: true,
    BossFalls: [boundfish, TiledGrassPlatform2, Jumpthru],
  },
  kinds: [
    [
      boundfish,
      {
        role: 'boss',
        picture: 'fishBoss',
        box: [-66, -10, 60, 75],
        // a hop is 60 px high and takes 43 steps: thrown from a high jump, a ball always meets him
        character: { ...walker(90, 342), gravity: 975 },
        // in every hop his cheeks fill, and he spits as he lands
        animations: frames(...[12, 10, 12, 9].map((steps) => steps / 60)),
      },
    ],
  ],
  rules,
  instead: [
    [shotHitsFish, shotHitsKing],
    // balls fly through the lattice of his cage
    [shotHitsSolid, () => {}],
  ],
} satisfies LevelParts
