// The ball court at evening: whoever flies into the golden ring falls out of the other one.
import { enterbackground, gobackground } from '../../kinds/index.ts'
import { loop } from '../../kinds/shape.ts'
import type { LevelParts } from '../scene.ts'

const goldenRing = { picture: 'goldenRing', animations: loop(4, 0.1) }

export default {
  look: { tint: 0xffc88c, pictures: { TiledGrassPlatform: 'courtGround', pennants: 'fans' } },
  kinds: [
    [enterbackground, goldenRing],
    [gobackground, goldenRing],
  ],
} satisfies LevelParts
