// What carries, stops and lifts.
import { defineKind } from '../engine/kind.ts'
import { loop, stretched, thing, walker, Z } from './shape.ts'

export const TiledGrassPlatform = defineKind('TiledGrassPlatform', stretched(Z.ground, { letter: '#', solid: 'all' }))
export const TiledCastlePlatform = defineKind('TiledCastlePlatform', stretched(Z.ground, { letter: '%', solid: 'all' }))
export const TiledCastlePlatform2 = defineKind(
  'TiledCastlePlatform2',
  stretched(Z.ground, { letter: 'W', solid: 'all' }),
)
export const Platform = defineKind('Platform', stretched(Z.platform, { letter: '=', solid: 'all', thick: 24 }))
export const tubo = defineKind('tubo', stretched(Z.platform, { letter: 'T', solid: 'all' }))
export const Jumpthru = defineKind('Jumpthru', stretched(Z.platform, { letter: '_', solid: 'top', thick: 16 }))

const moving = (letter: string) =>
  stretched(Z.platform, { letter, needs: 'sending', solid: 'top', thick: 24, animations: loop(4, 0.2) })
export const MovingPlatform = defineKind('MovingPlatform', moving('m'))
/** A lift. */
export const MovingPlatform2 = defineKind('MovingPlatform2', moving('l'))
export const minecart = defineKind(
  'minecart',
  thing([-60, -32, 60, 40], Z.platform, {
    letter: 'c',
    needs: 'turning',
    stands: true,
    solid: 'top',
    character: { ...walker(150), acceleration: 600 },
    animations: loop(4, 0.07),
  }),
)

/** A cracked slab. */
export const dieground = defineKind(
  'dieground',
  thing([-60, -20, 60, 20], Z.platform, { letter: 'd', solid: 'all', animations: loop(4, 0.3) }),
)
/** A cracked crate: one ball opens a way for the player. */
export const breakblock = defineKind(
  'breakblock',
  thing([-50, -50, 50, 50], Z.platform, { letter: 'X', stands: true, solid: 'all' }),
)
export const Ladder = defineKind('Ladder', stretched(Z.ladder, { letter: 'H', climbed: true }))

/** They turn whatever touches them, and nobody sees them. */
export const GoLeft = defineKind('GoLeft', stretched(Z.near, { letter: '<', picture: '' }))
export const GoRight = defineKind('GoRight', stretched(Z.near, { letter: '>', picture: '' }))
