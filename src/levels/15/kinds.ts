// The wreck: what wakes up as its monster is beaten, and what it is made of.
import { defineKind } from '../../engine/kind.ts'
import { frames, loop, stretched, thing, Z } from '../../kinds/shape.ts'

/** The second animation of both opens them. */
export const gunport = defineKind(
  'gunport',
  thing([-80, -60, 80, 60], Z.far, { animations: [...frames(1), { frames: [0.07, 0.07, 1], ends: true }] }),
)
export const sail = defineKind(
  'sail',
  thing([-40, -80, 40, 0], Z.far, {
    stands: true,
    animations: [...frames(1), { frames: [0.12, 0.12, 0.3, 1], ends: true }],
  }),
)
export const shipWindow = defineKind('shipWindow', thing([-40, -40, 40, 40], Z.far))
/** Stern and bow, beyond what can be walked on. */
export const shipEnd = defineKind('shipEnd', thing([0, -80, 0, 0], Z.far, { stands: true }))
export const shipRib = defineKind('shipRib', thing([-10, -80, 10, 0], 0, { stands: true }))
/** Of the great slime, on the floor: there it will come down. */
export const slimeShadow = defineKind('slimeShadow', thing([-62, -10, 62, 0], Z.scenery, { stands: true }))
/** It closes around the shadow until it is time to throw. The second animation says so. */
export const slimeRing = defineKind(
  'slimeRing',
  thing([-62, -10, 62, 0], 38, { stands: true, animations: [...frames(1), ...frames(1)] }),
)
/** The sea in front of the keel. */
export const swell = defineKind('swell', stretched(45, { animations: loop(8, 0.16) }))
