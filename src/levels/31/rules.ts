// Without light nobody sees far.
import { blacklight, Player } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import { night, pane } from './kinds.ts'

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

export const rules = [seeAround, wakeWindows]
