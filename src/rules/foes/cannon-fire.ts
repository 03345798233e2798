// Cannons fire to the left whenever their animation begins anew; of several of a kind, the first one fires.
import type { Kind } from '../../engine/kind.ts'
import { cannon, cannon2, cannon3, cannon4, cannon5, cannonball, Player } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'
import { takeLife } from '../player/life-bar-damage.ts'
import { stops } from '../player/shot-hits.ts'
import { fire } from './fire.ts'

const SPEED = 1300

const fires =
  (kind: Kind, offset?: 'Cannon2ShotOffsetY'): LevelRule =>
  (level) => {
    const [gun] = level.which(kind, ({ frame }) => frame === 0)
    if (gun && level.once()) fire(level, gun, cannonball, -SPEED, offset && level.settings[offset])
  }

export const cannonFires = fires(cannon)
export const cannon2Fires = fires(cannon2, 'Cannon2ShotOffsetY')
export const cannon3Fires = fires(cannon3)
export const cannon4Fires = fires(cannon4)
export const cannon5Fires = fires(cannon5)

export const cannonballHurts: LevelRule = (level) => {
  const hit = level.contact(Player, cannonball)
  if (!hit || !level.once()) return
  takeLife(level)
  level.remove(hit.b)
}

const stopAtCannon = stops(cannon)
export const shotHitsCannon: LevelRule = (level) => {
  if (level.settings.CannonStopsShots) stopAtCannon(level)
}
