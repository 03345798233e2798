// What the picture adds to what happens: dust, glints, puffs, a flash, and their sounds. It only looks at the world;
// rules know nothing of it, and while time stands still it stands still too, but for the feast at the goal.
import { type Body, type Thing, touch } from '../engine/thing.ts'
import type { World } from '../engine/world.ts'
import type { Brush } from './brush.ts'
import { type Actor, type Cast, pictureName } from './cast.ts'
import { Effects } from './effects.ts'
import { burst, collapse, crumble, dissolve, flatten, rebound, SUFFERING } from './exits.ts'
import { Feast } from './feast.ts'
import type { Gallery } from './gallery.ts'
import { Hero } from './hero.ts'
import { PLAIN, Poses } from './poses.ts'
import { DANGERS, Shots } from './shots.ts'
import { hear, SHOTS } from './sounds.ts'
import { Waters } from './waters.ts'

/** Times in steps. Who is hurt without a pause winces this often. */
const AGAIN = 24
const JOLT = 20
/** After which a wall's stones reach the ground. */
const DROP = 12
const DUST = 16
const PUFF = 18
const GLINT = 14
const HIT = 10

/** It stays where it is as long as life is full. */
const HEART = 'LifeHeart'
/** Where three glints show what has just come, after so many steps each. */
const SPARKLE = [
  [0, -14, 0],
  [15, 6, 7],
  [-13, 12, 14],
] as const

/** Splashes of paint: how far beside her, and how large. */
const SPLATTERS = [
  [0, 2.4],
  [-34, 1.6],
  [34, 1.6],
] as const

/** So high a shot leaves a whole puff. */
const SPLASH = 60

/** Speeds from which on a landing or a turn raises dust, and those of a fall deeper than any jump. */
const HARD = 420
const FAST = 150
const DEEP = 830
/** What is higher than this shakes the ground as it comes down. */
const HIGH = 200

/** A number without its fraction. */
const whole = (text: string) => text.split('.')[0]

export class Answers {
  readonly hero: Hero
  readonly poses: Poses
  private readonly world: World
  private readonly effects: Effects
  readonly shots: Shots
  private readonly waters: Waters
  private feast: Feast | undefined

  private player: Thing | undefined
  private state: Body['state'] = 'floor'
  private falling = 0
  private flip = false
  private tint = PLAIN
  private ground: Thing | undefined
  private hasLost = false
  /** How far the view drops under something heavy, and steps since then. */
  private weight = 0
  private sinceJolt = JOLT
  private isPaused = false

  constructor(world: World, gallery: Gallery) {
    this.world = world
    this.effects = new Effects(gallery, world.look.theme)
    this.hero = new Hero(world, gallery)
    this.poses = new Poses(world, this.effects, this.hero)
    this.shots = new Shots(world, this.effects)
    this.waters = new Waters(world, this.effects)
  }

  /** The world has made some steps. */
  follow(cast: Cast, steps: number) {
    this.step(steps)
    cast.update(this)
    for (const actor of cast.actors) this.watch(actor)
    this.shots.follow(!this.poses.sinceBossHurt)
  }

  private step(steps: number) {
    const { timeScale, layers } = this.world
    const passed = steps * (layers.Complete ? 1 : timeScale)
    this.sinceJolt += passed
    this.effects.step(passed)
    this.hero.step(passed)
    this.poses.step(passed)
    this.waters.step(passed)
    this.feast?.step(passed)
    if (layers.Complete && this.player) this.feast ??= new Feast(this.world, this.effects, this.hero, this.player)
    this.poses.panel = this.feast?.panel ?? 0
    if (layers.Menu && !this.isPaused) hear(this.world, 'panel')
    this.isPaused = layers.Menu
  }

