// What the player looks like: her picture is a thing of its own (the role `hero`), her body another one.
import type { Body, Thing } from '../../engine/thing.ts'
import type { World } from '../../engine/world.ts'
import type { Camera } from '../camera.ts'
import { type Brush, putFrame } from '../graphics/brush.ts'
import { type Gallery, isLoaded, type Picture } from '../graphics/gallery.ts'
import { ACTS, type Act, type Arc, order } from './acts.ts'
import { FEET, type Move, moveOf, STANDING } from './moves.ts'

/** Pictures that come up in mid-play. */
const PICTURES = ['above', 'PlayerLegs', 'PlayerFall', 'PlayerSkid', 'PlayerTeeter', ...order.map((act) => act.picture)]
/** Pictures in which she has no legs to stand on, so that no upper half fits them: the frames at which she throws. */
const THROWS: Readonly<Record<string, number>> = { PlayerClimb: 7, PlayerSwim: 6 }
/** The number of frames that such a throw has. */
const THROW = 3
/** So many animations further lie frames with her number, for when she looks left: it would be mirrored. */
const NUMBER = 4
/** Steps without a move after which she plays with the ball. */
const BORED = 260
/** By how many pixels a step she falls faster with every step. */
const WEIGHT = 0.36
/** By how much she grows as she breathes in. */
const BREATH = 0.012
/** Steps for which a raft gives way under her. */
const SAG = 12

/** The player's tint as long as there is no paint on her. */
export const PLAIN = 0xffffff
/** How much of her own colours paint covers, of 255. */
const PAINT = 150
/** The colour of wet paint at its edges, and their width in pixels. */
const [SHINE, EDGE] = [0x9fc0ff, 2]
/** The colour in which she flashes when she is hurt, and the steps for which she does. */
const [HURT, FLASH] = [0xff8a78, 12]

/** Her height in pixels. With her feet nearer to the view's upper edge than that she shrinks. */
const TALL = 120
/** The part of her size that she keeps however high she flies. */
const SMALL = 0.55
/** Pixels from that edge down to her feet, however high she flies. */
const LOW = 97
/** Pixels from her feet up to the middle of the bubble that is round her there. */
const PANE = 30

const arc = (age: number, { since, until, high }: Arc) => {
  const part = (age - since) / (until - since)
  return part > 0 && part < 1 ? 4 * part * (1 - part) * high : 0
}

export class Hero {
  /** How much flatter than usual she is; below 0 she is stretched. */
  flat = 0
  /** Steps since she was hurt. */
  sinceHurt = Infinity
  /** Her body. */
  readonly player: Thing | undefined
  private readonly world: World
  private readonly gallery: Gallery
  private readonly camera: Camera
  private readonly pictures = new Map<string, Picture>()
  private act: Act | undefined
  /** Steps since her act began, and those of the fall before it. */
  private age = 0
  private falls = 0
  /** What her body does, if there is a better frame for it than that of the rules. */
  private move: Move | undefined
  /** How far beside her box she is drawn, so that there is ground under one foot, or a rope in her hands. */
  private aside = 0
  /** Steps since `watch` was called. */
  private passed = 0
  /** Steps without a move. */
  private idle = 0
  private wasY = 0
  private wasVx = 0
  /** The cart, lift or raft that she has jumped onto last, and steps since then. */
  private raft: Thing | undefined
  private sinceBoarding = SAG

  constructor(world: World, gallery: Gallery, camera: Camera, player: Thing | undefined) {
    this.world = world
    this.gallery = gallery
    this.camera = camera
    this.player = player
    if (world.characters.length) for (const name of PICTURES) this.find(name, false)
  }

  /** Begins an act. She may have to fall first, so many pixels: tells how many steps that takes. */
  begin(name: keyof typeof ACTS, height = 0): number {
    const act = ACTS[name]
    if (this.act && order.indexOf(act) < order.indexOf(this.act)) return 0
    this.act = act
    this.falls = Math.sqrt((2 * height) / WEIGHT)
    this.age = -this.falls
    return this.falls
  }

  board(raft: Thing) {
    this.raft = raft
    this.sinceBoarding = 0
  }

  /** How far a cart, lift or raft gives way under her. */
  sagOf(raft: Thing | undefined) {
    if (!raft || raft !== this.raft || this.sinceBoarding >= SAG) return 0
    return 5 * Math.sin((this.sinceBoarding / SAG) * Math.PI)
  }

  step(passed: number) {
    this.age += passed
    this.idle += passed
    this.passed = passed
    this.sinceHurt += passed
    this.sinceBoarding += passed
    this.flat *= 0.8 ** passed
    const { times, loops } = this.act ?? {}
    const whole = times?.reduce((sum, time) => sum + time) ?? 0
    if (this.age < whole) return
    if (loops) this.age -= whole
    else this.act = undefined
  }

  /** The frame of her act at this moment. */
  private get at() {
    const { times = [] } = this.act ?? {}
    let at = 0
    for (let left = this.age; left >= (times[at] ?? Infinity); at++) left -= times[at] ?? 0
    return at
  }

