// What the picture adds to what happens: dust, glints, puffs, a flash. It only looks at the world; rules know nothing
// of it, and while time stands still it stands still too.
import type { Body, Thing } from '../../engine/thing.ts'
import type { World } from '../../engine/world.ts'
import { type Brush, type Frame, putFrame } from './brush.ts'
import type { Actor } from './cast.ts'
import type { Gallery } from './gallery.ts'

/** What glints when it is taken. All else that leaves does so with a puff. */
const TREASURE = new Set(['Coin', 'LifeHeart', 'BaseballBallCharge', 'button', 'sunflower', 'star'])
const PLAYER = 'Player'
const BALL = 'BaseballBall'
const LIFE_BAR = new Set(['BarraSprite', 'lifeBack', 'lifeFront'])

/** The colour of the player's flash. */
const HURT = 0xff8a78

/** Times in steps. */
const FLASH = 28
const SHAKE = 16
const HOP = 8
const FLAT = 7
const DUST = 16
const PUFF = 18
const GLINT = 14

/** Speeds from which on a landing or a turn raises dust. */
const HARD = 420
const FAST = 150

/** The size of the ball for which the trail is drawn, and the way after which it is whole. */
const BALL_SIZE = 12
const TRAIL = 60

interface Effect {
  frames: readonly Frame[]
  x: number
  y: number
  scaleX: number
  scaleY: number
  /** Below 0 it waits. */
  age: number
  lasts: number
}

/** One for all: it is read at once. */
const pose = { x: 0, y: 0, wide: 1, high: 1 }

export class Answers {
  private readonly world: World
  private readonly dust: readonly Frame[]
  private readonly puff: readonly Frame[]
  private readonly glint: readonly Frame[]
  private readonly trail: readonly Frame[]
  private effects: Effect[] = []

  private player: Thing | undefined
  private state: Body['state'] = 'floor'
  private falling = 0
  private flip = false
  private life = 0
  private sinceHurt = FLASH
  /** How much flatter than usual the player is; below 0 he is stretched. */
  private flat = 0

  constructor(world: World, gallery: Gallery) {
    this.world = world
    const frames = (name: string) => gallery.find(name)?.frames[0] ?? []
    this.dust = frames('dust')
    this.puff = frames('puff')
    this.glint = frames('glint')
    this.trail = frames('trail')
  }

  /** Goes on by some steps. */
  step(steps: number) {
    const passed = steps * this.world.timeScale
    this.sinceHurt += passed
    this.flat *= 0.8 ** passed
    let kept = 0
    for (const effect of this.effects) {
      effect.age += passed
      if (effect.age < effect.lasts) this.effects[kept++] = effect
    }
    this.effects.length = kept
  }

  /** Compares a thing with how it was at the last step. */
  watch(actor: Actor) {
    const { thing } = actor
    const { name } = thing.kind
    if (thing.opacity !== actor.opacity) {
      if (actor.opacity === 255 && TREASURE.has(name)) this.add(this.glint, thing.x, thing.y, GLINT)
      actor.opacity = thing.opacity
    }
    if (thing.text !== actor.text) {
      actor.text = thing.text
      actor.textSince = this.world.time
    }
    if (thing.body?.values.played) this.watchBody(thing, thing.body)
    else if (name === PLAYER) this.watchTurn(thing)
    else if (name === 'BarraSprite') {
      if (thing.width < this.life) this.sinceHurt = 0
      this.life = thing.width
    }
  }

  private watchBody(thing: Thing, body: Body) {
    const middle = (thing.left + thing.right) / 2
    if (body.state === 'floor' && this.state !== 'floor' && this.falling > HARD) {
      this.flat = 0.2
      this.add(this.dust, middle - 10, thing.bottom, DUST)
      this.add(this.dust, middle + 10, thing.bottom, DUST, -1)
    } else if (body.state === 'jumping' && this.state === 'floor') {
      this.flat = -0.16
      this.add(this.dust, middle, thing.bottom, DUST, body.vx < 0 ? -1 : 1)
    }
    this.player = thing
    this.state = body.state
    this.falling = body.vy
  }

  /** The player has turned while he still slides the other way. */
  private watchTurn(thing: Thing) {
    const body = this.player?.body
    if (thing.flip === this.flip || !body) return
    this.flip = thing.flip
    const slides = thing.flip ? body.vx > FAST : body.vx < -FAST
    if (slides && body.state === 'floor') this.add(this.dust, thing.x, thing.bottom, DUST, thing.flip ? -1 : 1)
  }

  leave({ thing, picture }: Actor) {
    if (thing.layer || !thing.visible || thing.opacity === 0 || !picture) return
    const { kind, is } = thing
    const x = (thing.left + thing.right) / 2
    const y = (thing.top + thing.bottom) / 2
    if (TREASURE.has(kind.name)) this.add(this.glint, x, y, GLINT)
    else if (is.shot) this.add(this.puff, x, y, PUFF / 2, 0.3)
    else if (this.isStomped(thing)) {
      const frame = picture.frames[thing.animation]?.[thing.frame]
      if (frame) {
        const flat = this.add(
          [frame],
          thing.x,
          thing.bottom - (thing.bottom - thing.y) * 0.4,
          FLAT,
          thing.flip ? -1.2 : 1.2,
        )
        flat.scaleY = 0.4
      }
      this.add(this.puff, x, thing.bottom - 12, PUFF).age = -FLAT
    } else this.add(this.puff, x, y, PUFF)
  }

  /** How a thing is drawn at this moment. The brush keeps it until it is told otherwise. */
  pose({ thing, textSince }: Actor, brush: Brush) {
    const { name } = thing.kind
    pose.x = pose.y = 0
    pose.wide = pose.high = 1
    brush.glow = 0
    if (name === PLAYER) {
      if (this.sinceHurt < FLASH && this.sinceHurt % 8 < 4) {
        brush.glow = 130
        brush.tint = HURT
      }
      pose.high = 1 - this.flat
      pose.wide = 1 + this.flat * 0.7
      // the feet stay where they are
      pose.y = (thing.bottom - thing.y) * this.flat
    } else if (this.sinceHurt < SHAKE && LIFE_BAR.has(name)) {
      pose.x = Math.sin(this.sinceHurt * 1.9) * 5 * (1 - this.sinceHurt / SHAKE)
    } else if (thing.text) {
      const since = this.world.time - textSince
      if (since < HOP) pose.y = -5 * Math.sin((since / HOP) * Math.PI)
    }
    return pose
  }

  /** What lies under a thing. */
  underlay({ kind, vx, top, bottom }: Thing, x: number, y: number, brush: Brush) {
    if (kind.name !== BALL || !this.player) return
    const size = (bottom - top) / BALL_SIZE
    const length = Math.min(1, Math.abs(x - this.player.x) / TRAIL)
    putFrame(brush, this.trail[0], x, y, vx < 0 ? -size * length : size * length, size)
  }

  draw(brush: Brush) {
    for (const { frames, x, y, scaleX, scaleY, age, lasts } of this.effects)
      if (age >= 0) putFrame(brush, frames[Math.floor((age / lasts) * frames.length)], x, y, scaleX, scaleY)
  }

  private isStomped(thing: Thing) {
    const { player } = this
    return (
      player !== undefined && player.bottom < thing.bottom && player.left < thing.right && player.right > thing.left
    )
  }

  private add(frames: readonly Frame[], x: number, y: number, lasts: number, scale = 1): Effect {
    const effect = { frames, x, y, scaleX: scale, scaleY: Math.abs(scale), age: 0, lasts }
    this.effects.push(effect)
    return effect
  }
}
