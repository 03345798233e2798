// A boss, what protects him, and his life bar. The bar is there from the start, and shown once the player has met him.
import { defineKind } from '../engine/kind.ts'
import { frames, stretched, thing, Z } from './shape.ts'

export const piranhaboss = defineKind(
  'piranhaboss',
  thing([-75, -130, 75, 135], Z.foe, {
    role: 'boss',
    stands: true,
    animations: frames(0.5, 0.2, 0.4, 0.12, 0.3, 0.35, 0.1, 0.3),
  }),
)
/** A hedge of dead thorns that stops balls. */
export const bossprotector = defineKind('bossprotector', stretched(Z.platform, { solid: 'all' }))

/** The boss's life bar. Its width is the life that is left, as with the player's. */
export const bosslife = defineKind('bosslife', thing([0, 0, 0, 0], 100, { role: 'bossLife' }))
export const bosslifeBack = defineKind('bosslifeBack', stretched(90, { role: 'bossLife' }))
