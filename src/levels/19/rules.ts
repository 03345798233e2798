// After closing time everybody is in a bad mood: a bump costs twice as much. And one sleeps, and breathes.
import { Fly, PlayerHitBox, SlimeWalk } from '../../kinds/index.ts'
import { bumpsInto } from '../../rules/foes/enemy-stomp.ts'
import type { LevelRule } from '../../rules/level.ts'
import { hurts, takeLife } from '../../rules/player/life-bar-damage.ts'
import { BREATH, belly, book, guest, gullet, sleeper } from './kinds.ts'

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

/** Nobody runs that far in a step: so she has been swallowed. */
const FAR = 500
/** How fast the dark opens around her, how wide it is as it begins to fade, and when it is gone. */
const OPENS = 1.1
const FADES = 5
const OPEN = 16

const gulps: LevelRule = (level) => {
  const hero = level.first(PlayerHitBox)
  const dark = level.first(gullet)
  if (!hero || !dark) return
  if (Math.abs(hero.x - dark.x) > FAR) {
    dark.visible = true
    level.device.play('gulp', 100)
  }
  if (dark.visible) {
    level.scale(dark, OPENS)
    dark.opacity = 255 * Math.min(1, (OPEN - dark.scaleX) / (OPEN - FADES))
    dark.visible = dark.scaleX < OPEN
  }
  level.place(dark, hero.x, hero.y)
}

export const rules: readonly LevelRule[] = [slimeHurtsAgain, hurts(Fly), bellyHeaves, feetAndGuestsNotice, gulps]
