// A ball court at evening. A player who flies into the golden ring falls out of another one, near the start.
import { chain, enterbackground, gobackground, pennants, ringBack } from '../../kinds/index.ts'
import { loop, Z } from '../../kinds/shape.ts'
import type { LevelParts } from '../scene.ts'
import { rules } from './rules.ts'

const goldenRing = { picture: 'goldenRing', animations: loop(4, 0.1) }

export default {
  look: { tint: 0xffc88c, pictures: { TiledGrassPlatform: 'courtGround', pennants: 'fans' } },
  kinds: [
    [enterbackground, goldenRing],
    // behind the player, who falls out of it
    [gobackground, { ...goldenRing, z: Z.goal }],
    // the rope of the monkey in the ring. It doesn't catch the player
    [chain, { picture: 'ROPE' }],
    // as high as the hole in the ring
    [ringBack, { box: [-10, -130, 10, 130] }],
    [pennants, { animations: [...loop(2, 0.7), ...loop(4, 0.09)] }],
  ],
  rules,
} satisfies LevelParts
