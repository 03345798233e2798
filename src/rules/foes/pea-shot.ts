// Peas that some plants spit. From the garden's fourth level on, balls destroy them, and they destroy each other.
import { guisante } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'
import { hurts } from '../player/life-bar-damage.ts'
import { destroys } from '../player/shot-hits.ts'

export const peaHurts = hurts(guisante)

const hitPea = destroys(guisante)
export const shotHitsPea: LevelRule = (level) => {
  if (level.settings.PeasCanBeHit) hitPea(level)
}

export const peasMeet: LevelRule = (level) => {
  const hit = level.settings.PeasCanBeHit && level.contact(guisante, guisante)
  if (hit && level.once()) level.remove(hit.a)
}
