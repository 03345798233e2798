// The levels, in their order.
import type { Scene } from '../engine/game.ts'
import type { Level } from '../frame/level.ts'
import level01 from './01/index.ts'

export const levels: readonly Scene<Level>[] = [level01]
