import { defineKind } from '../../engine/kind.ts'
import { frames, loop, stretched, thing, Z } from '../../kinds/shape.ts'

/** The boss: a bull's-eye on a stand. His second animation shows a hit. */
export const target = defineKind(
  'NewObject9',
  thing([-60, -64, 60, 100], Z.foe, {
    role: 'boss',
    stands: true,
    animations: [...frames(1.6, 1.2, 0.9, 0.5, 0.8, 1), ...loop(2, 0.18)],
  }),
)

/** The roof of the target's booth. It is removed with him: a player who stands on it falls into the portal. */
export const boothRoof = defineKind(
  'boothRoof',
  stretched(Z.platform, { solid: 'top', thick: 16, picture: 'Jumpthru' }),
)

/** A steel plate over each counter of the booth. The index of its animation counts the hits from its side. */
export const shutter = defineKind(
  'shutter',
  thing([-18, 0, 18, 92], Z.platform + 1, { animations: [0, 1, 2, 3].flatMap(() => loop(1, 1)) }),
)

// Scenery of the shooting gallery. It neither stops nor hurts the player.
/** The second animation falls over. */
export const tinDuck = defineKind(
  'tinDuck',
  thing([-40, -80, 40, 0], Z.scenery, {
    stands: true,
    animations: [...loop(4, 0.3), { frames: [0.05, 0.05, 0.08, 1], ends: true }],
  }),
)
/** The second animation is lit. */
export const lanterns = defineKind(
  'lanterns',
  thing([-150, 0, 150, 60], Z.far, { animations: [...loop(1, 1), ...loop(2, 0.4)] }),
)
export const booth = defineKind('booth', thing([-110, -184, 110, 0], Z.far, { stands: true }))
export const stripedPole = defineKind('stripedPole', stretched(Z.far))
/** It covers the whole gallery, just above the height that the player can reach. */
export const awning = defineKind('awning', stretched(Z.platform))
/** Painted boards in front of the ducks and behind them. They splash like water. */
export const waves = defineKind('waves', stretched(36, { role: 'water' }))
/** It hangs from its origin. The second animation shakes and drips. */
export const chute = defineKind('chute', thing([-30, 0, 30, 90], 38, { animations: [...loop(1, 1), ...loop(2, 0.17)] }))
