// Kinds for a hall that burns every six seconds, and in which only glass protects the player.
import { defineKind } from '../../engine/kind.ts'
import { loop, stretched, thing, Z } from '../../kinds/shape.ts'

/** Seconds from one fire to the next, with the step on which the clock goes back to 0. */
const ROUND = 361 / 60

/** A bell of glass, or a whole gallery. Its hit box is higher than the glass: a player who jumps below is safe, too. */
export const capsule = defineKind('capsule', stretched(Z.near, {}, [12, -50, 12, 0]))
/** A curtain of fire over the whole view. */
export const flamescreen = defineKind('flamescreen', thing([-640, -360, 640, 360], 85, { animations: loop(4, 0.14) }))
/** Small flames that lick up from below in the last second before the fire. */
export const kindling = defineKind(
  'kindling',
  thing([-640, 60, 640, 360], 84, { animations: [{ frames: [4, 0.25, 0.25, 0.25, ROUND - 4.75] }] }),
)
export const timefire = defineKind('timefire', thing([0, 0, 0, 0], 90, { animations: loop(24, ROUND / 24) }))
export const firerealtime = defineKind('firerealtime', thing([0, 0, 0, 0], 100, { picture: '' }))

/** A clock whose hand turns once from one fire to the next. */
export const fireClock = defineKind('fireClock', thing([-78, -78, 78, 150], Z.far, { stands: true }))
export const clockHand = defineKind(
  'clockHand',
  thing([-50, -50, 50, 150], Z.far, { stands: true, animations: loop(24, ROUND / 24) }),
)
