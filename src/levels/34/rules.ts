// Shows how many stars the player has taken, and celebrates the last one.
import { confeti, star } from '../../kinds/index.ts'
import { about } from '../../rules/level.ts'
import { starlamp } from './kinds.ts'

/** Where paper bursts: pixels to the right of the picture's middle, and from its upper edge. */
const BURSTS = [
  [-430, 250],
  [-220, 130],
  [0, 210],
  [220, 130],
  [430, 250],
] as const

/** The screen has a lamp for every star, which shines once the star is taken. With the last one, paper bursts. */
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
