// The joust: out by cart over the fire, home over the heads of those who have fallen.
import { minecart, skeleton } from '../../kinds/index.ts'
import { walker } from '../../kinds/shape.ts'
import type { LevelParts } from '../scene.ts'

export default {
  look: { backdrop: 'worlds/2/armoury', from: 2190, tint: 0xb9c8f0 },
  kinds: [
    // who has fallen off can catch up
    [minecart, { character: { ...walker(200), acceleration: 600 } }],
    // so slow that they fit into a row; to and fro takes as long as their animation, so they always shoot the same way
    [skeleton, { character: walker(20) }],
  ],
} satisfies LevelParts
