// What the picture adds to what happens: dust, glints, puffs, a flash, and their sounds. It only looks at the world;
// rules know nothing of it, and while time stands still it stands still too, but for the feast at the goal.
import type { Role } from '../engine/kind.ts'
import { type Body, type Thing, touch } from '../engine/thing.ts'
import type { World } from '../engine/world.ts'
import { type Brush, type Frame, putFrame } from './brush.ts'
import { type Actor, type Cast, pictureName } from './cast.ts'
import { Effects } from './effects.ts'
import { collapse, crumble, dissolve, flatten, knock, linger, rebound, SUFFERING } from './exits.ts'
import { Feast } from './feast.ts'
import type { Gallery, Picture } from './gallery.ts'
import { Hero } from './hero.ts'
import { hear, SEEN, SHOTS } from './sounds.ts'
import { Waters } from './waters.ts'

const DANGERS = new Set<Role | undefined>(['foe', 'boss', 'fire'])

/** The colour of the player's flash. */
const HURT = 0xff8a78
/** What she wears while nobody has painted her, and how much of her own colours paint covers. */
const PLAIN = 0xffffff
const PAINT = 150
const SHINE = 0x9fc0ff
const EDGE = 2
/** How large a touch button is under a finger. */
const PRESSED = 0.94

/** Times in steps. */
const FLASH = 12
const WHITE = 4
const SHAKE = 16
/** Who is hurt without a pause winces this often. */
const AGAIN = 24
const JOLT = 20
/** After which a wall's stones reach the ground. */
const DROP = 12
const HOP = 8
const SAG = 12
const DUST = 16
const PUFF = 18
const GLINT = 14
const HIT = 10
const SPARE = 24
/** Who was hit out of sight falls so long after he has come into view, and not if that takes longer than this. */
const STANDS = 50
const LATE = 600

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

/** The size of the ball for which the trail is drawn, and the way after which it is whole. */
const BALL_SIZE = 12
const TRAIL = 60
/** What is thrown at her has one, too: some of it is small, and all of it is fast. */
const DANGER = 0xff5a8a
/** No wider than for so large a ball. */
const WIDEST = 2

/** The player's height, how small she is at most where she leaves the picture, and how far below its edge her feet stay. */
const TALL = 120
const VIEW = 720
const SMALL = 0.55
const LOW = 97
/** The middle of the bubble round her: how far above those feet. */
const PANE = 30

/** A friend who is no farther away than this is drawn up to so far beside her. */
const CLOSE = 80
const BESIDE = 40

/** One for all: it is read at once. */
const pose = { x: 0, y: 0, wide: 1, high: 1 }

/** A number without its fraction. */
const whole = (text: string) => text.split('.')[0]

const hop = (since: number, lasts: number) => -5 * Math.sin((since / lasts) * Math.PI)
const shakeHead = (since: number) => (since < SPARE ? 7 * Math.sin((since / SPARE) * Math.PI * 4) : 0)
const tremble = (since: number) => (since < SHAKE ? Math.sin(since * 1.9) * 5 * (1 - since / SHAKE) : 0)

export class Answers {
  readonly hero: Hero
  private readonly world: World
  private readonly effects: Effects
  private readonly trail: Frame | undefined
  private readonly above: Frame | undefined
  private readonly waters: Waters
  /** Balls in the air. */
  private readonly balls = new Set<Thing>()
  /** What each of them has flown into and not hurt. */
  private readonly unhurt = new WeakMap<Thing, Thing | undefined>()
  /** Where each shot began. */
  private readonly muzzles = new WeakMap<Thing, number>()
  /** Whom they have hit, and nobody has seen fall yet. */
  private hit: { thing: Thing; frame: Frame; ball: Thing; time: number; falls?: number }[] = []
  private feast: Feast | undefined

  private player: Thing | undefined
  private state: Body['state'] = 'floor'
  private falling = 0
  private flip = false
  private tint = PLAIN
  private ground: Thing | undefined
  /** The cart, lift or raft that the player has jumped onto last. */
  private boarded: Thing | undefined
  private sinceBoarding = SAG
  private hasLost = false
  private sinceHurt = AGAIN
  private sinceBossHurt = SHAKE
  /** The heart that was touched last while nobody needed it, and steps since then. */
  private spare: Thing | undefined
  private sinceFull = SPARE
  /** How far the view drops under something heavy, and steps since then. */
  private weight = 0
  private sinceJolt = JOLT
  private isPaused = false
  /** How much flatter than usual the player is; below 0 she is stretched. */
  private flat = 0

