// Frogs sit at the ends of the boards, and dive before whoever comes: that is how it's done.
import { BackgroundObjects as frog, Player, water } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'

const SITS = 0
const LEAPS = 1
const SWIMS = 2

/** So near they let her come, in pixels, */
const SHY = 150
/** and so long she looks around as she arrives, in steps. */
const ARRIVAL = 40
/** Their leap, and their stroke, in pixels a second. */
const FAR = 210
const HIGH = 420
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
