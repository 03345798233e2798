// The giant under the quilt. All of him keeps the time of his breath.
import { defineKind } from '../../engine/kind.ts'
import { frames, loop, stretched, thing, Z } from '../../kinds/shape.ts'

/** Seconds from one breath to the next. */
export const BREATH = 4.2

const part = (z: number, animations: ReturnType<typeof loop>) =>
  thing([-40, -80, 40, 0], z, { stands: true, animations })

/** His animations are feet, hand and head. */
export const sleeper = defineKind(
  'sleeper',
  part(Z.far, [...frames(2.2, 0.16, 0.16, 0.16), ...loop(1, 1), ...loop(1, 1)]),
)
export const snore = defineKind('snore', part(2, loop(6, BREATH / 6)))
export const zzz = defineKind('zzz', part(Z.scenery, loop(8, BREATH / 24)))
export const giantHeart = defineKind('giantHeart', part(Z.far, frames(0.8, 0.12, 0.12, 0.14)))
export const slippers = defineKind('slippers', part(Z.scenery, loop(1, 1)))
/** It lies on his belly, and goes up and down with it. */
export const book = defineKind('book', part(Z.scenery, loop(1, 1)))
/** The sheep that he has counted: each animation has brought something else. */
export const guest = defineKind('guest', part(Z.scenery, [...loop(2, 0.3), ...loop(2, 0.3), ...loop(2, 0.3)]))
export const bar = defineKind('bar', part(Z.far, loop(1, 1)))
/** It hangs from its origin. */
export const garland = defineKind('garland', thing([-160, 0, 160, 40], Z.far))
/** It lies behind the room below it, into which it sinks. */
export const belly = defineKind('belly', stretched(-1, { solid: 'top', thick: 24 }))
