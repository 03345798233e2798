// The pot is hard on top: whoever butts it from below, rising in a jump, hurts it. It is also the weight that keeps a
// watering can upright: every hit tips the can a little, and when the pot falls, it pours, and the yard blooms.
import { bosslife, piranhaboss } from '../../kinds/index.ts'
import { BOSS_HIT, hurtBoss } from '../../rules/foes/boss-fight.ts'
import { meetBy } from '../../rules/foes/enemy-stomp.ts'
import { spit } from '../../rules/foes/piranha-fire.ts'
import type { Level, LevelRule } from '../../rules/level.ts'
import { hurts } from '../../rules/player/life-bar-damage.ts'
import { isJumping } from '../../rules/player/player-body.ts'
import { stops } from '../../rules/player/shot-hits.ts'
import { fireballbig, rainCan, shower, yardFlower, yardRose } from './kinds.ts'

const spitsAt =
  (frame: number, left: boolean): LevelRule =>
  (level) => {
    const [boss] = level.which(piranhaboss, (boss) => boss.frame === frame)
    if (boss && level.once()) spit(level, boss, fireballbig, left, 0)
  }

const meetPot = meetBy(piranhaboss, isJumping, hurtBoss)

export const potStopsShots = stops(piranhaboss)

/** The width of its bar in the layout. */
const LIFE = 500
const hits = (level: Level) => (LIFE - Math.max(0, ...level.all(bosslife).map(({ width }) => width))) / BOSS_HIT

const canTips: LevelRule = (level) => {
  for (const can of level.all(rainCan)) can.animation = hits(level)
}

/** Steps from the fall until it pours, and from one flower to the next. */
const TIPPING = 30
const NEXT = 4
/** So many flowers open with every hit. */
const SHAKEN = 2
const COLOURS = [0xffffff, 0xffc4dc, 0xffe08a, 0xd9ccff] as const

const yardBlooms: LevelRule = (level) => {
  const flowers = [...level.all(yardFlower), ...level.all(yardRose)]
  const isOver = !level.first(piranhaboss)
  const pours = isOver && level.timer('pouring') * 60 > TIPPING
  if (pours) for (const water of level.all(shower)) water.visible = true
  const open = flowers.filter(({ animation }) => animation).length
  if (pours ? level.time % NEXT : open >= hits(level) * SHAKEN) return
  const next = flowers[open]
  if (!next) return
  next.animation = 1
  next.tint = COLOURS[open % COLOURS.length] ?? 0xffffff
}

export const rules: readonly LevelRule[] = [
  spitsAt(0, true),
  spitsAt(1, false),
  meetPot,
  hurts(fireballbig),
  stops(fireballbig),
  canTips,
  yardBlooms,
]
