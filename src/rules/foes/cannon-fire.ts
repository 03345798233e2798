// Cannons fire to the left whenever their animation begins anew. Of several of a kind, only the first one fires.
import { Key } from '../../engine/input.ts'
import type { Kind } from '../../engine/kind.ts'
import { cannon, cannon2, cannon3, cannon4, cannon5, cannonball, Player } from '../../kinds/index.ts'
import { about, type LevelRule } from '../level.ts'
import { takeLife } from '../player/life-bar-damage.ts'
import { quietly, stops } from '../player/shot-hits.ts'
import { fire } from './fire.ts'

const SPEED = 1300

export const fires = (kind: Kind, offset?: 'Cannon2ShotOffsetY', shot = cannonball) =>
  about(kind, (level) => {
    const [gun] = level.which(kind, ({ frame }) => frame === 0)
    if (gun && level.once()) fire(level, gun, shot, -SPEED, offset && level.settings[offset])
  })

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

const stopAtCannon = stops(cannon, quietly)
export const shotHitsCannon: LevelRule = (level) => {
  if (level.settings.CannonStopsShots) stopAtCannon(level)
}

/** In the last world cannons have a body and stand on springs. They jump with their second frame. */
export const cannonHops: LevelRule = (level) => {
  const hopping = level.which(cannon, ({ body, frame }) => body !== undefined && frame === 1)
  if (hopping.length && level.once()) level.press(hopping, Key.Jump)
}
