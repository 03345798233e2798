// Without light nobody sees far.
import type { Kind } from '../../engine/kind.ts'
import {
  blacklight,
  GoLeft,
  GoRight,
  MovingPlatform,
  MovingPlatform2,
  Player,
  PlayerHitBox,
} from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import { night, pane } from './kinds.ts'

/** How fast the light spreads from the switch, and when it has reached the edges of the picture. */
const SPREADS = 1.022
const EVERYWHERE = 9
/** The track's rise for each pixel to the right. */
const SLOPE = 350 / 570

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

/** Lift and funicular leave when somebody stands on them. */
const waitBelow =
  (station: Kind, platform: Kind): LevelRule =>
  (level) => {
    const riders = level.contact(PlayerHitBox, platform)?.a ?? []
    for (const car of level.contact(station, platform)?.b ?? [])
      if (!riders.some(({ bottom }) => bottom < car.top + 1)) level.send(car, 0, 0)
  }

const climbTrack: LevelRule = (level) => {
  for (const car of level.all(MovingPlatform))
    if (car.forceY !== -car.forceX * SLOPE) level.send(car, car.forceX, -car.forceX * SLOPE)
}

export const rules = [
  seeAround,
  wakeWindows,
  waitBelow(GoLeft, MovingPlatform2),
  waitBelow(GoRight, MovingPlatform),
  climbTrack,
]
