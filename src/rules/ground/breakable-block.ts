// Crates that a ball breaks, and that hold off the shots of plants.
import { breakblock, enemyshoot } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'
import { destroys } from '../player/shot-hits.ts'

export const shotBreaksBlock = destroys(breakblock)

export const blockStopsShot: LevelRule = (level) => {
  const hit = level.contact(enemyshoot, breakblock)
  if (hit) level.remove(hit.a)
}
