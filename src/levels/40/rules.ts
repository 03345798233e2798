// The lord of the islands: his volleys, what stops them, and the three kegs that end him.
import type { Kind } from '../../engine/kind.ts'
import {
  button,
  enemyshoot2,
  flame3,
  gobackground,
  midge,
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
import { midgesBurn } from '../../rules/midges.ts'
import { destroys, stops } from '../../rules/player/shot-hits.ts'
import { vanishesAt } from '../../rules/vanishes.ts'
import { ending } from './ending.ts'
import { bombab, bombab2, bombab3, button2, button3, dummy, MOODS } from './kinds.ts'

const FEET = 200
/** The frame at which the lord begins when the player comes in. He still winds up: so his first volley can't hurt her. */
const WINDS_UP = 6
/** The frame in which the lord reels. */
const REELS = 2
const BLAST = 'blast'
/** Seconds for which the lord reels after a keg has burst. */
const STUNNED = 0.4
/** Seconds after a keg has burst until which the lord fires faster. */
const ANSWERED = 4
/** The factor by which he fires faster. */
const FURY = 2.5

/** The lord turns, but never leaves his place. */
export const [, , lordTurns] = markerPatrol(skeleton, () => 0)

/** The lord fires a bone from the hip, and a flame from his feet. */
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
  for (const lord of level.all(skeleton)) level.setFrame(lord, WINDS_UP)
}

/** Every keg costs the lord some of his gear. He answers with four quick volleys, and then he rests. */
const lordAnswers: LevelRule = (level) => {
  const burst = level.bossHits
  for (const lord of burst ? level.all(skeleton) : []) {
    if (lord.animation !== burst && MOODS[burst]) {
      lord.animation = burst
      level.timers[BLAST] = 0
      level.setFrame(lord, REELS)
    }
    const since = level.timer(BLAST)
    const isDone = since >= ANSWERED
    if (isDone && lord.animationSpeed === FURY) level.setFrame(lord, REELS)
    lord.animationSpeed = since < STUNNED ? 0 : isDone ? 1 : FURY
  }
}

const midgesFly = midgesBurn(flame3)
/** Midges fly into the first fire, which lies still, but not after those that the lord throws. */
const midgesGather: LevelRule = (level) => {
  const [fire] = level.all(flame3)
  if (fire && !fire.vx) midgesFly(level)
  else level.remove(level.all(midge))
}

/** The lord's first fire burns the dummy: so the player sees what it does. */
const dummyBurns: LevelRule = (level) => {
  const hit = level.contact(flame3, dummy)
  for (const doll of hit?.b ?? []) doll.animation = 1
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
  midgesGather,
  dummyBurns,
  lordAnswers,
  laughAtRope,
  ...ending,
]
