// How the view answers to what happens: it compares the world with how that was at the last step, and lets dust fly,
// foes fall over and the player wince, all with their sounds. The rules know nothing of it.
import { type Body, type Thing, touch } from '../engine/thing.ts'
import { burst, collapse, crumble, dissolve, flatten, rebound, SUFFERING } from './effects/exits.ts'
import { Feast } from './effects/feast.ts'
import { DANGERS } from './effects/shots.ts'
import { hear, SHOTS } from './effects/sounds.ts'
import { Waters } from './effects/waters.ts'
import { PLAIN } from './player/hero.ts'
import { type Actor, pictureName } from './scene/cast.ts'
import type { Stage } from './stage.ts'

/** Steps after which a player who is hurt without a pause winces again. */
const AGAIN = 24
/** Steps after which a wall's stones reach the ground. */
const DROP = 12
/** The kind of a heart: it stays where it is as long as life is full. */
const HEART = 'LifeHeart'
/** Where three glints show what has just come, after so many steps each. */
const SPARKLE = [
  [0, -14, 0],
  [15, 6, 7],
  [-13, 12, 14],
] as const

/** The height of a shot that leaves a puff of full size. */
const SPLASH = 60
/** Pixels a second at which a landing raises dust. */
const HARD = 420
/** Pixels a second at which a fall was deeper than any jump: the landing is heard. */
const DEEP = 830
/** Pixels a second at which a turn raises dust. */
const FAST = 150
/** What is higher than this, in pixels, shakes the ground as it comes down. */
const HIGH = 200

/** A number without its fraction. */
const whole = (text: string) => text.split('.')[0]

/** The rooms of the stage that take part in answers. */
type Rooms = Pick<Stage, 'world' | 'player' | 'camera' | 'cast' | 'effects' | 'hero' | 'poses' | 'shots'>

export class Answers {
  private readonly rooms: Rooms
  private readonly waters: Waters
  private feast: Feast | undefined
  /** How the player was at the last step. */
  private state: Body['state'] = 'floor'
  private falling = 0
  private ground: Thing | undefined
  private flip = false
  private tint = PLAIN
  private hasLost = false
  private isPaused = false

  constructor(rooms: Rooms) {
    this.rooms = rooms
    this.waters = new Waters(rooms.world, rooms.effects)
  }

  /** The world has made some steps. `passed` doesn't count those in which time stood still. */
  follow(passed: number) {
    const { cast, poses, shots } = this.rooms
    this.waters.step(passed)
    this.watchPanels(passed)
    const { entered, left, missed } = cast.update()
    if (missed) this.enter(missed)
    for (const actor of left) this.leave(actor)
    for (const thing of entered) this.enter(thing)
    for (const actor of cast.actors) this.watch(actor)
    shots.follow(!poses.sinceBossHurt)
  }

  private watchPanels(passed: number) {
    const { camera, effects, hero, player, world } = this.rooms
    const { Complete, Menu } = world.layers
    this.feast?.step(passed)
    if (Complete && player) this.feast ??= new Feast(world, effects, hero, player)
    camera.panel = this.feast?.panel ?? 0
    if (Menu && !this.isPaused) hear(world, 'panel')
    this.isPaused = Menu
  }

  /** Something new has come, such as a shot. */
  private enter(thing: Thing) {
    const { camera, effects, hero, shots, world } = this.rooms
    const { is, x, y } = thing
    if (is.shot) shots.add(thing)
    const sound = SHOTS[thing.kind.name]
    if (sound) hear(world, sound, thing)
    if (sound === 'cannon' && world.away(thing) < 0.5) camera.jolt(2)
    if (is.role === 'ball') hero.begin('pitch')
    else if (is.role === 'treasure')
      for (const [aside, below, wait] of SPARKLE) effects.show('glint', x + aside, y + below, { age: -wait })
  }

  private leave({ thing, picture }: Actor) {
    if (thing.layer || !thing.visible || thing.opacity === 0 || !picture) return
    const { camera, effects, shots, world } = this.rooms
    const { role } = thing.is
    const x = (thing.left + thing.right) / 2
    const y = (thing.top + thing.bottom) / 2
    const frame = picture.frames[thing.animation]?.[thing.frame]
    const pieces = thing.solid || role === 'boss' ? effects.framesOf(`${pictureName(thing, world.look)}Pieces`) : []
    if (role === 'treasure') effects.show('glint', x, y)
    else if (thing.is.explosive) {
      burst(effects, x, y, 1)
      camera.jolt(6)
    } else if (role === 'boss' && frame) {
      collapse(effects, thing, frame, pieces)
      camera.jolt(8, SUFFERING)
      hear(world, 'bossFalls')
    } else if (thing.solid) {
      const isWall = thing.bottom - thing.top > HIGH
      if (pieces.length) crumble(effects, thing, pieces, this.isOnGround(thing))
      else dissolve(effects, thing)
      if (isWall) camera.jolt(6, DROP)
      hear(world, isWall ? 'wall' : 'slab', thing)
    } else if (role === 'ball' && frame) {
      if (shots.isSpent(thing)) rebound(effects, thing, frame)
    } else if (thing.is.shot) {
      if (shots.isHidden(thing)) return
      const size = Math.max(0.3, (thing.bottom - thing.top) / SPLASH)
      effects.show('puff', x, y, { lasts: 9, wide: size, high: size })
    } else if (frame && shots.hits(thing, frame)) return
    else if (frame && this.isStomped(thing)) {
      flatten(effects, thing, frame)
      hear(world, 'stomp', thing)
    } else effects.show('puff', x, y)
  }

