// Frogs sit at the ends of the boards, and dive when the player comes: so they show her how to.
import { BackgroundObjects as frog, Player, water } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'

const SITS = 0
const LEAPS = 1
const SWIMS = 2

/** Pixels from the player at which a frog leaps. */
const SHY = 150
/** Steps at the start of the level in which no frog leaps: the player still looks around. */
const ARRIVAL = 40
/** Pixels a second that a frog leaps to the right. */
const FAR = 210
/** Pixels a second at which its leap begins upward. */
const HIGH = 420
/** Pixels a second that it swims to the right. */
const STROKE = 90
const GRAVITY = 1300

const frogsLeap: LevelRule = (level) => {
  const player = level.first(Player)
  if (!player || level.time < ARRIVAL) return
  for (const one of level.which(frog, ({ animation }) => animation === SITS)) {
    if (Math.hypot(player.x - one.x, player.y - one.y) > SHY) continue
    one.animation = LEAPS
    level.send(one, FAR, -HIGH)
  }
}

const frogsDive: LevelRule = (level) => {
  for (const one of level.which(frog, ({ animation }) => animation === LEAPS))
    level.send(one, FAR, one.forceY + GRAVITY * level.seconds)
  for (const one of level.contact(frog, water)?.a ?? []) {
    if (one.animation === LEAPS) level.device.play('splash', 40)
    one.animation = SWIMS
    level.send(one, STROKE, STROKE / 2)
    level.fade(one, -2)
    if (!one.opacity) level.remove(one)
  }
}

export const rules: readonly LevelRule[] = [frogsLeap, frogsDive]
