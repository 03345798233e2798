// The castle: a wall without a way over it, and a switch somewhere above.
import { TiledCastlePlatform2 } from '../../kinds/index.ts'
import { levelScene } from '../scene.ts'
import layout from './layout.txt?raw'
import { rules } from './rules.ts'

export default levelScene(5, {
  layout,
  look: { from: 900, tint: 0xffd6c2 },
  settings: {
    CompletionMode: 'TouchPortal',
    CompletionSound: 'teleport.wav',
    HasJumpPose: true,
    BoundfishWalks: false,
    ShotKillsSlimeWalk2: false,
    SwitchRemoves: [TiledCastlePlatform2],
  },
  rules,
})
