// The street of lamps.
import { blacklight } from '../../kinds/index.ts'
import type { LevelParts } from '../scene.ts'
import { eyeshine } from './kinds.ts'
import { rules } from './rules.ts'

export default {
  look: { from: 320, pictures: { TiledGrassPlatform: 'streetGround', MovingPlatform: 'car' } },
  settings: { SwitchRemoves: [blacklight, eyeshine] },
  rules,
} satisfies LevelParts
