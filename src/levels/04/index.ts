// The mine: stop, see the beat, go.
import { levelScene } from '../scene.ts'
import layout from './layout.txt?raw'

export default levelScene(4, {
  layout,
  look: { from: 2300, tint: 0xffdcb8, pictures: { TiledGrassPlatform: 'mineGround' } },
  settings: { BoundfishDamageRules: 1, ShotKillsBoundfish: false },
})
