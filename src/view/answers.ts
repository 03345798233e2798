// What the picture adds to what happens: dust, glints, puffs, a flash. It only looks at the world; rules know nothing
// of it, and while time stands still it stands still too, but for the feast at the goal.
import type { Role } from '../engine/kind.ts'
import { type Body, type Thing, touch } from '../engine/thing.ts'
import type { World } from '../engine/world.ts'
import { type Brush, type Frame, putFrame } from './brush.ts'
import type { Actor } from './cast.ts'
import { Effects } from './effects.ts'
import { crumble, flatten, knock, random, rebound } from './exits.ts'
import type { Gallery } from './gallery.ts'
import { Hero } from './hero.ts'

const DANGERS = new Set<Role | undefined>(['foe', 'boss', 'fire'])

/** The colour of the player's flash. */
const HURT = 0xff8a78

/** Times in steps. */
const FLASH = 12
const SHAKE = 16
const HOP = 8
const DUST = 16
const PUFF = 18
const GLINT = 14
const HIT = 10
const FEAST = 100
/** A gate reaches so far to its sides. */
const NEAR = 90
/** When the panel comes to the feast, and how long it and the view are on their way. */
const PANEL = 42
const GLIDE = 24
/** So far the view moves, for the player to stand beside the panel; and half of the widest view. */
const ASIDE = 485
const HALF = 800

/** Speeds from which on a landing or a turn raises dust. */
const HARD = 420
const FAST = 150

/** The size of the ball for which the trail is drawn, and the way after which it is whole. */
const BALL_SIZE = 12
const TRAIL = 60

/** One for all: it is read at once. */
const pose = { x: 0, y: 0, wide: 1, high: 1 }

export class Answers {
  readonly hero: Hero
  private readonly world: World
  private readonly effects: Effects
  private readonly trail: Frame | undefined
  /** Balls in the air. */
  private readonly balls = new Set<Thing>()
  /** Steps since the feast at the goal began. */
  private feast: number | undefined

  private player: Thing | undefined
  private state: Body['state'] = 'floor'
  private falling = 0
  private flip = false
  /** Only levels have it. */
  private life: number | undefined
  private sinceHurt = FLASH
  /** How much flatter than usual the player is; below 0 he is stretched. */
  private flat = 0

  constructor(world: World, gallery: Gallery) {
    this.world = world
    this.effects = new Effects(gallery, world.look.theme)
    this.trail = this.effects.framesOf('trail')[0]
    this.hero = new Hero(world, gallery)
  }

  /** Goes on by some steps. */
  step(steps: number) {
    const { timeScale, layers } = this.world
    const passed = steps * (layers.Complete ? 1 : timeScale)
    this.sinceHurt += passed
    this.flat *= 0.8 ** passed
    this.effects.step(passed)
    this.hero.step(passed)
    if (this.feast !== undefined) this.feast += passed
    else if (layers.Complete && this.player) this.celebrate(this.player)
  }

  /** Compares a thing with how it was at the last step. */
  watch(actor: Actor) {
    const { thing } = actor
    const { role } = thing.is
    if (thing.opacity !== actor.opacity) {
      if (actor.opacity === 255 && role === 'treasure') this.effects.show('glint', thing.x, thing.y, GLINT)
      actor.opacity = thing.opacity
    }
    if (thing.text !== actor.text) {
      actor.text = thing.text
      actor.textSince = this.world.time
    }
    if (thing.body?.values.played) this.watchBody(thing, thing.body)
    else if (role === 'hero') this.watchTurn(thing)
    else if (role === 'ball') {
      if (!this.balls.has(thing)) this.hero.begin('pitch')
      this.balls.add(thing)
    } else if (role === 'life') {
      if (thing.width < (this.life ?? 0)) {
        this.sinceHurt = 0
        if (this.player) this.hurt(this.player)
      }
      this.life = thing.width
    }
  }

  private watchBody(thing: Thing, body: Body) {
    const middle = (thing.left + thing.right) / 2
    if (body.state === 'floor' && this.state !== 'floor' && this.falling > HARD) {
      this.flat = 0.1
      this.hero.begin('land')
      this.effects.show('dust', middle - 10, thing.bottom, DUST)
      this.effects.show('dust', middle + 10, thing.bottom, DUST, { wide: -1 })
    } else if (body.state === 'jumping' && this.state === 'floor') {
      this.flat = -0.16
      this.effects.show('dust', middle, thing.bottom, DUST, { wide: body.vx < 0 ? -1 : 1 })
    }
    this.player = thing
    this.state = body.state
    this.falling = body.vy
  }

  /** The player has turned while he still slides the other way. */
  private watchTurn(thing: Thing) {
    const body = this.player?.body
    if (!body || !this.world.timeScale) return
    this.hero.watch(thing, body)
    if (thing.flip === this.flip) return
    this.flip = thing.flip
    const slides = thing.flip ? body.vx > FAST : body.vx < -FAST
    if (slides && body.state === 'floor')
      this.effects.show('dust', thing.x, thing.bottom, DUST, { wide: thing.flip ? -1 : 1 })
  }

