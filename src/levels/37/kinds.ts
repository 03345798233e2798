import { defineKind } from '../../engine/kind.ts'
import { loop, stretched, thing, Z } from '../../kinds/shape.ts'

/** Snow on invisible ground, up to the player's ankles. Its frame is its depth. Its second animation has footprints. */
export const drift = defineKind(
  'drift',
  stretched(Z.player + 1, { thick: 16, animations: [...loop(1, 1), ...loop(1, 1)] }, [0, -10, 0, 0]),
)
export const flake = defineKind('flake', thing([-3, -3, 3, 3], 2))

/** The skeleton's friend of snow, at the end of its bridge. Its second animation gives up. */
export const snowbird = defineKind(
  'snowbird',
  thing([-40, -80, 40, 0], Z.far, { stands: true, animations: [...loop(1, 1), ...loop(2, 0.24)] }),
)
