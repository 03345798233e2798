// The ground gives way: keep moving.
import { levelScene } from '../scene.ts'
import layout from './layout.txt?raw'

export default levelScene(3, {
  layout,
  look: { from: 900, tint: 0xe3eeff, pictures: { TiledGrassPlatform: 'snowGround' } },
  settings: { CannonStopsShots: false },
})
