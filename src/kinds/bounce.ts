// Lets a thing bounce off others: the side that it hits reflects its lasting speed. No kind in the game has this
// behaviour, and no rule calls it.
import { type Behavior, type BehaviorData, registerBehavior } from '../engine/behavior.ts'
import { type Thing, touch } from '../engine/thing.ts'

const DEGREES = 180 / Math.PI

export class Bounce implements Behavior {
  /** The owner's place at its last bounce. */
  OldX = 0
  OldY = 0
  /** The direction in which it moved before its last bounce, in degrees. */
  OldForceAngle = 0
  /** The speed at which it moved before its last bounce, in pixels a second. */
  OldForceLength = 0
  /** The direction in which the obstacle's side faced at the last bounce, in degrees. */
  NormalAngle = 0

  /** The owner touches an obstacle on this step. */
  private touches = false
  /** The owner touched one on the step before, so it doesn't bounce again. */
  private touched = false
  private readonly owner: Thing

  constructor(owner: Thing) {
    this.owner = owner
  }

  beforeRules() {
    this.touched = this.touches
    this.touches = false
  }

  update(before: BehaviorData, now: BehaviorData) {
    for (const name of ['OldX', 'OldY', 'OldForceAngle', 'OldForceLength', 'NormalAngle'] as const) {
      const value = now[name]
      if (value !== undefined && value !== before[name]) this[name] = value
    }
    return true
  }

  BounceOff(Obstacle: readonly Thing[]) {
    const { owner } = this
    const hit = Obstacle.find((thing) => thing !== owner && touch(thing, owner))
    if (!hit) return
    this.touches = true
    if (this.touched) return

    const [x, y] = sideTowards(hit, owner)
    const { forceX, forceY } = owner
    this.OldX = owner.x
    this.OldY = owner.y
    this.OldForceAngle = Math.atan2(forceY, forceX) * DEGREES
    this.OldForceLength = Math.hypot(forceX, forceY)
    this.NormalAngle = Math.atan2(y, x) * DEGREES
    const into = forceX * x + forceY * y
    if (into >= 0) return
    owner.forceX -= 2 * into * x
    owner.forceY -= 2 * into * y
  }
}

/** Finds the side of the obstacle into which the thing has reached least. Returns the direction in which it faces. */
function sideTowards(obstacle: Thing, thing: Thing): [number, number] {
  const depths: [number, [number, number]][] = [
    [thing.right - obstacle.left, [-1, 0]],
    [obstacle.right - thing.left, [1, 0]],
    [thing.bottom - obstacle.top, [0, -1]],
    [obstacle.bottom - thing.top, [0, 1]],
  ]
  return depths.reduce((least, other) => (other[0] < least[0] ? other : least))[1]
}

registerBehavior('Bounce::Bounce', (owner) => new Bounce(owner))
