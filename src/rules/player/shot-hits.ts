// What the player's balls do to what they hit, and what stops them.
import type { Kind } from '../../engine/kind.ts'
import {
  BaseballBall,
  enemyshoot,
  Fly,
  Platform,
  piranha,
  SlimeWalk,
  TextoPuntaje,
  TiledCastlePlatform,
  TiledGrassPlatform,
  tubo,
} from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'

/** Ball and target are gone. */
export const destroys =
  (target: Kind): LevelRule =>
  (level) => {
    const hit = level.contact(BaseballBall, target)
    if (hit && level.once()) level.remove(hit.a, hit.b)
  }

/** The target alone is gone: so a second ball, right after the first, flies on. */
export const destroysNext =
  (target: Kind): LevelRule =>
  (level) => {
    const hit = level.contact(BaseballBall, target)
    if (hit && level.once()) level.remove(hit.b)
  }

export const stops =
  (obstacle: Kind): LevelRule =>
  (level) => {
    const hit = level.contact(BaseballBall, obstacle)
    if (hit) level.remove(hit.a)
  }

export const shotHitsPiranha = destroys(piranha)
export const shotHitsNextPiranha = destroysNext(piranha)
export const shotHitsShot = destroys(enemyshoot)

export const shotHitsSlime: LevelRule = (level) => {
  const hit = level.contact(BaseballBall, SlimeWalk)
  if (!hit) return
  level.remove(hit.a, hit.b)
  for (const text of level.all(TextoPuntaje)) text.text = ''
  level.Score += 50
}

export const shotHitsFly: LevelRule = (level) => {
  const hit = level.contact(BaseballBall, Fly)
  if (!hit) return
  level.remove(hit.a, hit.b)
  level.Score += 50
}

export const shotHitsPlatform = stops(Platform)
export const shotHitsGround = stops(TiledGrassPlatform)
export const shotHitsCastle = stops(TiledCastlePlatform)
export const shotHitsPipe = stops(tubo)
