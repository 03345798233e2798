// The dive: out over the mud, up the ladders, back above one's own head, and from the board into the king's basin.
import { bossprotector, boundfish, piranhaboss } from '../../kinds/index.ts'
import { frames, walker } from '../../kinds/shape.ts'
import { shotHitsFish } from '../../rules/foes/hopping-fish.ts'
import type { LevelParts } from '../scene.ts'
import { rules, shotHitsKing } from './rules.ts'

export default {
  look: { from: 3000, tint: 0xb4e0e6, pictures: { TiledGrassPlatform: 'sinterGround' } },
  settings: {
    HasLadderButtons: true,
    SkeletonHitRemovesBall: true,
    BoundfishWalks: true,
    BossFalls: [piranhaboss, bossprotector, boundfish],
  },
  kinds: [
    [
      boundfish,
      {
        role: 'boss',
        picture: 'fishBoss',
        box: [-66, -10, 60, 75],
        // 80 px high: lower than the ledges beside him
        character: walker(90, 456),
        animations: frames(0.25, 0.14, 0.2, 0.2, 0.1, 0.2, 0.25, 0.2, 0.1, 0.2, 0.25, 0.2),
      },
    ],
  ],
  rules,
  instead: [[shotHitsFish, shotHitsKing]],
} satisfies LevelParts
