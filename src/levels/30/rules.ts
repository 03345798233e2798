// The pot is hard on top: whoever butts it from below, rising in a jump, hurts it. It is also the weight that keeps a
// watering can upright: every hit tips the can a little, and when the pot falls, it pours, and the yard blooms.
import { Key } from '../../engine/input.ts'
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

/** By how much faster it spits after every hit. */
const ANGER = 0.2
/** Where the yard begins: he draws breath as soon as she is on its wall. */
const YARD = 4720

const potIsAngry: LevelRule = (level) => {
  const isThere = (level.first(Player)?.x ?? 0) > YARD
  for (const boss of level.all(piranhaboss))
    if (isThere || boss.animationSpeed) boss.animationSpeed = 1 + ANGER * level.bossHits
}

/** The frame on which it shuts its mouth and begins to draw breath. */
const BREATH = 2

/** The middle of the basin over which it hangs, and how far from there it hangs over the banks. */
const BASIN = 5360
const BANK = 255

/** Whoever has butted it falls past its mouth: the blow takes its breath away. */
const meetPot = meetBy(piranhaboss, isJumping, (level, met) => {
  hurtBoss(level)
  const isLeft = (level.first(Player)?.x ?? 0) < BASIN
  for (const boss of met) {
    level.setFrame(boss, BREATH)
    boss.GoingLeft = isLeft ? 0 : 1
  }
})

/**
 * After so many hits it has had enough: as soon as the blow has thrown her up, it is off to the bank where she isn't. Later
 * it comes no nearer to the left one than the basin: when it bursts, the can is in the picture.
 */
const ENOUGH = 3
const HAUL = 380
const EASE = 4

const potGetsAway: LevelRule = (level) => {
  const isThrown = level.contact(Player, piranhaboss) && level.which(PlayerHitBox, isJumping).length
  if (level.bossHits < ENOUGH || isThrown) return
  for (const boss of level.all(piranhaboss)) {
    const leftmost = level.bossHits > ENOUGH ? 0 : -BANK
    const way = BASIN + (boss.GoingLeft ? leftmost : BANK) - boss.x
    const speed = Math.max(-HAUL, Math.min(HAUL, way * EASE))
    const chains = level.which(bosschain, ({ left, right }) => left < boss.x && right > boss.x)
    for (const one of [boss, ...chains]) level.push(one, speed, 0)
  }
}

/** A pot that has broken leaves one jump in the air: as long as she has it, its arrows are under her feet. */
const SOLES = 26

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

/** Seconds from the last hit until the can tips over, as the pot bursts, and until it pours. */
const TIPS = 0.6
const POURS = 1.1
/** Since the last hit; below 0 as long as the pot hangs. */
const sinceFall = (level: Level) => (level.first(piranhaboss) ? -1 : level.timer('fall'))

const canTips: LevelRule = (level) => {
  const isHeld = sinceFall(level) < TIPS
  for (const can of level.all(rainCan)) can.animation = isHeld ? Math.min(4, level.bossHits) : 5
}

/** So many flowers open with every hit; once it pours, one after so many steps. */
const SHAKEN = 2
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
  potGetsAway,
  potIsAngry,
  hurts(fireballbig),
  stops(fireballbig),
  canTips,
  yardBlooms,
  arrowsTellJump,
]
