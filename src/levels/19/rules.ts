// After closing time everybody is in a bad mood: a bump costs twice as much. And one sleeps, and breathes.
import { Fly, SlimeWalk } from '../../kinds/index.ts'
import { bumpsInto } from '../../rules/foes/enemy-stomp.ts'
import type { LevelRule } from '../../rules/level.ts'
import { hurts, takeLife } from '../../rules/player/life-bar-damage.ts'
import { BREATH, belly, book } from './kinds.ts'

/** By how many pixels a breath lifts his belly. */
const HEAVE = 110

const slimeHurtsAgain: LevelRule = (level) => {
  if (bumpsInto(level, SlimeWalk) && level.once()) takeLife(level)
}

const bellyHeaves: LevelRule = (level) => {
  const turn = (2 * Math.PI) / BREATH
  const speed = (HEAVE / 2) * turn * Math.sin(level.timer('breath') * turn)
  for (const one of [...level.all(belly), ...level.all(book)]) level.send(one, 0, -speed)
}

export const rules: readonly LevelRule[] = [slimeHurtsAgain, hurts(Fly), bellyHeaves]
