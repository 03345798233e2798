// The power station.
import { blacklight } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import type { LevelParts } from '../scene.ts'
import { generator } from './kinds.ts'

/** The generators turn as soon as there is light. */
const startGenerators: LevelRule = (level) => {
  const isDark = level.all(blacklight).length > 0
  for (const machine of level.all(generator)) machine.animationSpeed = isDark ? 0 : 1
}

export default {
  look: {
    backdrop: 'worlds/7/coil',
    from: 785,
    tint: 0xa4f0e0,
    pictures: { TiledGrassPlatform: 'deckGround', blacklevel: 'turbineHall' },
  },
  rules: [startGenerators],
} satisfies LevelParts
