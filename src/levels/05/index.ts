// The castle: a wall without a way over it, and a switch somewhere above.
import { boundfish, TiledCastlePlatform2 } from '../../kinds/index.ts'
import { frames, walker } from '../../kinds/shape.ts'
import type { LevelParts } from '../scene.ts'
import { rules } from './rules.ts'

export default {
  look: { from: 7900, backdrop: 'worlds/1/castle', pictures: { SlimeWalk2: 'tinSlime', levelEnd: 'castleEnd' } },
  settings: {
    HasJumpPose: true,
    BoundfishWalks: false,
    ShotKillsSlimeWalk2: false,
    SwitchRemoves: [TiledCastlePlatform2],
  },
  // Never a head higher than she: a bump costs half of her life, and who runs on through a fish isn't hit twice.
  kinds: [[boundfish, { character: walker(90, 470), animations: frames(...[6, 4, 8, 14, 7, 5].map((n) => n / 60)) }]],
  rules,
} satisfies LevelParts
