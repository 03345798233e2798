// The second kind of plant. If a level has several, only the first one spits.
import { piranha2 } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'
import { hurts } from '../player/life-bar-damage.ts'
import { destroys, destroysNext, quietly } from '../player/shot-hits.ts'
import { spit } from './piranha-fire.ts'

const spitAtFrame =
  (frame: number, left: boolean): LevelRule =>
  (level) => {
    const [plant] = level.which(piranha2, (plant) => plant.frame === frame)
    if (!plant || !level.once()) return
    spit(level, plant, level.settings.Piranha2Projectile, left, level.settings.Piranha2ShotOffsetY)
  }

export const piranha2SpitsLeft = spitAtFrame(0, true)
export const piranha2SpitsRight = spitAtFrame(1, false)
export const piranha2Hurts = hurts(piranha2)
export const shotHitsPiranha2 = destroys(piranha2, quietly)
export const shotHitsNextPiranha2 = destroysNext(piranha2, quietly)
