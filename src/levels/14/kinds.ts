import { defineKind } from '../../engine/kind.ts'
import { loop, thing, Z } from '../../kinds/shape.ts'

const inside = (z: number, flicker?: number) =>
  thing([-20, -20, 20, 0], z, { stands: true, ...(flicker && { animations: [...loop(1, 1), ...loop(flicker, 0.14)] }) })

// out, and alight
export const candles = defineKind('candles', inside(Z.scenery, 4))
export const chandelier = defineKind('chandelier', inside(Z.far, 4))
export const casement = defineKind('casement', inside(Z.far, 1))
export const furniture = defineKind('furniture', inside(Z.far + 1))
/** It hangs from where nobody sees. */
export const swing = defineKind('swing', thing([-56, 0, 56, 16], Z.platform, { solid: 'top' }))
/** It closes a room. */
export const wardrobe = defineKind('wardrobe', thing([-40, -176, 40, 0], Z.platform, { stands: true, solid: 'all' }))
