// Over the roofs: springs. The way home is the subway.
import { blacklight, TiledCastlePlatform2 } from '../../kinds/index.ts'
import type { LevelParts } from '../scene.ts'

export default {
  look: { from: 3000, tint: 0xffaee0, pictures: { blacklevel: 'subway', TiledCastlePlatform2: 'TiledCastlePlatform' } },
  settings: { SwitchRemoves: [blacklight, TiledCastlePlatform2] },
} satisfies LevelParts
