// Parts of the wreck, and signs that tell where the great slime is and when to throw.
import { defineKind } from '../../engine/kind.ts'
import { frames, loop, stretched, thing, Z } from '../../kinds/shape.ts'

/** Its second animation opens it. */
export const gunport = defineKind(
  'gunport',
  thing([-80, -60, 80, 60], Z.far, { animations: [...frames(1), { frames: [0.07, 0.07, 1], ends: true }] }),
)
/** Its second animation unfurls it. */
export const sail = defineKind(
  'sail',
  thing([-40, -80, 40, 0], Z.far, {
    stands: true,
    animations: [...frames(1), { frames: [0.12, 0.12, 0.3, 1], ends: true }],
  }),
)
export const shipWindow = defineKind('shipWindow', thing([-40, -40, 40, 40], Z.far))
/** Stern and bow, beyond the part where the player can walk. */
export const shipEnd = defineKind('shipEnd', thing([0, -80, 0, 0], Z.far, { stands: true }))
export const shipRib = defineKind('shipRib', thing([-10, -80, 10, 0], 0, { stands: true }))
/** The great slime's shadow, on the floor below it. */
export const slimeShadow = defineKind('slimeShadow', thing([-62, -10, 62, 0], Z.scenery, { stands: true }))
/** A ring that closes around the shadow. Its second animation tells the player to throw. */
export const slimeRing = defineKind(
  'slimeRing',
  thing([-62, -10, 62, 0], 38, { stands: true, animations: [...frames(1), ...frames(1)] }),
)
/** The sea in front of the keel. */
export const swell = defineKind('swell', stretched(45, { animations: loop(8, 0.16) }))