  /** Looks at what her body does. */
  watch(sprite: Thing, body: Body) {
    if (body.vx || sprite.y !== this.wasY) this.idle = 0
    const { move, aside, speed } = moveOf(this.world, sprite, body, this.wasVx, this.idle)
    const most = speed * this.passed
    this.aside += Math.max(-most, Math.min(most, aside - this.aside))
    const throws = this.act === ACTS.pitch && THROWS[move?.[0] ?? '']
    // on a ladder she is seen from behind, and has frames of her own for either side
    const side = sprite.flip && move?.[0] === 'PlayerClimb' ? THROW : 0
    this.move = move && throws ? [move[0], throws + side + (this.at >> 1)] : move
    this.wasY = sprite.y
    this.wasVx = body.vx
    if (this.act === ACTS.toss && !this.idle) this.act = undefined
    if (this.idle < BORED || sprite.animation !== STANDING || this.move) return
    this.begin('toss')
    this.idle = 0
  }

  /** Draws her at x, y. If she jumps out of the view she is seen from afar, in a bubble at its edge. */
  draw(brush: Brush, sprite: Thing, picture: Picture, x: number, y: number) {
    const { bottom, opacity, scaleX, scaleY, tint } = sprite
    const { top } = this.camera
    const size = Math.max(SMALL, Math.min(1, (bottom - top) / TALL))
    const bubble = (1 - size) / (1 - SMALL)
    brush.opacity = 255 * bubble
    if (bubble) putFrame(brush, this.find('above')?.frames[0]?.[0], x, top + LOW - PANE, bubble, bubble)

    const wide = scaleX * (1 + this.flat * 0.7) * size
    const high = (1 - this.flat) * size
    // her feet stay where they are
    y += Math.max(bottom, top + LOW) - sprite.y - (bottom - sprite.y) * high + this.sagOf(this.player?.body?.ground)
    const put = (aside: number, below: number) =>
      this.put(brush, sprite, picture, x + aside, y + below, wide, scaleY * high)
    brush.opacity = opacity
    if (tint !== PLAIN) {
      // wet paint shines at its edges: so she is seen in the dark, too
      brush.tint = SHINE
      brush.glow = 255
      for (const way of [-EDGE, EDGE]) {
        put(way, 0)
        put(0, way)
      }
    }
    const isRed = this.sinceHurt < FLASH && this.sinceHurt % 8 < 4
    brush.tint = isRed ? HURT : tint
    brush.glow = isRed ? 130 : tint === PLAIN ? 0 : PAINT
    put(0, 0)
  }

  /** Puts the frames of what she does; `picture` has the animations that the rules know. */
  private put(brush: Brush, sprite: Thing, picture: Picture, x: number, y: number, wide: number, high: number) {
    const { animation, frame, flip } = sprite
    const { act, age, move } = this
    const legs = this.find('PlayerLegs')
    const isHeld = act?.legs && move && move[0] in THROWS
    const acting = legs && act && !isHeld && age >= 0 && this.find(act.picture)
    const moving = move && (!act || isHeld) && this.find(move[0])
    // from behind, and when she tumbles, there is no left and right
    const way = flip && !act?.turns && (acting || move?.[0] !== 'PlayerClimb') ? -1 : 1
    const show = ({ frames }: Picture, animation: number, frame: number) => {
      // what looks like the first frame isn't drawn again
      const row = frames[animation] ? animation : STANDING
      const at = frames[row]?.[frame] ? frame : 0
      putFrame(brush, frames[row]?.[at], x, y, way * wide, high)
      if (way < 0) putFrame(brush, frames[row + NUMBER]?.[at], x, y, -wide, high)
    }
    x += this.aside
    if (act) y += (WEIGHT * (this.falls + Math.min(0, age)) ** 2) / 2 - (act.leaps ? arc(age, act.leaps) : 0)
    if (acting) {
      const { at } = this
      if (act.legs) show(legs, animation, animation === STANDING ? (act.legs[at] ?? 0) : frame)
      brush.turn = (act.turns ?? 0) * age
      show(acting, 0, (act.from ?? 0) + at)
      if (act.throws) this.throw(brush, act.throws, x, y, way)
      brush.turn = 0
    } else if (moving) show(moving, move[2] ?? 0, move[1])
    else {
      const breath = animation === STANDING ? BREATH * Math.sin(this.idle / 16) : 0
      y -= FEET * breath
      high += breath
      show(picture, animation, frame)
    }
  }

  private throw(brush: Brush, thrown: NonNullable<Act['throws']>, x: number, y: number, way: number) {
    const { name, size, since, until } = thrown
    const part = (this.age - since) / (until - since)
    if (part < 0 || part >= 1) return
    brush.turn = 256 * part
    const up = arc(this.age, thrown) - thrown.y
    putFrame(brush, this.find(name)?.frames[0]?.[0], x + thrown.x * way, y - up, way * size, size)
  }

  /** A picture, as soon as it is there. */
  private find(name: string, seen = true): Picture | undefined {
    const picture = this.pictures.get(name) ?? this.gallery.find(name, this.world.look.theme, seen)
    if (picture) this.pictures.set(name, picture)
    return picture && isLoaded(picture) ? picture : undefined
  }
}
