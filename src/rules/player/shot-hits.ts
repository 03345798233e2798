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
import { about, type Level, type LevelRule } from '../level.ts'

/** Removes what is hit, with or without a sound. */
type Leaving = (level: Level, ...gone: (readonly Thing[])[]) => void

/** Removes things with a sound, in levels whose balls are heard. That is only the last world. */
export const burst: Leaving = (level, ...gone) => {
  level.remove(...gone)
  if (level.settings.HasShotImpactSound) level.device.play('8-bit-explosion.wav', 100)
}

/** Removes things without a sound in all levels: most plants are soft, and pipes and nuts swallow a ball. */
export const quietly: Leaving = (level, ...gone) => level.remove(...gone)

/** A ball that hits the target is removed with it. */
export const destroys = (target: Kind, leave = burst) =>
  about(BaseballBall, (level) => {
    const hit = level.contact(BaseballBall, target)
    if (hit && level.once()) leave(level, hit.a, hit.b)
  })

/**
 * For a second target that is hit on the step right after the first one: `destroys`, which runs earlier, spares it. In
 * some levels the second ball flies on.
 */
export const destroysNext = (target: Kind, leave = burst) =>
  about(BaseballBall, (level) => {
    const hit = level.contact(BaseballBall, target)
    if (hit && level.once()) leave(level, hit.b, level.settings.SecondHitRemovesBall.includes(target) ? hit.a : [])
  })

export const stops = (obstacle: Kind, leave = burst) =>
  about(BaseballBall, (level) => {
    const hit = level.contact(BaseballBall, obstacle)
    if (hit) leave(level, hit.a)
  })

export const shotHitsPiranha = destroys(piranha, quietly)
export const shotHitsNextPiranha = destroysNext(piranha, quietly)
export const shotHitsShot = destroys(enemyshoot, quietly)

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
export const shotHitsPipe = stops(tubo, quietly)
export const shotHitsNut = stops(nut, quietly)

/** All visible solid ground stops balls. */
export const shotHitsSolid = about(BaseballBall, (level) => {
  const hit = level.which(BaseballBall, (ball) => level.rock(ball) !== undefined)
  if (hit.length) burst(level, hit)
})
