import { defineKind } from '../../engine/kind.ts'
import { loop, stretched, thing, Z } from '../../kinds/shape.ts'

/** It kills the player, and takes life from the chaser. */
export const bomb = defineKind(
  'bomb',
  thing([-24, -34, 24, 50], Z.foe, { role: 'fire', stands: true, explosive: true, animations: loop(4, 0.1) }),
)
export const giantball = defineKind('giantball', thing([-92, -92, 92, 92], Z.scenery, { stands: true }))
/** The paint that splashes out of a giant ball. */
export const paint = defineKind(
  'paint',
  thing([-20, -20, 20, 20], Z.near, { animations: [{ frames: [0.05, 0.06, 0.07, 0.08, 0.09, 0.1, 1], ends: true }] }),
)
/** The rails of the trams. */
export const trestle = defineKind('trestle', stretched(Z.far))
/** It looks like `blacklight`, but the windows of houses can light up in it: they do when the chaser has fallen. */
export const dusk = defineKind('dusk', stretched(4, { picture: 'blacklight' }))
