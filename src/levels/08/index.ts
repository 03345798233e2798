// Six in a row: whoever throws must stand as high as his aim.
import { skeleton } from '../../kinds/index.ts'
import { walker } from '../../kinds/shape.ts'
import type { LevelParts } from '../scene.ts'

export default {
  look: { backdrop: 'worlds/2/armoury', from: 2190, tint: 0xb9c8f0 },
  // so slow that six fit into a view; to and fro takes as long as their animation, so they always shoot the same way
  kinds: [[skeleton, { character: walker(40) }]],
} satisfies LevelParts
