// The lord of the islands: his volleys, what stops them, and the three kegs that end him.
import type { Kind } from '../../engine/kind.ts'
import {
  button,
  enemyshoot2,
  flame3,
  gobackground,
  Player,
  ROPE,
  skeleton,
  TiledGrassPlatform2,
} from '../../kinds/index.ts'
import { hurtBoss } from '../../rules/foes/boss-fight.ts'
import { fire, SHOT_SPEED } from '../../rules/foes/fire.ts'
import { markerPatrol } from '../../rules/foes/marker-patrol.ts'
import { skeletonShoots } from '../../rules/foes/skeleton.ts'
import type { LevelRule } from '../../rules/level.ts'
import { destroys, stops } from '../../rules/player/shot-hits.ts'
import { vanishesAt } from '../../rules/vanishes.ts'
import { ending } from './ending.ts'
import { bombab, bombab2, bombab3, button2, button3, MOODS } from './kinds.ts'

const FEET = 200
/** The frame in which a keg's blast throws him back, and how much faster he moves with each step from then on. */
const REELS = 2
const RECOVERY = 1 / 180

/** Who comes in has time to look round, and sees his first volley from where it can't hurt. */
const RESTS = 3

/** He turns, but never leaves his place. */
export const [, , lordTurns] = markerPatrol(skeleton, () => 0)

/** A bolt from the hip, and fire from his feet. */
export const lordFires: LevelRule = (level) => {
  skeletonShoots(level)
  const [lord] = level.which(skeleton, ({ frame }) => frame === 0)
  if (!lord || !level.once()) return
  level.scale(fire(level, lord, flame3, lord.flip ? SHOT_SPEED : -SHOT_SPEED, FEET), 1 / 10)
  level.device.play('fireball-explosion.wav', 100)
}

export const lordStopsShots = stops(skeleton)

const setsOff =
  (plate: Kind, keg: Kind): LevelRule =>
  (level) => {
    const hit = level.contact(Player, plate)
    if (!hit || !level.once()) return
    level.remove(hit.b, level.all(keg))
    if (plate === button) level.device.play('click3.wav', 100)
    level.device.play('8-bit-explosion.wav', 100)
    hurtBoss(level)
  }
export const pressFirst = setsOff(button, bombab)

const enterArena: LevelRule = (level) => {
  if (!level.contact(Player, gobackground) || !level.once()) return
  level.device.stop('sound1')
  level.device.loop('8-Bit Boss Battle [Royalty Free].mp3', 70, 'music2')
  for (const lord of level.all(skeleton)) level.setFrame(lord, RESTS)
}

/** Every keg stuns him, and costs him some of his gear and of his patience. */
const lordReels: LevelRule = (level) => {
  const burst = level.bossHits
  for (const lord of level.all(skeleton)) {
    lord.animationSpeed = Math.min(1, lord.animationSpeed + RECOVERY)
    if (lord.animation === burst || !MOODS[burst]) continue
    lord.animation = burst
    lord.animationSpeed = 0
    level.setFrame(lord, REELS)
  }
}

const laughAtRope: LevelRule = (level) => {
  if (level.contact(Player, ROPE) && level.once()) level.device.play('hahaha.mp3', 50)
}

export const rules: readonly LevelRule[] = [
  setsOff(button2, bombab2),
  setsOff(button3, bombab3),
  enterArena,
  vanishesAt(enemyshoot2, TiledGrassPlatform2),
  vanishesAt(flame3, TiledGrassPlatform2),
  destroys(flame3),
  lordReels,
  laughAtRope,
  ...ending,
]