  /** Compares a thing with how it was at the last step. */
  private watch(actor: Actor) {
    const { effects, player, poses, world } = this.rooms
    const { thing } = actor
    const { role } = thing.is
    if (thing.opacity !== actor.opacity) {
      if (actor.opacity === 255 && role === 'treasure') effects.show('glint', thing.x, thing.y)
      actor.opacity = thing.opacity
    }
    if (thing.kind.name === HEART && player && touch(thing, player)) poses.decline(thing)
    if (thing.text !== actor.text) {
      // a clock with tenths hops once a second
      if (whole(thing.text) !== whole(actor.text)) actor.textSince = world.time
      actor.text = thing.text
    }
    if (thing === player && thing.body) this.watchBody(thing, thing.body)
    else if (role === 'hero' && player?.body && world.timeScale) this.watchHero(thing, player.body)
    if (thing.width === actor.width) return
    if (thing.width < actor.width && role === 'life') this.hurt()
    else if (thing.width < actor.width && role === 'bossLife') this.hurtBoss()
    actor.width = thing.width
  }

  private watchBody(player: Thing, body: Body) {
    const { effects, hero, world } = this.rooms
    const { bottom } = player
    const middle = (player.left + player.right) / 2
    if (body.state === 'floor' && this.state !== 'floor' && this.falling > HARD) {
      hero.flat = 0.1
      hero.begin('land')
      if (this.falling > DEEP) hear(world, 'landing')
      effects.show('dust', middle - 10, bottom)
      effects.show('dust', middle + 10, bottom, { wide: -1 })
    } else if (body.state === 'jumping' && this.state === 'floor') {
      hero.flat = -0.16
      effects.show('dust', middle, bottom, { wide: body.vx < 0 ? -1 : 1 })
    }
    if (body.ground !== this.ground && body.ground?.loose) {
      hero.board(body.ground)
      hear(world, 'boarding')
    }
    this.waters.follow(player, body)
    this.ground = body.ground
    this.state = body.state
    this.falling = body.vy
  }

  private watchHero(sprite: Thing, body: Body) {
    const { effects, hero } = this.rooms
    hero.watch(sprite, body)
    if (sprite.tint !== this.tint) this.splatter(sprite)
    if (sprite.flip === this.flip) return
    this.flip = sprite.flip
    // she has turned, and still slides the other way
    const slides = sprite.flip ? body.vx > FAST : body.vx < -FAST
    if (slides && body.state === 'floor') effects.show('dust', sprite.x, sprite.bottom, { wide: sprite.flip ? -1 : 1 })
  }

  /** The player has been painted. */
  private splatter({ x, y, tint }: Thing) {
    const { effects, world } = this.rooms
    this.tint = tint
    for (const aside of [0, -34, 34]) {
      const size = aside ? 1.6 : 2.4
      effects.show('splash', x + aside, y + 30, { wide: size, high: size, tint })
    }
    hear(world, 'dive')
  }

  /** The player has lost life: a star shows where. Some things hurt on every step. */
  private hurt() {
    const { hero, player, world } = this.rooms
    if (!player || hero.sinceHurt < AGAIN) return
    hero.sinceHurt = 0
    hero.begin('hurt')
    if (!this.hasLost) hear(world, 'hurt')
    const foe = world.things.find((thing) => DANGERS.has(thing.is.role) && touch(thing, player))
    if (foe) this.strike(foe, player)
  }

  private hurtBoss() {
    const { poses, shots, world } = this.rooms
    const boss = world.things.find(({ is }) => is.role === 'boss')
    if (!boss) return // it has fallen
    poses.sinceBossHurt = 0
    hear(world, 'bossHurt', boss)
    for (const ball of shots.ballsAt(boss)) this.strike(ball, boss)
  }

  /** A star where two things meet. */
  private strike(a: Thing, b: Thing) {
    const x = (Math.max(a.left, b.left) + Math.min(a.right, b.right)) / 2
    const y = (Math.max(a.top, b.top) + Math.min(a.bottom, b.bottom)) / 2
    this.rooms.effects.show('hit', x, y)
  }

  /** The level begins anew, and the player hasn't asked for it: so she has lost, and is seen to fall. */
  lose(): boolean {
    const { effects, hero, player, world } = this.rooms
    const { timeScale, nextScene, things } = world
    const isLevel = things.some((thing) => thing.is.role === 'life')
    if (!timeScale || !nextScene || !player || !isLevel) return false
    this.hasLost = true
    hero.begin('lose')
    hear(world, 'lost')
    const isHot = things.some((thing) => thing.is.role === 'fire' && touch(thing, player))
    if (isHot) for (const x of [-24, 4, 28]) effects.show('puff', player.x + x, player.y - x, { vy: -3 })
    return true
  }

  private isStomped({ left, right, bottom }: Thing) {
    const { player } = this.rooms
    return player !== undefined && player.bottom < bottom && player.left < right && player.right > left
  }

  private isOnGround({ left, right, bottom }: Thing) {
    return this.rooms.world.things.some(
      (thing) => thing.solid && Math.abs(thing.top - bottom) < 1 && thing.left < right && thing.right > left,
    )
  }
}
