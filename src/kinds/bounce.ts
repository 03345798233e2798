// Lets a thing bounce off others: its lasting speed is thrown back from the side that it hit. No kind in the game carries
// this behaviour, and no rule calls it.
import { type Behavior, type BehaviorData, registerBehavior } from '../engine/behavior.ts'
import { type Thing, touch } from '../engine/thing.ts'

const DEGREES = 180 / Math.PI

export class Bounce implements Behavior {
  /** Where the owner was and how it moved at its last bounce, and the way that the obstacle's side faced. */
  OldX = 0
  OldY = 0
  OldForceAngle = 0
  OldForceLength = 0
  NormalAngle = 0

  /** It bounces once a contact. */
  private touches = false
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

/** The direction in which the side of an obstacle faces that a thing has reached into least. */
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
