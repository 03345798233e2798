// Crates that a ball breaks, and that hold off the shots of plants.
import { breakblock, enemyshoot } from '../../kinds/index.ts'
import { destroys } from '../player/shot-hits.ts'
import { vanishesAt } from '../vanishes.ts'

export const shotBreaksBlock = destroys(breakblock)

export const blockStopsShot = vanishesAt(enemyshoot, breakblock)