  constructor(world: World, gallery: Gallery) {
    this.world = world
    this.effects = new Effects(gallery, world.look.theme)
    this.trail = this.effects.framesOf('trail')[0]
    this.above = this.effects.framesOf('above')[0]
    this.hero = new Hero(world, gallery)
    this.waters = new Waters(world, this.effects)
  }

  /** The world has made some steps. */
  follow(cast: Cast, steps: number) {
    this.step(steps)
    cast.update(this)
    for (const actor of cast.actors) this.watch(actor)
    for (const ball of this.balls) {
      const isAnswered = this.shrugOff(ball)
      if (!ball.gone) continue
      this.balls.delete(ball)
      if (!isAnswered) hear(this.world, 'rebound', ball)
    }
    this.knockOver()
  }

  private step(steps: number) {
    const { timeScale, layers } = this.world
    const passed = steps * (layers.Complete ? 1 : timeScale)
    this.sinceHurt += passed
    this.sinceBossHurt += passed
    this.sinceFull += passed
    this.sinceJolt += passed
    this.sinceBoarding += passed
    this.flat *= 0.8 ** passed
    this.effects.step(passed)
    this.hero.step(passed)
    this.waters.step(passed)
    this.feast?.step(passed)
    if (layers.Complete && this.player) this.feast ??= new Feast(this.world, this.effects, this.hero, this.player)
    if (layers.Menu && !this.isPaused) hear(this.world, 'panel')
    this.isPaused = layers.Menu
  }

  /** Something new, such as a shot. */
  enter({ thing }: Actor) {
    if (thing.is.shot) this.muzzles.set(thing, thing.x)
    const sound = SHOTS[thing.kind.name]
    if (sound) hear(this.world, sound, thing)
    if (sound === 'cannon' && this.world.away(thing) < 0.5) this.jolt(2)
    if (thing.is.role === 'treasure')
      for (const [x, y, wait] of SPARKLE) this.effects.show('glint', thing.x + x, thing.y + y, GLINT, { age: -wait })
    if (thing.is.role !== 'ball') return
    this.balls.add(thing)
    this.hero.begin('pitch')
  }

  /** Compares a thing with how it was at the last step. */
  private watch(actor: Actor) {
    const { thing } = actor
    const { role } = thing.is
    if (thing.opacity !== actor.opacity) {
      if (actor.opacity === 255 && role === 'treasure') this.effects.show('glint', thing.x, thing.y, GLINT)
      actor.opacity = thing.opacity
    }
    const isSpare = thing.kind.name === HEART && this.player && touch(thing, this.player)
    if (isSpare && this.sinceFull >= SPARE) {
      this.spare = thing
      this.sinceFull = 0
    }
    if (thing.text !== actor.text) {
      // a clock with tenths hops once a second
      if (whole(thing.text) !== whole(actor.text)) actor.textSince = this.world.time
      actor.text = thing.text
    }
    if (thing.body?.values.played && role !== 'companion') this.watchBody(thing, thing.body)
    else if (role === 'hero') this.watchTurn(thing)
    if (thing.width === actor.width) return
    if (thing.width < actor.width && role === 'life') this.hurt()
    else if (thing.width < actor.width && role === 'bossLife') this.hurtBoss()
    actor.width = thing.width
  }

  private watchBody(thing: Thing, body: Body) {
    const middle = (thing.left + thing.right) / 2
    if (body.state === 'floor' && this.state !== 'floor' && this.falling > HARD) {
      this.flat = 0.1
      this.hero.begin('land')
      if (this.falling > DEEP) hear(this.world, 'landing')
      this.effects.show('dust', middle - 10, thing.bottom, DUST)
      this.effects.show('dust', middle + 10, thing.bottom, DUST, { wide: -1 })
    } else if (body.state === 'jumping' && this.state === 'floor') {
      this.flat = -0.16
      this.effects.show('dust', middle, thing.bottom, DUST, { wide: body.vx < 0 ? -1 : 1 })
    }
    if (body.ground !== this.ground && body.ground?.loose) {
      this.boarded = body.ground
      this.sinceBoarding = 0
      hear(this.world, 'boarding')
    }
    this.waters.follow(thing, body)
    this.player = thing
    this.ground = body.ground
    this.state = body.state
    this.falling = body.vy
  }

