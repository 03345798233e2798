// The street of lamps.
import { blacklight, bum, button, killgground, water } from '../../kinds/index.ts'
import { loop } from '../../kinds/shape.ts'
import type { LevelParts } from '../scene.ts'
import { eyeshine } from './kinds.ts'
import { rules } from './rules.ts'

export default {
  look: {
    from: 320,
    pictures: {
      TiledGrassPlatform: 'streetGround',
      MovingPlatform: 'car',
      water: 'liveWater',
      blacklevel: 'parlour',
    },
  },
  settings: { SwitchRemoves: [blacklight, eyeshine] },
  kinds: [
    [water, { animations: loop(4, 0.12) }],
    // deadly things shine in the dark
    [killgground, { z: 86 }],
    [bum, { z: 86 }],
    // as high as the player can leap: she also presses it when she jumps over it
    [button, { box: [-34, -260, 34, 0] }],
  ],
  rules,
} satisfies LevelParts
