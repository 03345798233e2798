import { defineKind } from '../../engine/kind.ts'
import { stretched, Z } from '../../kinds/shape.ts'

/** What the village stands on; swimmers pass behind it. */
export const stilt = defineKind('stilt', stretched(Z.scenery, { picture: 'TiledCastlePlatform' }))
