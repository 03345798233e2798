// The slime's den by moonlight.
import { blacklevel, cannon, SlimeWalk2 } from '../../kinds/index.ts'
import { frames, loop } from '../../kinds/shape.ts'
import { cannonFires } from '../../rules/foes/cannon-fire.ts'
import { shotHitsSlime2 } from '../../rules/foes/second-slime.ts'
import { shotHitsSlimeBoss } from '../../rules/foes/slime-boss.ts'
import type { LevelParts } from '../scene.ts'
import { cannonFiresPoison, rules, STEPS } from './rules.ts'

export default {
  look: {
    backdrop: 'worlds/5/den',
    tint: 0x6c94ea,
    pictures: { TiledGrassPlatform: 'mireGround', blacklevel: 'burrow', levelEnd: 'mireEnd' },
  },
  settings: { BoundfishDamageRules: 1, BossFalls: [SlimeWalk2] },
  kinds: [
    [
      SlimeWalk2,
      {
        role: 'boss',
        picture: 'poisonBoss',
        box: [-70, -100, 70, 55],
        animations: loop(2 * STEPS, 0.14),
      },
    ],
    // the cannon glows for more than a second before it fires
    [cannon, { solid: undefined, animations: frames(0.12, 0.12, 0.3, 0.5, 0.5, 0.4, 0.4, 0.4) }],
    // the vein's burrow is drawn in front of the ground, which is solid there: balls don't fly into it
    [blacklevel, { z: 11 }],
  ],
  rules,
  instead: [
    [cannonFires, cannonFiresPoison],
    [shotHitsSlime2, shotHitsSlimeBoss],
  ],
} satisfies LevelParts
