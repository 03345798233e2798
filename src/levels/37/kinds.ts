import { defineKind } from '../../engine/kind.ts'
import { loop, stretched, thing, Z } from '../../kinds/shape.ts'

/** Snow on unseen ground, up to her ankles. Its frame tells how deep it is; the second animation has been walked on. */
export const drift = defineKind(
  'drift',
  stretched(Z.player + 1, { thick: 16, animations: [...loop(1, 1), ...loop(1, 1)] }, [0, -10, 0, 0]),
)
export const flake = defineKind('flake', thing([-3, -3, 3, 3], 2))

/** It stands at the end of the marksman's bridge. The second animation gives up. */
export const snowbird = defineKind(
  'snowbird',
  thing([-40, -80, 40, 0], Z.far, { stands: true, animations: [...loop(1, 1), ...loop(2, 0.24)] }),
)
