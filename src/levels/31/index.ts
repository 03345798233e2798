// The street of lamps.
import { blacklight, water } from '../../kinds/index.ts'
import { loop } from '../../kinds/shape.ts'
import type { LevelParts } from '../scene.ts'
import { eyeshine } from './kinds.ts'
import { rules } from './rules.ts'

export default {
  look: { from: 320, pictures: { TiledGrassPlatform: 'streetGround', MovingPlatform: 'car', water: 'liveWater' } },
  settings: { SwitchRemoves: [blacklight, eyeshine] },
  kinds: [[water, { animations: loop(4, 0.12) }]],
  rules,
} satisfies LevelParts
