// Whoever is applauded wants to know what for.
import { confeti, star } from '../../kinds/index.ts'
import { about } from '../../rules/level.ts'
import { starlamp } from './kinds.ts'

/** Where paper bursts all over the picture: to the side of its middle, and how high. */
const BURSTS = [
  [-430, 250],
  [-220, 130],
  [0, 210],
  [220, 130],
  [430, 250],
] as const

/** On the screen there is a lamp for every star: those that have been taken shine. With the last one the whole fair cheers. */
const lightStars = about(starlamp, (level) => {
  const lamps = level.all(starlamp)
  const taken = lamps.length - level.all(star).length
  lamps.forEach((lamp, i) => {
    lamp.animation = i < taken ? 1 : 0
  })
  if (taken < lamps.length || !level.once()) return
  for (const [aside, y] of BURSTS) level.create(confeti, level.cameraX + aside, y)
})

export const rules = [lightStars]
