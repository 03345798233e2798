// The great slime spits poison whenever it turns, and so does the cannon. Every ball that hits it brings the morning
// nearer.
import { bosslife, cannon, GoLeft, GoRight, hellbackground, Player, SlimeWalk2 } from '../../kinds/index.ts'
import { BOSS_HIT } from '../../rules/foes/boss-fight.ts'
import { fires } from '../../rules/foes/cannon-fire.ts'
import type { Level, LevelRule } from '../../rules/level.ts'
import { mixLight } from '../../rules/light.ts'
import { takeLife } from '../../rules/player/life-bar-damage.ts'
import { stops } from '../../rules/player/shot-hits.ts'
import { poisonball } from './kinds.ts'

const SPEED = 690

export const cannonFiresPoison = fires(cannon, undefined, poisonball)

const spitsWhenTurned =
  (MoveLeft: 0 | 1): LevelRule =>
  (level) => {
    const [boss] = level.which(SlimeWalk2, (slime) => slime.MoveLeft === MoveLeft)
    if (boss && level.once()) level.create(poisonball, boss.x, boss.y).vx = MoveLeft ? -SPEED : SPEED
  }

const poisonHurts: LevelRule = (level) => {
  const hit = level.contact(Player, poisonball)
  if (!hit || !level.once()) return
  takeLife(level)
  level.remove(hit.b)
}

/** The width of its bar in the layout. */
const LIFE = 700
const lifeOf = (level: Level) => Math.max(0, ...level.all(bosslife).map(({ width }) => width))

/** Where its den begins. */
const DEN = 3040
/** It strolls until somebody comes in; then it gets faster with every hit. */
const STROLL = 80
const CHASE = [140, 150, 160, 170, 180, 195, 210]
const hurries: LevelRule = (level) => {
  const isAlone = (level.first(Player)?.x ?? 0) < DEN
  const speed = isAlone ? STROLL : CHASE[(LIFE - lifeOf(level)) / BOSS_HIT]
  for (const slime of level.all(SlimeWalk2)) {
    if (!slime.body || !speed) continue
    slime.body.maxSpeed = speed
    slime.animationSpeed = speed / STROLL
  }
}

/** It swells before it turns: so many pixels before its marker, and by so much. */
const TELL = 70
const SWOLLEN = 0.16
const swells: LevelRule = (level) => {
  for (const slime of level.all(SlimeWalk2)) {
    const ahead = slime.MoveLeft
      ? level.all(GoRight).map(({ right }) => slime.left - right)
      : level.all(GoLeft).map(({ left }) => left - slime.right)
    const way = Math.min(TELL, ...ahead.filter((way) => way >= 0))
    slime.scaleX = slime.scaleY = 1 + SWOLLEN * (1 - way / TELL)
  }
}

const NIGHT = [0x6c, 0x94, 0xea] as const
const MORNING = [0xff, 0xf4, 0xe0] as const
/** How strong the vein glows at night, and what it loses a step. */
const GLOW = 150
const FADING = 0.5

/** The vein glows as long as the slime lives, and as it fades, it gets light. */
const morningComes: LevelRule = (level) => {
  for (const vein of level.all(hellbackground)) {
    vein.opacity = Math.max((GLOW * lifeOf(level)) / LIFE, vein.opacity - FADING)
    level.look.tint = mixLight(MORNING, NIGHT, vein.opacity / GLOW)
  }
}

export const rules: readonly LevelRule[] = [
  poisonHurts,
  spitsWhenTurned(1),
  spitsWhenTurned(0),
  stops(poisonball),
  hurries,
  swells,
  morningComes,
]
