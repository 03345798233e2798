// The ground gives way: keep moving.
import { levelScene } from '../../frame/level-scene.ts'
import layout from './layout.txt?raw'

export default levelScene(3, {
  layout,
})