  /** The player has turned while she still slides the other way. */
  private watchTurn(thing: Thing) {
    const body = this.player?.body
    if (!body || !this.world.timeScale) return
    this.hero.watch(thing, body)
    if (thing.tint !== this.tint) this.splatter(thing)
    if (thing.flip === this.flip) return
    this.flip = thing.flip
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
    const { effects, world } = this
    const { role } = thing.is
    const x = (thing.left + thing.right) / 2
    const y = (thing.top + thing.bottom) / 2
    const frame = picture.frames[thing.animation]?.[thing.frame]
    const pieces = thing.solid || role === 'boss' ? effects.framesOf(`${pictureName(thing, world.look)}Pieces`) : []
    const ball = this.ballAt(thing)
    if (role === 'treasure') effects.show('glint', x, y, GLINT)
    else if (role === 'boss' && frame) {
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
      // one that has hit a foe is forgotten already
      if (this.balls.has(thing)) rebound(effects, thing, frame)
    } else if (thing.is.shot) {
      const size = Math.max(0.3, (thing.bottom - thing.top) / SPLASH)
      effects.show('puff', x, y, PUFF / 2, { wide: size, high: size })
    } else if (ball && frame) {
      // one that flies on may hit more
      if (ball.gone) this.balls.delete(ball)
      this.hit.push({ thing, frame, ball, time: world.time })
    } else if (frame && this.isStomped(thing)) {
      flatten(effects, thing, frame)
      hear(world, 'stomp', thing)
    } else effects.show('puff', x, y, PUFF)
  }

  /** Whoever was hit out of sight stands there until the view comes, and falls then. */
  private knockOver() {
    const { effects, world } = this
    this.hit = this.hit.filter((one) => {
      const { thing, frame, ball, time } = one
      if (world.away(thing) > SEEN) return world.time - time < LATE
      if (!one.falls) {
        const stands = time === world.time ? 0 : STANDS
        one.falls = world.time + stands
        if (stands) linger(effects, thing, frame, stands)
      }
      if (world.time < one.falls) return true
      knock(effects, thing, frame, ball)
      hear(world, 'hit', thing)
      return false
    })
  }

  /** The player has lost life: a star shows where. Some things hurt on every step. */
  private hurt() {
    const { player, world } = this
    if (!player || this.sinceHurt < AGAIN) return
    this.sinceHurt = 0
    this.hero.begin('hurt')
    if (!this.hasLost) hear(world, 'hurt')
    const foe = world.things.find((thing) => DANGERS.has(thing.is.role) && touch(thing, player))
    if (foe) this.strike(foe, player)
  }

  private hurtBoss() {
    const boss = this.world.things.find(({ is }) => is.role === 'boss')
    if (!boss) return // it has fallen
    this.sinceBossHurt = 0
    hear(this.world, 'bossHurt', boss)
    for (const ball of this.balls) if (touch(ball, boss)) this.strike(ball, boss)
  }

