import { defineKind } from '../../engine/kind.ts'
import { stretched, Z } from '../../kinds/shape.ts'

/** A post on which the village stands. It isn't solid: swimmers pass in front of it. */
export const stilt = defineKind('stilt', stretched(Z.scenery, { picture: 'TiledCastlePlatform' }))
