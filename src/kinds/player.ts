// Brinco, what she throws, and who goes with her.
import { type CharacterValues, defineKind } from '../engine/kind.ts'
import { frames, loop, thing, Z } from './shape.ts'

/** How she moves: pixels, seconds, and steps of a sixtieth of a second. Every level is built for these values. */
export const HERO: CharacterValues = {
  gravity: 1300,
  /** 246 px high, 307 px long */
  jumpSpeed: 800,
  maxFallSpeed: 1000,
  maxSpeed: 250,
  acceleration: 1900,
  climbSpeed: 150,
  reach: 16,
  played: { afterEdge: 5, beforeLanding: 6, hop: 350, afterLettingGo: 15 },
}

/** The same in water. */
export const SWIMMER = { gravity: 600, jumpSpeed: 300, maxFallSpeed: 100, maxSpeed: 100 }

/** Her balls fly level, in pixels a second. */
export const BALL_SPEED = 690

// She is two things: rules ask the unseen body how she moves, and the sprite what she touches. That is put 12 px to the
// left of the body and covers it. It reaches 1 px lower, so that it feels the floor.
export const PlayerHitBox = defineKind(
  'PlayerHitBox',
  thing([-37, -35, 13, 55], Z.player, { stands: true, character: HERO, picture: '' }),
)
export const Player = defineKind(
  'Player',
  thing([-25, -35, 25, 56], Z.player, {
    role: 'hero',
    stands: true,
    animations: [
      { frames: [0.7, 0.6, 0.12, 0.6] },
      { frames: [0.09, 0.5, 1], ends: true },
      { frames: Array(8).fill(0.055) },
      // rules slow a swimmer down to a fifth
      ...frames(0.024, 0.06, 0.024, 0.024, 0.024, 0.032),
    ],
  }),
)
export const BaseballBall = defineKind(
  'BaseballBall',
  thing([-88, -88, 88, 88], Z.player, { role: 'ball', shot: true, animations: loop(4, 0.04) }),
)

/** A tin kettle on two legs that does whatever its friend does. */
export const robot = defineKind(
  'robot',
  thing([-25, -35, 25, 55], Z.player, {
    role: 'companion',
    stands: true,
    character: HERO,
    animations: [{ frames: [0.7, 0.6, 0.12, 0.6] }, ...loop(8, 0.08), ...loop(1, 1)],
  }),
)