  /** Something new, such as a shot. */
  enter({ thing }: Actor) {
    const { is, x, y } = thing
    if (is.shot) this.shots.add(thing)
    const sound = SHOTS[thing.kind.name]
    if (sound) hear(this.world, sound, thing)
    if (sound === 'cannon' && this.world.away(thing) < 0.5) this.jolt(2)
    if (is.role === 'ball') this.hero.begin('pitch')
    else if (is.role === 'treasure')
      for (const [aside, below, wait] of SPARKLE)
        this.effects.show('glint', x + aside, y + below, GLINT, { age: -wait })
  }

  /** Compares a thing with how it was at the last step. */
  private watch(actor: Actor) {
    const { thing } = actor
    const { role } = thing.is
    if (thing.opacity !== actor.opacity) {
      if (actor.opacity === 255 && role === 'treasure') this.effects.show('glint', thing.x, thing.y, GLINT)
      actor.opacity = thing.opacity
    }
    if (thing.kind.name === HEART && this.player && touch(thing, this.player)) this.poses.decline(thing)
    if (thing.text !== actor.text) {
      // a clock with tenths hops once a second
      if (whole(thing.text) !== whole(actor.text)) actor.textSince = this.world.time
      actor.text = thing.text
    }
    if (thing.body?.values.played && role !== 'companion') this.watchBody(thing, thing.body)
    else if (role === 'hero') this.watchHero(thing)
    if (thing.width === actor.width) return
    if (thing.width < actor.width && role === 'life') this.hurt()
    else if (thing.width < actor.width && role === 'bossLife') this.hurtBoss()
    actor.width = thing.width
  }

  private watchBody(thing: Thing, body: Body) {
    const { effects, hero, poses, world } = this
    const middle = (thing.left + thing.right) / 2
    if (body.state === 'floor' && this.state !== 'floor' && this.falling > HARD) {
      poses.flat = 0.1
      hero.begin('land')
      if (this.falling > DEEP) hear(world, 'landing')
      effects.show('dust', middle - 10, thing.bottom, DUST)
      effects.show('dust', middle + 10, thing.bottom, DUST, { wide: -1 })
    } else if (body.state === 'jumping' && this.state === 'floor') {
      poses.flat = -0.16
      effects.show('dust', middle, thing.bottom, DUST, { wide: body.vx < 0 ? -1 : 1 })
    }
    if (body.ground !== this.ground && body.ground?.loose) {
      poses.board(body.ground)
      hear(world, 'boarding')
    }
    this.waters.follow(thing, body)
    this.player = poses.player = thing
    this.ground = body.ground
    this.state = body.state
    this.falling = body.vy
  }

  /** How she looks: the body is a thing of its own. */
  private watchHero(thing: Thing) {
    const body = this.player?.body
    if (!body || !this.world.timeScale) return
    this.hero.watch(thing, body)
    if (thing.tint !== this.tint) this.splatter(thing)
    if (thing.flip === this.flip) return
    this.flip = thing.flip
    // she has turned, and still slides the other way
    const slides = thing.flip ? body.vx > FAST : body.vx < -FAST
    if (slides && body.state === 'floor')
      this.effects.show('dust', thing.x, thing.bottom, DUST, { wide: thing.flip ? -1 : 1 })
  }

  /** Somebody has painted her. */
  private splatter({ x, y, tint }: Thing) {
    this.tint = tint
    for (const [aside, size] of SPLATTERS)
      this.effects.show('splash', x + aside, y + 30, 26, { wide: size, high: size, tint })
    hear(this.world, 'dive')
  }

