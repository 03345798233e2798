// The great slime spits poison whenever it turns, and so does the cannon. Every ball that hits it brings the morning
// nearer.
import { bosslife, cannon, GoLeft, GoRight, helldoor, Player, SlimeWalk2 } from '../../kinds/index.ts'
import { BOSS_HIT, isBossBeaten } from '../../rules/foes/boss-fight.ts'
import { fires } from '../../rules/foes/cannon-fire.ts'
import { SHOT_SPEED } from '../../rules/foes/fire.ts'
import type { LevelRule } from '../../rules/level.ts'
import { mixLight } from '../../rules/light.ts'
import { takeLife } from '../../rules/player/life-bar-damage.ts'
import { stops } from '../../rules/player/shot-hits.ts'
import { poisonball, vein } from './kinds.ts'

export const cannonFiresPoison = fires(cannon, undefined, poisonball)

/** It rests until it is so near the middle of the picture that no thumb covers it. */
const IN_SIGHT = 420
const RESTING = 3
const cannonWaits: LevelRule = (level) => {
  for (const gun of level.all(cannon)) {
    const isSeen = Math.abs(gun.x - level.cameraX) < IN_SIGHT
    gun.animationSpeed = isSeen ? 1 : 0
    if (!isSeen) gun.frame = RESTING
  }
}

const spitsWhenTurned =
  (MoveLeft: 0 | 1): LevelRule =>
  (level) => {
    const [boss] = level.which(SlimeWalk2, (slime) => slime.MoveLeft === MoveLeft)
    if (boss && level.once()) level.create(poisonball, boss.x, boss.y).vx = MoveLeft ? -SHOT_SPEED : SHOT_SPEED
  }

const poisonHurts: LevelRule = (level) => {
  const hit = level.contact(Player, poisonball)
  if (!hit || !level.once()) return
  takeLife(level)
  level.remove(hit.b)
}

/** It gets faster with every hit, and redder. */
const WALK = 150
const ANGER = 12
const CALM = [0xff, 0xff, 0xff] as const
const FURIOUS = [0xff, 0x60, 0x50] as const
const HITS = 7
const hurries: LevelRule = (level) => {
  const speed = WALK + ANGER * level.bossHits
  for (const slime of level.all(SlimeWalk2)) {
    if (slime.body) slime.body.maxSpeed = speed
    slime.animationSpeed = speed / WALK
    slime.tint = mixLight(CALM, FURIOUS, level.bossHits / HITS)
  }
}

/** It swells before it turns: from so many pixels on, and by so much. */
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
const GLOW = 255
const FADING = 1

/** Every hit runs through the vein as a flash. Then it glows less than before, and it is lighter outside. */
const morningComes: LevelRule = (level) => {
  const left = Math.max(0, level.first(bosslife)?.width ?? 0)
  const glow = (GLOW * left) / (left + level.bossHits * BOSS_HIT)
  for (const part of level.all(vein)) {
    part.animation = part.opacity > glow ? 1 : 0
    part.opacity = Math.max(glow, part.opacity - FADING)
    level.look.tint = mixLight(MORNING, NIGHT, part.opacity / GLOW)
  }
}

/** The way home lies behind it. */
const gateOpens: LevelRule = (level) => {
  if (isBossBeaten(level)) for (const gate of level.all(helldoor)) gate.animation = 1
}

export const rules: readonly LevelRule[] = [
  cannonWaits,
  poisonHurts,
  spitsWhenTurned(1),
  spitsWhenTurned(0),
  stops(poisonball),
  hurries,
  swells,
  morningComes,
  gateOpens,
]
