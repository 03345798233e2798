import { defineKind } from '../../engine/kind.ts'
import { cat } from '../../kinds/index.ts'
import { stretched, thing, Z } from '../../kinds/shape.ts'

/** A house front. */
export const front = defineKind('front', stretched(0))
/** A window that is dark until the switch is pressed. */
export const pane = defineKind(
  'pane',
  thing([-16, -16, 16, 16], Z.far, { animations: [{ frames: [0.5, 0.07, 0.16, 1], ends: true }] }),
)
/** A cat's eyes: all that can be seen of it in the dark. */
export const eyeshine = defineKind('eyeshine', { ...cat, z: 86 })
/** A cat that has found a ball. Its second animation throws it. */
export const playful = defineKind('playful', {
  ...cat,
  animations: [...(cat.animations ?? []), { frames: [0.7, 1], ends: true }],
})
/** The dark around the player, with a clear place in the middle. */
export const night = defineKind('night', thing([-20, -20, 20, 20], 85))
/** The rails of the funicular. */
export const rails = defineKind('rails', stretched(Z.far, { picture: 'trestle' }))
