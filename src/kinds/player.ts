// Brinco, and what she throws.
import { type CharacterValues, defineKind } from '../engine/kind.ts'
import { loop, thing, Z } from './shape.ts'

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

/** Her balls fly level, in pixels a second. */
export const BALL_SPEED = 690

// The sprite is put 12 px to the left of the body and covers it. It reaches 1 px lower, so that it feels the floor.
export const PlayerHitBox = defineKind(
  'PlayerHitBox',
  thing([-37, -35, 13, 55], Z.player, { letter: 'P', stands: true, character: HERO, picture: '' }),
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
    ],
  }),
)
export const BaseballBall = defineKind(
  'BaseballBall',
  thing([-88, -88, 88, 88], Z.player, { role: 'ball', shot: true, animations: loop(4, 0.04) }),
)
