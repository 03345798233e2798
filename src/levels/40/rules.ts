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
import { meetBy } from '../../rules/foes/enemy-stomp.ts'
import { fire } from '../../rules/foes/fire.ts'
import { markerPatrol } from '../../rules/foes/marker-patrol.ts'
import { skeletonShoots } from '../../rules/foes/skeleton.ts'
import type { LevelRule } from '../../rules/level.ts'
import { isFalling } from '../../rules/player/player-body.ts'
import { destroys, stops } from '../../rules/player/shot-hits.ts'
import { vanishesAt } from '../../rules/vanishes.ts'
import { ending } from './ending.ts'
import { bombab, bombab2, bombab3, button2, button3, shadow } from './kinds.ts'

const SPEED = 690
const FEET = 200
/** How far from the middle of the view his shadow stands. */
const SHADOW = 390
const DARK = 0x28304c

/** He turns, but never leaves his place. */
export const [, , lordTurns] = markerPatrol(skeleton, () => 0)

/** A bolt from the hip, and fire from his feet. */
export const lordFires: LevelRule = (level) => {
  skeletonShoots(level)
  const [lord] = level.which(skeleton, ({ frame }) => frame === 0)
  if (!lord || !level.once()) return
  level.scale(fire(level, lord, flame3, lord.flip ? SPEED : -SPEED, FEET), 1 / 10)
  level.device.play('fireball-explosion.wav', 100)
}

export const lordStopsShots = stops(skeleton)

/** Who falls onto him is thrown off, and he stays. */
export const meetLord = meetBy(skeleton, isFalling, () => {})

const setsOff =
  (plate: Kind, keg: Kind): LevelRule =>
  (level) => {
    const hit = level.contact(Player, plate)
    if (!hit || !level.once()) return
    level.remove(hit.b, level.all(keg))
    level.device.play('click3.wav', 100)
    level.device.play('8-bit-explosion.wav', 100)
    hurtBoss(level)
  }
export const pressFirst = setsOff(button, bombab)

const enterArena: LevelRule = (level) => {
  if (!level.contact(Player, gobackground) || !level.once()) return
  level.device.stop('sound1')
  level.device.loop('8-Bit Boss Battle [Royalty Free].mp3', 70, 'music2')
}

/** In the run-up it waits over the shuttle; in his hall it walks ahead of her until he is in sight. */
const lordThrowsShadow: LevelRule = (level) => {
  const lord = level.first(skeleton)
  const shade = level.first(shadow)
  if (!lord || !shade) return
  shade.tint = DARK
  shade.flip = lord.flip
  shade.animationSpeed = lord.animationSpeed
  const x = level.cameraX - SHADOW
  if (level.cameraX > lord.x) level.place(shade, Math.max(lord.x, x), shade.y)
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
  lordThrowsShadow,
  laughAtRope,
  ...ending,
]
