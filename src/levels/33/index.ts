// Over the roofs: springs. The way home is the subway.
import type { LevelParts } from '../scene.ts'

export default {
  look: {
    backdrop: 'worlds/7/moon',
    from: 3950,
    tint: 0xffaee0,
    pictures: { blacklevel: 'subway', MovingPlatform: 'train', electricity: 'shortWire' },
  },
} satisfies LevelParts
