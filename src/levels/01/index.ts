// The first steps: running, jumping, coins, stomping, throwing, in that order.
import { levelScene } from '../scene.ts'
import layout from './layout.txt?raw'

export default levelScene(1, {
  layout,
  settings: { InterstitialOnCompletion: true, PiranhaFiresEach: false },
})
