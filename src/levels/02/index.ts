// Everything of the first level together, over pits.
import type { LevelParts } from '../scene.ts'

export default {
  look: { from: 100, backdrop: 'worlds/1/gorge' },
  settings: { PiranhaFiresEach: false },
} satisfies LevelParts
