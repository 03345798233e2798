// The castle: a wall without a way over it, and a switch somewhere above.
import { TiledCastlePlatform2 } from '../../kinds/index.ts'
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
  rules,
} satisfies LevelParts
