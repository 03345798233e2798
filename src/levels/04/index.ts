// The mine: stop, see the beat, go.
import type { LevelParts } from '../scene.ts'

export default {
  look: { from: 2300, tint: 0xffdcb8, pictures: { TiledGrassPlatform: 'mineGround' } },
  settings: { BoundfishDamageRules: 1, ShotKillsBoundfish: false },
} satisfies LevelParts
