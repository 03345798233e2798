// What carries or stops characters: ground, platforms, blocks, springs, water, ladders. And the markers for patrols.
import { defineKind } from '../engine/kind.ts'
import { frames, loop, stretched, thing, walker, Z } from './shape.ts'

export const TiledGrassPlatform = defineKind('TiledGrassPlatform', stretched(Z.ground, { solid: 'all' }))
export const TiledCastlePlatform = defineKind('TiledCastlePlatform', stretched(Z.ground, { solid: 'all' }))
export const TiledCastlePlatform2 = defineKind('TiledCastlePlatform2', stretched(Z.ground, { solid: 'all' }))
/** Ground that some levels hide until a switch shows it: balls pass until then. Also a cover against a boss. */
export const TiledGrassPlatform2 = defineKind('TiledGrassPlatform2', stretched(Z.ground, { solid: 'all' }))
export const Platform = defineKind('Platform', stretched(Z.platform, { solid: 'all', thick: 24 }))
export const tubo = defineKind('tubo', stretched(Z.platform, { solid: 'all' }))
export const Jumpthru = defineKind('Jumpthru', stretched(Z.platform, { solid: 'top', thick: 16 }))

const moving = stretched(Z.platform, { needs: 'sending', solid: 'top', thick: 24, animations: loop(4, 0.2) })
export const MovingPlatform = defineKind('MovingPlatform', moving)
/** A lift: it moves up and down. */
export const MovingPlatform2 = defineKind('MovingPlatform2', moving)
export const minecart = defineKind(
  'minecart',
  thing([-60, -32, 60, 40], Z.platform, {
    needs: 'turning',
    stands: true,
    solid: 'top',
    character: { ...walker(150), acceleration: 600 },
    animations: loop(4, 0.07),
  }),
)

/** A cracked slab. It vanishes when the player touches it. */
export const dieground = defineKind(
  'dieground',
  thing([-60, -20, 60, 20], Z.platform, { solid: 'all', animations: loop(4, 0.3) }),
)
/** A cracked crate. One ball breaks it and so opens a way for the player. */
export const breakblock = defineKind(
  'breakblock',
  thing([-50, -50, 50, 50], Z.platform, { stands: true, solid: 'all' }),
)
/** A walnut with iron hoops: it swallows balls and never breaks. */
export const nut = defineKind(
  'nut',
  thing([-54, -54, 54, 56], Z.platform, {
    stands: true,
    solid: 'all',
    animations: frames(2.6, 0.1, 0.1, 0.1),
  }),
)
/** A spring. It throws the player up when she touches it, and isn't solid. */
export const trampoline = defineKind(
  'trampoline',
  thing([-54, -46, 54, 50], Z.platform, { stands: true, animations: loop(4, 0.22) }),
)
/** The player swims in it. In some worlds it takes life. */
export const water = defineKind('water', stretched(36, { role: 'water', animations: loop(8, 0.12) }))
export const Ladder = defineKind('Ladder', stretched(Z.ladder, { climbed: true }))
export const ROPE = defineKind('ROPE', stretched(9, { climbed: true }))

/** An unseen marker. It sends foes and platforms that touch it to the left, lifts and monkeys up. */
export const GoLeft = defineKind('GoLeft', stretched(Z.near, { picture: '' }))
/** An unseen marker. It sends foes and platforms that touch it to the right, lifts and monkeys down. */
export const GoRight = defineKind('GoRight', stretched(Z.near, { picture: '' }))
