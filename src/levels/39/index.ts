// The last gate. In the dark only fire can be seen, and other things that shine.
import {
  blacklight,
  button,
  eyes,
  Fly,
  flame2,
  flame3,
  killgground,
  LifeHeart,
  Player,
  SlimeWalk,
} from '../../kinds/index.ts'
import type { LevelParts } from '../scene.ts'
import './kinds.ts'
import { rules } from './rules.ts'

const shining = { z: 86 }

export default {
  look: {
    backdrop: 'worlds/8/gate',
    pictures: { killgground: 'litThorns', TiledGrassPlatform2: 'ashGround', levelEnd: 'gateEnd' },
  },
  settings: { Piranha2ShotOffsetY: 28, Cannon2ShotOffsetY: 17, SwitchRemoves: [blacklight, eyes, flame3] },
  kinds: [
    [killgground, shining],
    [flame2, shining],
    [flame3, shining],
    [button, shining],
    [LifeHeart, shining],
    [SlimeWalk, shining],
    [Fly, shining],
    [Player, { z: shining.z + 1 }],
  ],
  rules,
} satisfies LevelParts
