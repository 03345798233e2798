// What flies: its trail, and what the player's balls hit.
import type { Role } from '../engine/kind.ts'
import { type Thing, touch } from '../engine/thing.ts'
import type { World } from '../engine/world.ts'
import { type Brush, type Frame, putFrame } from './brush.ts'
import type { Effects } from './effects.ts'
import { knock, linger } from './exits.ts'
import { hear, SEEN } from './sounds.ts'

export const DANGERS = new Set<Role | undefined>(['foe', 'boss', 'fire'])

/** Her balls are seen no smaller than this, however small they are. */
export const BALL = 22

/** The size of the ball for which the trail is drawn, and the way after which it is whole. */
const BALL_SIZE = 12
const TRAIL = 60
/** What is thrown at her has one, too: some of it is small, and all of it is fast. */
const DANGER = 0xff5a8a
/** No wider than for so large a ball. */
const WIDEST = 2

/** A ball that is so far from the middle of the view, which ends at 1, has flown on out of it. */
const FAR = 1.1
/** Whom it hits there falls so many steps after he has come into view, and not if that takes longer than this. */
const STANDS = 50
const LATE = 600
const SPARK = 10

export class Shots {
  private readonly world: World
  private readonly effects: Effects
  private readonly trail: Frame | undefined
  /** Balls in the air. */
  private readonly balls = new Set<Thing>()
  /** What each of them has flown into and not hurt. */
  private readonly unhurt = new WeakMap<Thing, Thing | undefined>()
  /** Where each shot began. */
  private readonly muzzles = new WeakMap<Thing, number>()
  /** Whom they have hit out of sight, and nobody has seen fall yet. */
  private unseen: { thing: Thing; frame: Frame; ball: Thing; time: number; falls?: number }[] = []

  constructor(world: World, effects: Effects) {
    this.world = world
    this.effects = effects
    this.trail = effects.framesOf('trail')[0]
  }

  add(thing: Thing) {
    this.muzzles.set(thing, thing.x)
    if (thing.is.role === 'ball') this.balls.add(thing)
  }

  /** Whether a ball that is gone has ended in the picture, and hit nobody. */
  isSpent(ball: Thing) {
    return this.balls.has(ball) && this.world.away(ball) < 1
  }

  /** Somebody is gone. Tells whether a ball has done it: then it is seen to. */
  hits(thing: Thing, frame: Frame) {
    const ball = this.ballsAt(thing)[0]
    if (!ball) return false
    // one that flies on may hit more
    if (ball.gone) this.balls.delete(ball)
    const { cameraY, time } = this.world
    if (this.world.away({ x: ball.x, y: cameraY }) > FAR) this.unseen.push({ thing, frame, ball, time })
    else this.knock(thing, frame, ball)
    return true
  }

  ballsAt(thing: Thing) {
    return [...this.balls].filter((ball) => ball !== thing && touch(ball, thing))
  }

  /** The world has made some steps. A boss who was hurt in them has an answer of his own. */
  follow(isBossHurt: boolean) {
    for (const ball of this.balls) {
      const isAnswered = this.shrugOff(ball, isBossHurt)
      if (!ball.gone) continue
      if (!isAnswered && this.isSpent(ball)) hear(this.world, 'rebound', ball)
      this.balls.delete(ball)
    }
    this.knockOver()
  }

  /** A ball that does nothing to what it flies into is answered once: steel rings, fire and shots hiss. */
  private shrugOff(ball: Thing, isBossHurt: boolean) {
    const { effects, world } = this
    const other = world.things.find(
      (thing) => DANGERS.has(thing.is.role) && thing.visible && thing.opacity > 0 && touch(thing, ball),
    )
    if (other === this.unhurt.get(ball)) return false
    this.unhurt.set(ball, other)
    if (!other || (other.is.role === 'boss' && isBossHurt)) return false
    const isSteel = other.is.role !== 'fire' && !other.is.shot
    effects.show(isSteel ? 'clang' : 'puff', ball.x, ball.y, SPARK)
    hear(world, isSteel ? 'clink' : 'hiss', ball)
    return true
  }

  private knock(thing: Thing, frame: Frame, ball: Thing) {
    knock(this.effects, thing, frame, ball)
    hear(this.world, 'hit', thing)
  }

  /** Whoever was hit out of sight stands there until the view comes, and falls then. */
  private knockOver() {
    const { effects, world } = this
    this.unseen = this.unseen.filter((one) => {
      const { thing, frame, ball, time } = one
      if (world.away(thing) > SEEN) return world.time - time < LATE
      if (!one.falls) linger(effects, thing, frame, STANDS)
      one.falls ??= world.time + STANDS
      if (world.time < one.falls) return true
      this.knock(thing, frame, ball)
      return false
    })
  }

  /** What is thrown at her flies on behind rock, and behind the wall at the end of a level. */
  isHidden({ is, x, top, bottom }: Thing) {
    if (!is.shot || is.role === 'ball') return false
    const [from, to] = this.world.ends
    const isInRock = (y: number) => this.world.rock({ left: x, right: x, top: y, bottom: y }) !== undefined
    return x < from || x > to || (isInRock(top) && isInRock(bottom))
  }

  putTrail(brush: Brush, thing: Thing, x: number, y: number) {
    const { is, vx, top, bottom } = thing
    if (!vx) return
    const isBall = is.role === 'ball'
    const size = (isBall ? Math.max(BALL, bottom - top) : bottom - top) / BALL_SIZE
    const high = isBall ? size : Math.max(1, Math.min(WIDEST, size))
    const long = high * Math.min(1, Math.abs(x - (this.muzzles.get(thing) ?? x)) / TRAIL)
    if (!isBall) brush.tint = DANGER
    putFrame(brush, this.trail, x, y, vx < 0 ? -long : long, high)
  }
}
