// The dark, in which the player sees only what is near, and the light that comes with the switch.
import { BaseballBall, blacklight, bum, Player } from '../../kinds/index.ts'
import { fire } from '../../rules/foes/fire.ts'
import type { LevelRule } from '../../rules/level.ts'
import { night, pane, playful } from './kinds.ts'

/** The factor by which the clear place in the dark grows in a step, once there is light. */
const SPREADS = 1.022
/** The scale at which the clear place fills the picture. */
const EVERYWHERE = 9

/** The clear place in the dark follows the player. Once there is light, it grows until the dark is gone. */
const seeAround: LevelRule = (level) => {
  const dark = level.first(night)
  const hero = level.first(Player)
  if (!dark || !hero) return
  if (level.first(blacklight)) level.place(dark, hero.x, hero.y)
  else if (dark.scaleX < EVERYWHERE) level.scale(dark, SPREADS)
  else level.remove(dark)
}

/** Once there is light, the windows in the picture light up, each after its own time. */
const wakeWindows: LevelRule = (level) => {
  if (level.first(blacklight)) return
  for (const sleeper of level.all(pane)) {
    const away = level.away(sleeper)
    if (sleeper.animationSpeed || away > 1.3) continue
    const patience = ((sleeper.x * 7 + sleeper.y * 3) % 11) / 11
    sleeper.animationSpeed = 1 / (0.3 + 1.4 * away + patience)
  }
}

/** Pixels to the left of the cat within which it aims at a mine. The player has to be farther away. */
const NEAR = 200
/** Pixels below the cat from which it sees the player come up. */
const COMING = 70
/** Pixels between the cat and its ball. */
const PAW = 44
/** The speed of the ball in pixels a second. */
const ROLLS = 160
/** The radius of the ball in pixels. It rolls one pixel above the roof, which would stop it. */
const RADIUS = 10

/** A cat throws a ball at a mine. So a player who rides up to the roofs sees what mines do before she meets one. */
const catPlays: LevelRule = (level) => {
  const hero = level.first(Player)
  const cat = level.first(playful)
  if (!hero || !cat || level.first(blacklight) || hero.bottom > cat.y + COMING || hero.x > cat.x - NEAR) return
  if (!level.which(bum, ({ x }) => x < cat.x && x > cat.x - NEAR).length || !level.once()) return
  const ball = fire(level, cat, BaseballBall, -ROLLS, -RADIUS - 1)
  level.scale(ball, RADIUS / BaseballBall.box[3])
  level.place(ball, cat.x - PAW, ball.y)
  cat.animation = 1
}

export const rules = [seeAround, wakeWindows, catPlays]
