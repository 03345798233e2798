// The ball court at evening: whoever flies into the golden ring falls out of the other one.
import { chain, enterbackground, gobackground, pennants, ringBack } from '../../kinds/index.ts'
import { loop, Z } from '../../kinds/shape.ts'
import type { LevelParts } from '../scene.ts'
import { rules } from './rules.ts'

const goldenRing = { picture: 'goldenRing', animations: loop(4, 0.1) }

export default {
  look: { tint: 0xffc88c, pictures: { TiledGrassPlatform: 'courtGround', pennants: 'fans' } },
  kinds: [
    [enterbackground, goldenRing],
    // she falls out of it, not behind it
    [gobackground, { ...goldenRing, z: Z.goal }],
    // the keeper's rope catches nobody
    [chain, { picture: 'ROPE' }],
    // as high as its hole
    [ringBack, { box: [-10, -130, 10, 130] }],
    [pennants, { animations: [...loop(2, 0.7), ...loop(4, 0.09)] }],
  ],
  rules,
} satisfies LevelParts
