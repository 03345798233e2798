// After closing time foes are in a bad mood: bumping into one costs twice as much life. And the giant breathes.
import { Fly, PlayerHitBox, SlimeWalk } from '../../kinds/index.ts'
import { bumpsInto } from '../../rules/foes/enemy-stomp.ts'
import type { LevelRule } from '../../rules/level.ts'
import { hurts, takeLife } from '../../rules/player/life-bar-damage.ts'
import { BREATH, belly, book, guest, gullet, sleeper } from './kinds.ts'

/** Pixels by which a breath lifts the giant's belly. */
const HEAVE = 110

/** Pixels within which the player tickles the giant's feet, and the sheep cheer her: both then move faster. */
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

/** Pixels that the player can't run in a step: if she is so far from where she was, she has been swallowed. */
const FAR = 500
/** The factor by which the dark grows on each step: so it opens around the player. */
const OPENS = 1.1
/** The scale at which the dark begins to fade. */
const FADES = 5
/** The scale at which the dark is gone. */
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
