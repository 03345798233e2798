// Shots in the air: their trails, and what the player's balls hit.
import type { Role } from '../../engine/kind.ts'
import { type Thing, touch } from '../../engine/thing.ts'
import type { World } from '../../engine/world.ts'
import { type Brush, type Frame, putFrame } from '../graphics/brush.ts'
import type { Effects } from './effects.ts'
import { knock, linger } from './exits.ts'
import { hear, SEEN } from './sounds.ts'

/** What hurts the player when she touches it. */
export const DANGERS = new Set<Role | undefined>(['foe', 'boss', 'fire'])

/** The player's balls are drawn no smaller than this, in pixels, however small their boxes are. */
export const BALL = 22

/** The size of the ball that the trail's picture is made for, in pixels. */
const BALL_SIZE = 12
/** Pixels that a shot has flown when its trail is as long as it gets. */
const TRAIL = 60
/** The colour of a foe's trail. Its shots need one: some are small, and all are fast. */
const DANGER = 0xff5a8a
/** How much thicker than its picture a foe's trail is drawn at most. */
const WIDEST = 2

/** A ball farther from the middle of the view than this has left it. The view ends at 1. */
const FAR = 1.1
/** Steps for which a foe that was hit out of sight stands in view before it falls. */
const STANDS = 50
/** Steps after which such a foe is forgotten if it hasn't come into view. */
const LATE = 600

export class Shots {
  private readonly world: World
  private readonly effects: Effects
  private readonly trail: Frame | undefined
  /** The player's balls in the air. */
  private readonly balls = new Set<Thing>()
  /** For each ball, what it has flown into and not hurt. */
  private readonly unhurt = new WeakMap<Thing, Thing | undefined>()
  /** The x at which each shot began. */
  private readonly muzzles = new WeakMap<Thing, number>()
  /** Foes that a ball has hit out of sight, until they are seen to fall. */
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

  /** Whether a ball that is gone has ended in the picture, without a hit. */
  isSpent(ball: Thing) {
    return this.balls.has(ball) && this.world.away(ball) < 1
  }

  /** A foe is gone. Tells whether a ball has hit it: then it falls over, now or when it comes into view. */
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
    effects.show(isSteel ? 'clang' : 'puff', ball.x, ball.y, { lasts: 10 })
    hear(world, isSteel ? 'clink' : 'hiss', ball)
    return true
  }

  private knock(thing: Thing, frame: Frame, ball: Thing) {
    knock(this.effects, thing, frame, ball)
    hear(this.world, 'hit', thing)
  }

  /** Foes that were hit out of sight fall over once they are seen. */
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

  /** Whether a foe's shot is behind rock, or behind the wall at the end of a level: it flies on there. */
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
