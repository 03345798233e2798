// The great slime spits poison whenever it turns, and the cannon fires poison, too. Every ball that hits the slime
// brings the morning nearer.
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

/** Pixels from the middle of the picture within which the cannon fires: there no thumb on a phone covers it. */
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

/** The speed of the slime before the first hit, in pixels a second. */
const WALK = 150
/** Pixels a second by which each hit makes the slime faster. */
const ANGER = 12
const CALM = [0xff, 0xff, 0xff] as const
const FURIOUS = [0xff, 0x60, 0x50] as const
const HITS = 7
/** The slime gets faster and redder with every hit. */
const hurries: LevelRule = (level) => {
  const speed = WALK + ANGER * level.bossHits
  for (const slime of level.all(SlimeWalk2)) {
    if (slime.body) slime.body.maxSpeed = speed
    slime.animationSpeed = speed / WALK
    slime.tint = mixLight(CALM, FURIOUS, level.bossHits / HITS)
  }
}

/** Seconds before its turn at which the slime begins to swell, with poison in its mouth, to warn the player. */
const TELL = 0.6
/** What is added to its scale until it turns. */
const SWOLLEN = 0.16
/** Frames of the slime's walk. As many more show the same with poison in its mouth. */
export const STEPS = 8
const warns: LevelRule = (level) => {
  for (const slime of level.all(SlimeWalk2)) {
    const ahead = slime.MoveLeft
      ? level.all(GoRight).map(({ right }) => slime.left - right)
      : level.all(GoLeft).map(({ left }) => left - slime.right)
    const way = Math.min(...ahead.filter((way) => way >= 0))
    const time = Math.min(TELL, way / (slime.body?.maxSpeed ?? WALK))
    slime.scaleX = slime.scaleY = 1 + SWOLLEN * (1 - time / TELL)
    const isLoaded = slime.frame >= STEPS
    if (isLoaded !== time < TELL) level.setFrame(slime, (slime.frame + STEPS) % (2 * STEPS))
  }
}

const NIGHT = [0x6c, 0x94, 0xea] as const
const MORNING = [0xff, 0xf4, 0xe0] as const
/** The opacity of the vein at night. */
const GLOW = 255
/** The opacity that the vein loses in a step after a hit. */
const FADING = 1

/** Every hit runs through the vein as a flash. Then the vein glows less than before, and the sky is lighter. */
const morningComes: LevelRule = (level) => {
  const left = Math.max(0, level.first(bosslife)?.width ?? 0)
  const glow = (GLOW * left) / (left + level.bossHits * BOSS_HIT)
  for (const part of level.all(vein)) {
    part.animation = part.opacity > glow ? 1 : 0
    part.opacity = Math.max(glow, part.opacity - FADING)
    level.look.tint = mixLight(MORNING, NIGHT, part.opacity / GLOW)
  }
}

/** Behind the gate lies the way home. */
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
  warns,
  morningComes,
  gateOpens,
]