  leave({ thing, picture }: Actor) {
    if (thing.layer || !thing.visible || thing.opacity === 0 || !picture) return
    const { effects } = this
    const { role } = thing.is
    const x = (thing.left + thing.right) / 2
    const y = (thing.top + thing.bottom) / 2
    const frame = picture.frames[thing.animation]?.[thing.frame]
    const pieces = thing.solid ? effects.framesOf(`${thing.kind.name}Pieces`) : []
    const ball = this.ballAt(thing)
    if (role === 'treasure') effects.show('glint', x, y, GLINT)
    else if (pieces.length) crumble(effects, thing, pieces, this.isOnGround(thing))
    else if (role === 'ball' && frame) {
      // one that has hit a foe is forgotten already
      if (this.balls.delete(thing)) rebound(effects, thing, frame)
    } else if (thing.is.shot) effects.show('puff', x, y, PUFF / 2, { wide: 0.3, high: 0.3 })
    else if (ball && frame) {
      this.balls.delete(ball)
      knock(effects, thing, frame, ball)
    } else if (frame && this.isStomped(thing)) flatten(effects, thing, frame)
    else effects.show('puff', x, y, PUFF)
  }

  /** The player has lost life: a star shows where. */
  private hurt(player: Thing) {
    this.hero.begin('hurt')
    const foe = this.world.things.find((thing) => DANGERS.has(thing.is.role) && touch(thing, player))
    if (!foe) return
    const x = (Math.max(foe.left, player.left) + Math.min(foe.right, player.right)) / 2
    const y = (Math.max(foe.top, player.top) + Math.min(foe.bottom, player.bottom)) / 2
    this.effects.show('hit', x, y, HIT)
  }

  /** Confetti from both sides of the player, who may have flown into the gate. */
  private celebrate({ x, bottom }: Thing) {
    const gate = this.world.things.find((thing) => thing.is.role === 'goal' && Math.abs(thing.x - x) < NEAR)
    const ground = Math.max(bottom, gate?.bottom ?? 0)
    this.feast = -this.hero.begin('cheer', ground - bottom)
    const confetti = this.effects.framesOf('confetti')
    for (let i = 0; i < 90; i++) {
      const side = i % 2 ? 1 : -1
      const flight = { vx: side * random(-1, 11), vy: random(-25, -13), weight: 0.45, spin: random(-6, 6) }
      const piece = confetti[(i >> 1) % confetti.length] as Frame
      this.effects.toss(piece, x + side * 64, ground, FEAST, { ...flight, age: random(-20, 0) })
    }
  }

  /** How far the panel at the goal has come. */
  private get panelPart() {
    const part = Math.max(0, Math.min(1, ((this.feast ?? 0) - PANEL) / GLIDE))
    return part * part * (3 - 2 * part)
  }

  /** How far the view has left the player, so that the panel doesn't cover him. */
  get aside() {
    const { cameraX, ends } = this.world
    return this.panelPart * (cameraX - ASIDE - HALF < ends[0] ? ASIDE : -ASIDE)
  }

  /** The level begins anew, and nobody has asked for it: so the player has lost. He is seen to fall. */
  lose(): boolean {
    const { player } = this
    const { timeScale, nextScene, things } = this.world
    if (!timeScale || !nextScene || !player || this.life === undefined) return false
    this.hero.begin('lose')
    const isHot = things.some((thing) => thing.is.role === 'fire' && touch(thing, player))
    if (isHot) for (const x of [-24, 4, 28]) this.effects.show('puff', player.x + x, player.y - x, PUFF, { vy: -3 })
    return true
  }

  /** How a thing is drawn at this moment. The brush keeps it until it is told otherwise. */
  pose({ thing, textSince }: Actor, brush: Brush) {
    const { role } = thing.is
    pose.x = pose.y = 0
    pose.wide = pose.high = 1
    brush.glow = 0
    if (role === 'hero') {
      if (this.sinceHurt < FLASH && this.sinceHurt % 8 < 4) {
        brush.glow = 130
        brush.tint = HURT
      }
      pose.high = 1 - this.flat
      pose.wide = 1 + this.flat * 0.7
      // the feet stay where they are
      pose.y = (thing.bottom - thing.y) * this.flat
    } else if (thing.layer === 'Complete') {
      pose.y = -(1 - this.panelPart) * 640
    } else if (this.sinceHurt < SHAKE && (role === 'life' || role === 'lifeFrame')) {
      pose.x = Math.sin(this.sinceHurt * 1.9) * 5 * (1 - this.sinceHurt / SHAKE)
    } else if (thing.text) {
      const since = this.world.time - textSince
      if (since < HOP) pose.y = -5 * Math.sin((since / HOP) * Math.PI)
    }
    return pose
  }

  /** What lies under a thing. */
  underlay({ is, vx, top, bottom }: Thing, x: number, y: number, brush: Brush) {
    if (is.role !== 'ball' || !this.player) return
    const size = (bottom - top) / BALL_SIZE
    const length = Math.min(1, Math.abs(x - this.player.x) / TRAIL)
    putFrame(brush, this.trail, x, y, vx < 0 ? -size * length : size * length, size)
  }

  draw(brush: Brush) {
    this.effects.draw(brush)
  }

  private isStomped(thing: Thing) {
    const { player } = this
    return (
      player !== undefined && player.bottom < thing.bottom && player.left < thing.right && player.right > thing.left
    )
  }

  private isOnGround({ left, right, bottom }: Thing) {
    return this.world.things.some(
      (thing) => thing.solid && Math.abs(thing.top - bottom) < 1 && thing.left < right && thing.right > left,
    )
  }

  private ballAt(thing: Thing) {
    for (const ball of this.balls) if (ball !== thing && touch(ball, thing)) return ball
    return
  }
}
