// The king of the fish hops in his cage. The player passes over it without a ball, and finds balls in the cellar below.
import { boundfish, Jumpthru, shoothere, TiledGrassPlatform2 } from '../../kinds/index.ts'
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
    pictures: { TiledGrassPlatform: 'sinterGround', shoothere: 'kingSign' },
  },
  settings: {
    HasLadderButtons: true,
    SkeletonHitRemovesBall: true,
    BoundfishWalks: true,
    BossFalls: [boundfish, TiledGrassPlatform2, Jumpthru, shoothere],
  },
  kinds: [
    [
      boundfish,
      {
        role: 'boss',
        picture: 'fishBoss',
        box: [-66, -10, 60, 75],
        // a hop takes 43 steps. The first ones are so low that every ball thrown from beside him hits
        character: { ...walker(90, 160), gravity: 456 },
        // he spits in every third hop; in the one before it his cheeks fill
        animations: frames(...[12, 22, 9, 12, 22, 9, 12, 22, 9].map((steps) => steps / 60)),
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
