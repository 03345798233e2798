// The levels, in their order.
import type { LevelScene } from '../frame/level-scene.ts'
import level01 from './01/index.ts'

export const levels: readonly LevelScene[] = [level01]
