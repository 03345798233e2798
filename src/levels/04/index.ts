// The mine: stop, learn the rhythm of the cannons, go.
import { flame } from '../../kinds/index.ts'
import { midgesBurn } from '../../rules/midges.ts'
import type { LevelParts } from '../scene.ts'

export default {
  look: {
    from: 900,
    backdrop: 'worlds/1/mine',
    pictures: { TiledGrassPlatform: 'mineGround', blacklevel: 'mineWall', boundfish: 'tinFish', levelEnd: 'mineEnd' },
  },
  settings: { BoundfishDamageRules: 1, ShotKillsBoundfish: false },
  rules: [midgesBurn(flame)],
} satisfies LevelParts
