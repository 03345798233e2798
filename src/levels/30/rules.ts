// The player hurts the pot when she jumps against it from below. The pot is also the weight that keeps a watering can
// upright: every hit tips the can a little, and when the pot is gone, the can pours, and the yard blooms.
import { Key } from '../../engine/input.ts'
import { STEP } from '../../engine/world.ts'
import { bosschain, Player, PlayerHitBox, piranhaboss } from '../../kinds/index.ts'
import { hurtBoss } from '../../rules/foes/boss-fight.ts'
import { meetBy } from '../../rules/foes/enemy-stomp.ts'
import { spit } from '../../rules/foes/piranha-fire.ts'
import type { Level, LevelRule } from '../../rules/level.ts'
import { hurts } from '../../rules/player/life-bar-damage.ts'
import { isJumping } from '../../rules/player/player-body.ts'
import { stops } from '../../rules/player/shot-hits.ts'
import { fireballbig, potArrows, rainCan, shower, yardFlower, yardRose } from './kinds.ts'

const spitsAt =
  (frame: number, left: boolean): LevelRule =>
  (level) => {
    const [boss] = level.which(piranhaboss, (boss) => boss.frame === frame)
    if (boss && level.once()) spit(level, boss, fireballbig, left, 0)
  }

/** The y at which the pot hangs. */
const HANGS = 172
/** The x of the basin's middle. */
const BASIN = 5360
/** Pixels from there at which the pot hangs over a bank. */
const BANK = 255

/** Part of its first speed by which the pot spits faster after every hit. */
const ANGER = 0.2
/** The x of the yard's wall. The pot begins to spit when the player is there. */
const YARD = 4720

const potIsAngry: LevelRule = (level) => {
  const isThere = (level.first(Player)?.x ?? 0) > YARD
  for (const boss of level.all(piranhaboss)) {
    const isBack = boss.y > HANGS - 9
    if (isThere || boss.animationSpeed) boss.animationSpeed = isBack ? 1 + ANGER * level.bossHits : 0
  }
}

/** The frame in which the pot squeezes its eyes shut, before it draws breath. */
const HURT = 3

const meetPot = meetBy(piranhaboss, isJumping, (level, met) => {
  hurtBoss(level)
  level.timers.blow = 0
  for (const boss of met) level.setFrame(boss, HURT)
})

/** Seconds for which a hit throws the pot out of the picture: so the player has room until she lands. */
const AWAY = 1
/** The y to which the pot flies then. */
const HIGH = -230
/** Pixels a second at which it rises at most: faster than the player. */
const RISES = 1800
/** Pixels a second at which it comes down at most. */
const SINKS = 600
/** Pixels a second that it moves for each pixel that is left of its way. */
const EASE = 8

/**
 * After so many hits the pot comes down over the bank where the player isn't. After more it stays over the basin instead
 * of the left bank: so the can is in the picture when the pot bursts.
 */
const ENOUGH = 3

/** The pot takes its chain along, and the fire that is still in its mouth. */
const potFlies: LevelRule = (level) => {
  const { bossHits } = level
  const isAway = bossHits > 0 && level.timer('blow') < AWAY
  const isLeft = (level.first(Player)?.x ?? 0) < BASIN
  for (const boss of level.all(piranhaboss)) {
    if (isAway) boss.GoingLeft = isLeft ? 0 : 1
    const leftmost = bossHits > ENOUGH ? 0 : -BANK
    const aside = bossHits < ENOUGH ? 0 : boss.GoingLeft ? leftmost : BANK
    const speedX = boss.bottom < 0 ? (BASIN + aside - boss.x) / STEP : 0
    const speedY = Math.max(-RISES, Math.min(SINKS, ((isAway ? HIGH : HANGS) - boss.y) * EASE))
    const chains = level.which(bosschain, ({ left, right }) => left < boss.x && right > boss.x)
    const fire = level.contact(fireballbig, piranhaboss)?.a ?? []
    for (const one of [boss, ...chains, ...fire]) level.push(one, speedX, speedY)
  }
}

/** Pixels from the player's feet down to the arrows. */
const SOLES = 26

/** A small pot that breaks leaves the player one jump in the air. She sees its arrows as long as she has that jump. */
const arrowsTellJump: LevelRule = (level) => {
  const [arrows] = level.all(potArrows)
  const player = level.first(Player)
  const body = level.first(PlayerHitBox)?.body
  if (!arrows || !player || !body) return
  const isUsed = level.key(Key.Jump) || (body.pressed & Key.Jump) !== 0
  arrows.visible = body.mayJump && !isUsed
  level.place(arrows, player.x, player.bottom + SOLES)
}

export const potStopsShots = stops(piranhaboss)

/** Seconds from the last hit until the can tips over. */
const TIPS = 0.6
/** Seconds from the last hit until the can pours. */
const POURS = 1.1
/** Seconds since the last hit; less than 0 as long as the pot hangs. */
const sinceFall = (level: Level) => (level.first(piranhaboss) ? -1 : level.timer('fall'))

const canTips: LevelRule = (level) => {
  const isHeld = sinceFall(level) < TIPS
  for (const can of level.all(rainCan)) can.animation = isHeld ? Math.min(4, level.bossHits) : 5
}

/** Flowers that open with every hit. */
const SHAKEN = 2
/** Steps from one flower to the next when the can pours. */
const NEXT = 4
const COLOURS = [0xffffff, 0xffc4dc, 0xd9ccff, 0xffe08a, 0xffb49c] as const

const yardBlooms: LevelRule = (level) => {
  const flowers = level.things.filter(({ kind }) => kind === yardFlower || kind === yardRose)
  const open = flowers.filter(({ animation }) => animation).length
  const pours = sinceFall(level) > POURS
  if (pours) for (const water of level.all(shower)) water.visible = true
  const next = flowers[open]
  if (!next || (pours ? level.time % NEXT : open >= level.bossHits * SHAKEN)) return
  next.animation = 1
  next.tint = COLOURS[open % COLOURS.length] ?? 0xffffff
}

export const rules: readonly LevelRule[] = [
  spitsAt(0, true),
  spitsAt(1, false),
  meetPot,
  potFlies,
  potIsAngry,
  hurts(fireballbig),
  stops(fireballbig),
  canTips,
  yardBlooms,
  arrowsTellJump,
]