  leave({ thing, picture }: Actor) {
    if (thing.layer || !thing.visible || thing.opacity === 0 || !picture) return
    const { effects, shots, world } = this
    const { role } = thing.is
    const x = (thing.left + thing.right) / 2
    const y = (thing.top + thing.bottom) / 2
    const frame = picture.frames[thing.animation]?.[thing.frame]
    const pieces = thing.solid || role === 'boss' ? effects.framesOf(`${pictureName(thing, world.look)}Pieces`) : []
    if (role === 'treasure') effects.show('glint', x, y, GLINT)
    else if (thing.is.explosive) {
      burst(effects, x, y, 1)
      this.jolt(6)
    } else if (role === 'boss' && frame) {
      collapse(effects, thing, frame, pieces)
      this.jolt(8, SUFFERING)
      hear(world, 'bossFalls')
    } else if (thing.solid) {
      const isWall = thing.bottom - thing.top > HIGH
      if (pieces.length) crumble(effects, thing, pieces, this.isOnGround(thing))
      else dissolve(effects, thing)
      if (isWall) this.jolt(6, DROP)
      hear(world, isWall ? 'wall' : 'slab', thing)
    } else if (role === 'ball' && frame) {
      if (shots.isSpent(thing)) rebound(effects, thing, frame)
    } else if (thing.is.shot) {
      if (shots.isHidden(thing)) return
      const size = Math.max(0.3, (thing.bottom - thing.top) / SPLASH)
      effects.show('puff', x, y, PUFF / 2, { wide: size, high: size })
    } else if (frame && shots.hits(thing, frame)) return
    else if (frame && this.isStomped(thing)) {
      flatten(effects, thing, frame)
      hear(world, 'stomp', thing)
    } else effects.show('puff', x, y, PUFF)
  }

  /** The player has lost life: a star shows where. Some things hurt on every step. */
  private hurt() {
    const { player, poses, world } = this
    if (!player || poses.sinceHurt < AGAIN) return
    poses.sinceHurt = 0
    this.hero.begin('hurt')
    if (!this.hasLost) hear(world, 'hurt')
    const foe = world.things.find((thing) => DANGERS.has(thing.is.role) && touch(thing, player))
    if (foe) this.strike(foe, player)
  }

  private hurtBoss() {
    const boss = this.world.things.find(({ is }) => is.role === 'boss')
    if (!boss) return // it has fallen
    this.poses.sinceBossHurt = 0
    hear(this.world, 'bossHurt', boss)
    for (const ball of this.shots.ballsAt(boss)) this.strike(ball, boss)
  }

  /** A star where two things meet. */
  private strike(a: Thing, b: Thing) {
    const x = (Math.max(a.left, b.left) + Math.min(a.right, b.right)) / 2
    const y = (Math.max(a.top, b.top) + Math.min(a.bottom, b.bottom)) / 2
    this.effects.show('hit', x, y, HIT)
  }

  private jolt(weight: number, delay = 0) {
    if (this.sinceJolt < JOLT && weight < this.weight) return
    this.weight = weight
    this.sinceJolt = -delay
  }

  /** How far the view has dropped under something heavy. It never does while a jump has to be aimed. */
  get drop() {
    const { sinceJolt, state, weight } = this
    if (state !== 'floor' || sinceJolt < 0 || sinceJolt >= JOLT) return 0
    return weight * Math.abs(Math.cos(sinceJolt * 0.9)) * (1 - sinceJolt / JOLT)
  }

  /** How far the view has moved to show the player beside the panel at the goal. */
  get aside() {
    return this.feast?.aside ?? 0
  }

  /** The level begins anew, and nobody has asked for it: so the player has lost. She is seen to fall. */
  lose(): boolean {
    const { player } = this
    const { timeScale, nextScene, things } = this.world
    const isLevel = things.some((thing) => thing.is.role === 'life')
    if (!timeScale || !nextScene || !player || !isLevel) return false
    this.hasLost = true
    this.hero.begin('lose')
    hear(this.world, 'lost')
    const isHot = things.some((thing) => thing.is.role === 'fire' && touch(thing, player))
    if (isHot) for (const x of [-24, 4, 28]) this.effects.show('puff', player.x + x, player.y - x, PUFF, { vy: -3 })
    return true
  }

  /** What lies under a thing. */
  underlay(brush: Brush, thing: Thing, x: number, y: number) {
    if (thing.is.role === 'hero') this.poses.putBubble(brush, x, thing.bottom)
    else if (thing.is.shot) this.shots.putTrail(brush, thing, x, y)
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
}