  /** A ball that does nothing to what it flies into is answered once: steel rings, fire and shots hiss. */
  private shrugOff(ball: Thing) {
    const { effects, world } = this
    const other = world.things.find(
      (thing) => DANGERS.has(thing.is.role) && thing.visible && thing.opacity > 0 && touch(thing, ball),
    )
    if (other === this.unhurt.get(ball)) return false
    this.unhurt.set(ball, other)
    if (!other || (other.is.role === 'boss' && !this.sinceBossHurt)) return false
    const isSteel = other.is.role !== 'fire' && !other.is.shot
    effects.show(isSteel ? 'clang' : 'puff', ball.x, ball.y, HIT)
    hear(world, isSteel ? 'clink' : 'hiss', ball)
    return true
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

  /** How a thing is drawn at this moment. The brush keeps it until it is told otherwise. */
  pose({ thing, textSince }: Actor, brush: Brush) {
    pose.x = pose.y = 0
    pose.wide = pose.high = 1
    brush.glow = 0
    if (thing === this.boarded) pose.y = this.sag
    switch (thing.is.role) {
      case 'hero':
        this.poseHero(thing, brush)
        break
      case 'companion':
        pose.x = this.beside(thing)
        break
      case 'treasure':
        if (thing === this.spare) pose.x = shakeHead(this.sinceFull)
        break
      case 'life':
      case 'lifeFrame':
        pose.x = tremble(this.sinceHurt)
        if (this.sinceFull >= SPARE) break
        pose.y = hop(this.sinceFull, SPARE)
        brush.glow = 120 * (1 - this.sinceFull / SPARE)
        break
      case 'boss':
        if (this.sinceBossHurt < WHITE) brush.glow = 230
        pose.x = tremble(this.sinceBossHurt)
        break
      case 'bossLife':
        pose.x = tremble(this.sinceBossHurt)
        break
      case 'pad':
        if (!this.world.over(thing.kind).length) break
        pose.wide = pose.high = PRESSED
        brush.glow = 170
    }
    if (thing.layer === 'Complete') pose.y = ((this.feast?.panel ?? 0) - 1) * 640
    else if (thing.text) {
      const since = this.world.time - textSince
      if (since < HOP) pose.y = hop(since, HOP)
    }
    return pose
  }

  private poseHero({ bottom, y, tint }: Thing, brush: Brush) {
    if (tint !== PLAIN) brush.glow = PAINT
    if (this.sinceHurt < FLASH && this.sinceHurt % 8 < 4) {
      brush.glow = 130
      brush.tint = HURT
    }
    // whoever jumps out of the picture is seen from afar, in a bubble at its edge
    const size = this.sizeOf(bottom)
    const feet = Math.max(bottom, this.edge + LOW)
    pose.high = (1 - this.flat) * size
    pose.wide = (1 + this.flat * 0.7) * size
    // the feet stay where they are
    pose.y = feet - y - (bottom - y) * pose.high
    if (this.ground === this.boarded) pose.y += this.sag
  }

  /** Whoever stands where she does would be hidden behind her. */
  private beside({ x, bottom }: Thing) {
    const { player } = this
    const away = player ? Math.hypot(x - player.x, bottom - player.bottom) : CLOSE
    return BESIDE * Math.max(0, 1 - away / CLOSE)
  }

  /** Draws her at x, y. Wet paint shines at its edges: so she is seen in the dark, too. */
  putHero(brush: Brush, thing: Thing, picture: Picture, x: number, y: number, wide: number, high: number) {
    if (thing.tint !== PLAIN) {
      const { tint, glow } = brush
      brush.tint = SHINE
      brush.glow = 255
      for (const way of [-EDGE, EDGE]) {
        this.hero.put(brush, thing, picture, x + way, y, wide, high)
        this.hero.put(brush, thing, picture, x, y + way, wide, high)
      }
      brush.tint = tint
      brush.glow = glow
    }
    this.hero.put(brush, thing, picture, x, y, wide, high)
  }

  /** The upper edge of the picture. */
  private get edge() {
    const { cameraY, look } = this.world
    return cameraY - VIEW / 2 / (look.zoom ?? 1)
  }

  /** How large she is with her feet here. */
  private sizeOf(bottom: number) {
    return Math.max(SMALL, Math.min(1, (bottom - this.edge) / TALL))
  }

  /** A cart, lift or raft gives way a little under who jumps onto it. */
  private get sag() {
    return this.sinceBoarding < SAG ? 5 * Math.sin((this.sinceBoarding / SAG) * Math.PI) : 0
  }

  /** What lies under a thing. */
  underlay(thing: Thing, x: number, y: number, brush: Brush) {
    const { is, vx, top, bottom } = thing
    if (is.role === 'hero') this.putBubble(x, bottom, brush)
    if (!is.shot || !vx) return
    const size = (bottom - top) / BALL_SIZE
    const high = is.role === 'ball' ? size : Math.max(1, Math.min(WIDEST, size))
    const long = high * Math.min(1, Math.abs(x - (this.muzzles.get(thing) ?? x)) / TRAIL)
    if (is.role !== 'ball') brush.tint = DANGER
    putFrame(brush, this.trail, x, y, vx < 0 ? -long : long, high)
  }

  private putBubble(x: number, bottom: number, brush: Brush) {
    const whole = (1 - this.sizeOf(bottom)) / (1 - SMALL)
    if (!whole) return
    brush.opacity = 255 * whole
    putFrame(brush, this.above, x, this.edge + LOW - PANE, whole, whole)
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
