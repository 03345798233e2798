// What the player's body does, and where she is drawn for it. The rules say whether she stands, flies, runs or swims;
// how she falls, turns, climbs and keeps her balance is found here.
import type { Body, Thing } from '../../engine/thing.ts'
import type { World } from '../../engine/world.ts'

/** A frame of one of her pictures. */
export type Move = readonly [picture: string, frame: number, animation?: number]

/** The animations that the rules know, without that of running. */
export const [STANDING, IN_THE_AIR, SWIMMING] = [0, 1, 3]
/** How far below her origin her feet are. */
export const FEET = 55
/** The frames in which she sways on the last of the ground, with the drop ahead of her or behind her. */
const SWAYS = { ahead: [0, 1, 2, 1], behind: [3, 3, 4, 4] }
/** Steps for which she sways one way. */
const SWAY = 9
/** Where a step up or down is lower than this, in pixels, the ground goes on for her. */
const STEP = 9
/** She sways where the ground ends nearer to her middle than this, in pixels. */
const SURE = 9
/** How far from her middle the foot is that she stands on then, in pixels. */
const SOLES = { ahead: 5, behind: 2 }
/** Pixels a step at which she moves to firm ground. */
const SHUFFLE = 3
/** Pixels a step at which she moves to a rope that she has caught. */
const PULL = 10

/** When she turns, she still slides back below this speed ahead, in pixels a second. */
const SLIDES = -90
/** Below this one she pushes herself off. */
const PUSHES = 60
/** Pixels a second from which on she falls, and isn't just at the top of a jump. */
const FALLS = 170
/** Pixels a second at which she has fallen deeper than she can jump: she struggles. */
const PLUNGES = 830
/** Pixels that she falls between two struggles. */
const STRUGGLE = 50
/** Pixels that she climbs with each hand. */
const HAND = 17
/** How far beside her she reaches for a ladder, in pixels. */
const HOLD = 44
/** Steps without a move after which she looks round on a ladder. */
const HANGS = 14

/**
 * Tells her move, if there is a better frame for it than that of the rules, how far beside her box she is drawn, and at
 * how many pixels a step she gets there. `wasVx` is her speed at the last step, `idle` counts steps without a move.
 */
export function moveOf(world: World, sprite: Thing, body: Body, wasVx: number, idle: number) {
  const ladders = body.state === 'climbing' ? laddersAt(world, sprite) : []
  if (ladders.length) return { move: climb(sprite, ladders, idle), aside: besideOf(sprite, ladders), speed: PULL }
  const edge = body.state === 'floor' && !body.vx ? balance(world, sprite, idle) : undefined
  return { move: run(sprite, body, wasVx) ?? edge?.move, aside: edge?.aside ?? 0, speed: SHUFFLE }
}

function run({ animation, frame, flip, y }: Thing, { state, vx, vy }: Body, wasVx: number): Move | undefined {
  const way = flip ? -1 : 1
  const gains = (vx - wasVx) * way
  if (animation === SWIMMING) return ['PlayerSwim', frame]
  if (animation === IN_THE_AIR) {
    if (vy > PLUNGES) return ['PlayerFall', 1 + (Math.floor(y / STRUGGLE) & 1)]
    if (vy > FALLS) return ['Player', 2, IN_THE_AIR]
    return vy > -FALLS ? ['PlayerFall', 0] : undefined
  }
  if (state !== 'floor') return
  if (gains < 0 && vx * way > 0) return ['PlayerSkid', 2]
  return gains > 0 && vx * way < PUSHES ? ['PlayerSkid', vx * way < SLIDES ? 0 : 1] : undefined
}

/** One pixel of ground carries her: then she sways, and has to be drawn beside her box to stand on it. */
function balance({ ledges, solids }: World, { x, left, right, bottom, flip }: Thing, idle: number) {
  const near = [...solids.column(solids.at(left)), ...solids.column(solids.at(right)), ...ledges]
  const floors = near.filter((floor) => Math.abs(floor.top - bottom) < STEP && floor.left < right && floor.right > left)
  const toLeft = x - Math.min(...floors.map((floor) => floor.left))
  const toRight = Math.max(...floors.map((floor) => floor.right)) - x
  const ground = Math.min(toLeft, toRight)
  if (!floors.length || ground > SURE) return
  const drop = toLeft < toRight !== flip ? 'behind' : 'ahead'
  const move: Move = ['PlayerTeeter', SWAYS[drop][Math.floor(idle / SWAY) & 3] ?? 0]
  const aside = Math.max(0, SOLES[drop] - ground)
  return { move, aside: toLeft < toRight ? aside : -aside }
}

const laddersAt = ({ climbables }: World, { x, y, top: head }: Thing) =>
  climbables.filter(
    ({ left, right, top, bottom }) => left < x + HOLD && right > x - HOLD && top < y + FEET && bottom > head,
  )

/** Hand over hand; where the ladder ends she pulls herself up, and at last she stands on it. */
function climb({ y }: Thing, ladders: readonly Thing[], idle: number): Move {
  const above = y - Math.min(...ladders.map(({ top }) => top))
  if (above < 2 - FEET) return ['Player', 0]
  if (above < 40) return ['PlayerClimb', above < -4 ? 6 : 5]
  return ['PlayerClimb', idle > HANGS ? 4 : Math.floor(-y / HAND) & 3]
}

/** How far it is to where she can hold the thinnest of these ladders with both hands. */
function besideOf({ x }: Thing, ladders: readonly Thing[]): number {
  const thinnest = ladders.reduce((a, b) => (b.width < a.width ? b : a))
  const room = Math.max(0, thinnest.width / 2 - HAND)
  return Math.max(thinnest.x - room, Math.min(thinnest.x + room, x)) - x
}
