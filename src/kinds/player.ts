// The player's character Brinco, the balls that she throws, and her companion.
import { type CharacterValues, defineKind } from '../engine/kind.ts'
import { frames, loop, thing, Z } from './shape.ts'

/** How the player moves, in pixels and seconds; `played` has times in steps. Every level is built for these values. */
export const HERO: CharacterValues = {
  gravity: 1300,
  /** Makes jumps 246 px high and 307 px long. */
  jumpSpeed: 800,
  maxFallSpeed: 1000,
  maxSpeed: 250,
  acceleration: 1900,
  climbSpeed: 150,
  reach: 16,
  played: { afterEdge: 5, beforeLanding: 6, hop: 350, afterLettingGo: 15 },
}

/** The values that change while the player swims. */
export const SWIMMER = { gravity: 600, jumpSpeed: 300, maxFallSpeed: 100, maxSpeed: 100 }

/** The speed of her balls in pixels a second. They fly level. */
export const BALL_SPEED = 690

// The player is two things: an unseen body that moves, and a sprite that is drawn and touches other things. A rule puts
// the sprite 12 px to the left of the body. There it covers the body, and reaches 1 px lower to touch the floor.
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
      // swimming: rules slow this animation down to a fifth
      ...frames(0.024, 0.06, 0.024, 0.024, 0.024, 0.032),
    ],
  }),
)
export const BaseballBall = defineKind(
  'BaseballBall',
  thing([-88, -88, 88, 88], Z.player, { role: 'ball', shot: true, animations: loop(4, 0.04) }),
)

/** The companion: a tin kettle on two legs. It obeys the same keys as the player. */
export const robot = defineKind(
  'robot',
  thing([-25, -35, 25, 55], Z.player, {
    role: 'companion',
    stands: true,
    character: HERO,
    animations: [{ frames: [0.7, 0.6, 0.12, 0.6] }, ...loop(8, 0.08), ...loop(1, 1)],
  }),
)
