// Once round the valley to the house in the tree above the start.
import type { LevelParts } from '../scene.ts'
import './kinds.ts'

export default {
  look: { from: -1400, pictures: { scenery: 'meadow' } },
  settings: { InterstitialOnCompletion: true, PiranhaFiresEach: false },
} satisfies LevelParts
