// The levels, in their order.

import level01 from './01/index.ts'
import level02 from './02/index.ts'
import level03 from './03/index.ts'
import level04 from './04/index.ts'
import level05 from './05/index.ts'
import type { LevelScene } from './scene.ts'

export const levels: readonly LevelScene[] = [level01, level02, level03, level04, level05]
