// Out over the pits on foot, home high above them, from the back of one moth to the next.
import type { LevelParts } from '../scene.ts'

export default {
  look: { from: 100, backdrop: 'worlds/1/gorge' },
  settings: { PiranhaFiresEach: false },
} satisfies LevelParts
