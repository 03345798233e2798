// What the player's balls do to what they hit, and what stops them.
import type { Kind } from '../../engine/kind.ts'
import type { Thing } from '../../engine/thing.ts'
import {
  BaseballBall,
  enemyshoot,
  Fly,
  nut,
  Platform,
  piranha,
  SlimeWalk,
  TextoPuntaje,
  TiledCastlePlatform,
  TiledGrassPlatform,
  tubo,
} from '../../kinds/index.ts'
import type { Level, LevelRule } from '../level.ts'

/** Balls that hit something are heard in the last world only. */
export function burst(level: Level, ...gone: (readonly Thing[])[]) {
  level.remove(...gone)
  if (level.settings.HasShotImpactSound) level.device.play('8-bit-explosion.wav', 100)
}

/** Ball and target are gone. */
export const destroys =
  (target: Kind): LevelRule =>
  (level) => {
    const hit = level.contact(BaseballBall, target)
    if (hit && level.once()) burst(level, hit.a, hit.b)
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
    if (hit) burst(level, hit.a)
  }

export const shotHitsPiranha = destroys(piranha)
export const shotHitsNextPiranha = destroysNext(piranha)
export const shotHitsShot = destroys(enemyshoot)

export const shotHitsSlime: LevelRule = (level) => {
  const hit = level.contact(BaseballBall, SlimeWalk)
  if (!hit) return
  burst(level, hit.a, hit.b)
  for (const text of level.all(TextoPuntaje)) text.text = ''
  level.Score += 50
}

export const shotHitsFly: LevelRule = (level) => {
  const hit = level.contact(BaseballBall, Fly)
  if (!hit) return
  burst(level, hit.a, hit.b)
  level.Score += 50
}

export const shotHitsPlatform = stops(Platform)
export const shotHitsGround = stops(TiledGrassPlatform)
export const shotHitsCastle = stops(TiledCastlePlatform)
export const shotHitsPipe = stops(tubo)
export const shotHitsNut = stops(nut)
