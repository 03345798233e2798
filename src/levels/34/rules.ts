// Whoever is applauded wants to know what for.
import { star } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import { starlamp } from './kinds.ts'

/** Above the gate there is a lamp for every star: those that have been taken shine. */
const lightStars: LevelRule = (level) => {
  const lamps = level.all(starlamp)
  const taken = lamps.length - level.all(star).length
  lamps.forEach((lamp, i) => {
    lamp.animation = i < taken ? 1 : 0
  })
}

export const rules = [lightStars]
