// The prison: every key moves the player and her friend.
import { blacklight, TiledGrassPlatform } from '../../kinds/index.ts'
import type { LevelParts } from '../scene.ts'
import { jail } from './kinds.ts'
import { rules } from './rules.ts'

export default {
  look: {
    backdrop: 'worlds/8/prison',
    zoom: 0.9,
    pictures: { TiledGrassPlatform2: 'cellGround', levelEnd: 'prisonEnd' },
  },
  settings: {
    CompletionMode: 'PlayerAndRobotAtEnter',
    StartSound: 'robotic-sound.wav',
    SwitchRemoves: [blacklight, jail, TiledGrassPlatform],
  },
  rules,
} satisfies LevelParts
