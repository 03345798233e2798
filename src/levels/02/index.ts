// Out over the pits on foot, home high above them, from the back of one moth to the next.
import type { LevelParts } from '../scene.ts'
import './kinds.ts'

export default {
  look: { from: 100, backdrop: 'worlds/1/gorge', pictures: { Jumpthru: 'bridge' } },
  settings: { PiranhaFiresEach: false },
} satisfies LevelParts
