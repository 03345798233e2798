// Without light nobody sees far.
import { BaseballBall, blacklight, bum, Player } from '../../kinds/index.ts'
import { fire } from '../../rules/foes/fire.ts'
import type { LevelRule } from '../../rules/level.ts'
import { night, pane, playful } from './kinds.ts'

/** How fast the light spreads from the switch, and when it has reached the edges of the picture. */
const SPREADS = 1.022
const EVERYWHERE = 9

/** The clear place in the dark goes where the player goes. With the light it opens over the city. */
const seeAround: LevelRule = (level) => {
  const dark = level.first(night)
  const hero = level.first(Player)
  if (!dark || !hero) return
  if (level.first(blacklight)) level.place(dark, hero.x, hero.y)
  else if (dark.scaleX < EVERYWHERE) level.scale(dark, SPREADS)
  else level.remove(dark)
}

/** Windows come on where the player looks, each in its own time. */
const wakeWindows: LevelRule = (level) => {
  if (level.first(blacklight)) return
  for (const sleeper of level.all(pane)) {
    const away = level.away(sleeper)
    if (sleeper.animationSpeed || away > 1.3) continue
    const patience = ((sleeper.x * 7 + sleeper.y * 3) % 11) / 11
    sleeper.animationSpeed = 1 / (0.3 + 1.4 * away + patience)
  }
}

/** How far a cat reaches for a mine, and from how far below she is seen coming. */
const NEAR = 200
const COMING = 70
/** Where its ball lies, and how fast it rolls. It must not touch the roof, which would stop it. */
const PAW = 44
const ROLLS = 160
const RADIUS = 10

/** Whoever rides up to the roofs sees what a mine does before she meets one. */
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
