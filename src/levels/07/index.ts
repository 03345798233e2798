// Crates: a door, a lid, a stepping stone, their floor and your floor.
import type { LevelParts } from '../scene.ts'

export default {
  look: { from: 3700, tint: 0xf2e8bc, pictures: { TiledGrassPlatform: 'ashGround' } },
} satisfies LevelParts
