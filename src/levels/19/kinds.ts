// The giant who sleeps under a quilt, and the sheep that feast there.
import { type Animation, defineKind } from '../../engine/kind.ts'
import { frames, loop, stretched, thing, Z } from '../../kinds/shape.ts'

/** Seconds from one breath of the giant to the next. His belly and his moustache move with it. */
export const BREATH = 4.2

const standing = (z: number = Z.scenery, animations?: readonly Animation[]) =>
  thing([-40, -80, 40, 0], z, { stands: true, ...(animations && { animations }) })

/** The giant: his feet, which twitch, a hand, his head, and his throat from below. */
export const sleeper = defineKind('sleeper', standing(Z.far, frames(2.2, 0.16, 0.16, 0.16)))
/** The giant's mouth, nose and moustache, in front of his head. */
export const snore = defineKind('snore', standing(2, loop(6, BREATH / 6)))
export const zzz = defineKind('zzz', standing(Z.scenery, loop(8, BREATH / 24)))
export const dream = defineKind('dream', standing(Z.far, loop(8, 0.13)))
export const giantHeart = defineKind('giantHeart', standing(Z.far, frames(0.8, 0.12, 0.12, 0.14)))
/** The giant's belly, on which the player rides. It is drawn behind the room below, into which it sinks. */
export const belly = defineKind('belly', stretched(-1, { solid: 'top', thick: 24 }))
/** The book over which the giant fell asleep. It goes up and down with his belly. */
export const book = defineKind('book', standing())
export const slippers = defineKind('slippers', standing())

/** A sheep that the giant has counted. Each brings something to the feast. */
export const guest = defineKind('guest', standing(Z.scenery, loop(2, 0.3)))
export const bar = defineKind('bar', standing(Z.far))
/** It hangs from its origin. */
export const garland = defineKind('garland', thing([-160, 0, 160, 40], Z.far))
/** The dark around the player while she is swallowed. */
export const gullet = defineKind('gullet', thing([-20, -20, 20, 20], 85))
