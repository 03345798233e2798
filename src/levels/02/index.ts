// Everything of the first level together, over pits.
import type { LevelParts } from '../scene.ts'

export default {
  look: { from: 640, tint: 0xfff0f4 },
  settings: { PiranhaFiresEach: false },
} satisfies LevelParts
