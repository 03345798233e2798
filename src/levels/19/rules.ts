// After closing time everybody is in a bad mood: a bump costs twice as much. And one sleeps, and breathes.
import { Fly, PlayerHitBox, SlimeWalk } from '../../kinds/index.ts'
import { bumpsInto } from '../../rules/foes/enemy-stomp.ts'
import type { LevelRule } from '../../rules/level.ts'
import { hurts, takeLife } from '../../rules/player/life-bar-damage.ts'
import { BREATH, belly, book, guest, sleeper } from './kinds.ts'

/** By how many pixels a breath lifts his belly. */
const HEAVE = 110

/** How near somebody has to come to tickle his feet, or to be cheered; both are seen in what moves faster. */
const NEAR = 150

const slimeHurtsAgain: LevelRule = (level) => {
  if (bumpsInto(level, SlimeWalk) && level.once()) takeLife(level)
}

const bellyHeaves: LevelRule = (level) => {
  const turn = (2 * Math.PI) / BREATH
  const speed = (HEAVE / 2) * turn * Math.sin(level.timer('breath') * turn)
  for (const one of [...level.all(belly), ...level.all(book)]) level.send(one, 0, -speed)
}

const feetAndGuestsNotice: LevelRule = (level) => {
  const hero = level.first(PlayerHitBox)
  if (!hero) return
  for (const one of [...level.all(sleeper), ...level.all(guest)])
    one.animationSpeed = Math.abs(one.x - hero.x) < NEAR && Math.abs(one.bottom - hero.bottom) < NEAR ? 3 : 1
}

export const rules: readonly LevelRule[] = [slimeHurtsAgain, hurts(Fly), bellyHeaves, feetAndGuestsNotice]
