// Removes things of one kind when they touch another kind: shots at a cover, walkers in a pit, food in a mouth.
import type { Kind } from '../engine/kind.ts'
import { about } from './level.ts'

export const vanishesAt = (kind: Kind, obstacle: Kind) =>
  about(kind, (level) => {
    const hit = level.contact(kind, obstacle)
    if (hit) level.remove(hit.a)
  })
