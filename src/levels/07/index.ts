// Crates: a door, a lid, a stepping stone, the floor of an army and at last the hero's own.
import { SlimeWalk2 } from '../../kinds/index.ts'
import { walker } from '../../kinds/shape.ts'
import type { LevelParts } from '../scene.ts'
import { rules } from './rules.ts'

export default {
  look: { backdrop: 'worlds/2/slag', from: 3700, tint: 0xf2e8bc, pictures: { TiledGrassPlatform: 'ashGround' } },
  kinds: [[SlimeWalk2, { character: walker(110) }]],
  rules,
} satisfies LevelParts
