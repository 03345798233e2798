// Everything of the first level together, over pits.
import { levelScene } from '../../frame/level-scene.ts'
import layout from './layout.txt?raw'

export default levelScene(2, {
  layout,
  settings: { PiranhaFiresEach: false },
})
