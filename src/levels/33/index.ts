// Over the roofs: springs.
import type { LevelParts } from '../scene.ts'

export default {
  look: { from: 3000, tint: 0xffaee0 },
} satisfies LevelParts
