// The last gate: fire upon fire.
import { blacklight, flame3 } from '../../kinds/index.ts'
import type { LevelParts } from '../scene.ts'

export default {
  look: {
    backdrop: 'worlds/8/gate',
    pictures: { TiledGrassPlatform2: 'ashGround', piranha2: 'tallPiranha2', cannon2: 'lowCannon2' },
  },
  settings: { Piranha2ShotOffsetY: 28, Cannon2ShotOffsetY: 17, SwitchRemoves: [blacklight, flame3] },
} satisfies LevelParts
