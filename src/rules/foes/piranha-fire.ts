// Plants spit to the left at the first frame of their animation, and to the right at the second one.
import type { Kind } from '../../engine/kind.ts'
import type { Thing } from '../../engine/thing.ts'
import { enemyshoot, piranha } from '../../kinds/index.ts'
import type { Level, LevelRule } from '../level.ts'
import { hurts } from '../player/life-bar-damage.ts'
import { fire, SHOT_SPEED } from './fire.ts'

/** The volume in the middle of the view. Plants farther away are quieter, because all of a level spit all the time. */
const COUGH = 30

export function spit(level: Level, plant: Thing, shot: Kind, left: boolean, offsetY: number) {
  fire(level, plant, shot, left ? -SHOT_SPEED : SHOT_SPEED, offsetY)
  level.device.play('fireball-explosion.wav', COUGH / (1 + level.away(plant) ** 2))
}

const spitAtFrame =
  (frame: number, left: boolean): LevelRule =>
  (level) => {
    const { PiranhaFiresEach, PiranhaProjectile, PiranhaShotOffsetY } = level.settings
    const plants = level.which(piranha, (plant) => plant.frame === frame)
    if (!plants.length || !level.once()) return
    for (const plant of PiranhaFiresEach ? plants : plants.slice(0, 1))
      spit(level, plant, PiranhaProjectile, left, PiranhaShotOffsetY)
  }

export const piranhaSpitsLeft = spitAtFrame(0, true)
export const piranhaSpitsRight = spitAtFrame(1, false)

export const shotsMeet: LevelRule = (level) => {
  const hit = level.contact(enemyshoot, enemyshoot)
  if (hit && level.once()) level.remove(hit.a)
}

export const shotHurts = hurts(enemyshoot)
export const piranhaHurts = hurts(piranha)
