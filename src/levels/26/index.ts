// The lawn: mines, nuts and peas.
import type { LevelParts } from '../scene.ts'

export default {
  settings: { StartSound: 'teleport.wav' },
} satisfies LevelParts
