import { defineKind } from '../../engine/kind.ts'
import { loop, thing, Z } from '../../kinds/shape.ts'

/** A thing in the castle. With `flicker` it has two animations: dark, and lit with so many frames. */
const inside = (z: number, flicker?: number) =>
  thing([-20, -20, 20, 0], z, { stands: true, ...(flicker && { animations: [...loop(1, 1), ...loop(flicker, 0.14)] }) })

export const candles = defineKind('candles', inside(Z.scenery, 4))
export const chandelier = defineKind('chandelier', inside(Z.far, 4))
export const casement = defineKind('casement', inside(Z.far, 1))
export const furniture = defineKind('furniture', inside(Z.far + 1))
/** Its ropes hang from above the picture. */
export const swing = defineKind('swing', thing([-56, 0, 56, 16], Z.platform, { solid: 'top' }))
/** It is solid, and closes a room. */
export const wardrobe = defineKind('wardrobe', thing([-40, -176, 40, 0], Z.platform, { stands: true, solid: 'all' }))
