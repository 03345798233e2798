// Everything of the first level together, over pits.
import { levelScene } from '../scene.ts'
import layout from './layout.txt?raw'

export default levelScene(2, {
  layout,
  look: { from: 640, tint: 0xfff0f4 },
  settings: { PiranhaFiresEach: false },
})
