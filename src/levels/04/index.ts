// The mine: stop, see the beat, go.
import type { LevelParts } from '../scene.ts'

export default {
  look: {
    from: 900,
    backdrop: 'worlds/1/mine',
    pictures: { TiledGrassPlatform: 'mineGround', blacklevel: 'mineWall', boundfish: 'tinFish', levelEnd: 'mineEnd' },
  },
  settings: { BoundfishDamageRules: 1, ShotKillsBoundfish: false },
} satisfies LevelParts
