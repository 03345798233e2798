// How the hero plays her part. The rules say whether she stands, flies, runs or swims; all else that she does is here.
import type { Body, Thing } from '../engine/thing.ts'
import type { World } from '../engine/world.ts'
import { type Brush, putFrame } from './brush.ts'
import { type Gallery, isLoaded, type Picture } from './gallery.ts'

/** Up and down again, between these steps of an act. */
interface Arc {
  since: number
  until: number
  high: number
}

interface Act {
  picture: string
  /** Steps for which each frame is seen, and which frame comes first. */
  times: readonly number[]
  from?: number
  /** Only her upper half acts: her legs go on with what they do. If they stand, these are their frames, or else 0. */
  legs?: readonly number[]
  loops?: true
  leaps?: Arc
  /** By how much she turns with every step: 256 is a whole turn. */
  turns?: number
  /** What flies up beside her, from where, and how large it is. */
  throws?: Arc & { name: string; x: number; y: number; size: number }
}

/** What she does for a while. Each breaks off those before it. */
const ACTS = {
  toss: {
    picture: 'PlayerToss',
    times: [9, 14, 20, 12],
    legs: [],
    throws: { name: 'BaseballBall', x: 38, y: 14, size: 0.08, since: 9, until: 43, high: 74 },
  },
  land: { picture: 'PlayerCapped', times: [5], from: 1, legs: [1] },
  pitch: { picture: 'PlayerPitch', times: [2, 2, 3, 4, 4], legs: [2, 3, 4, 5] },
  /** She begins anew, and her helmet comes back to her. */
  again: {
    picture: 'PlayerCapped',
    times: [24, 7, 10],
    legs: [],
    throws: { name: 'Helmet', x: -3, y: -28, size: 0.94, since: -24, until: 24, high: 180 },
  },
  hurt: { picture: 'PlayerHurt', times: [5, 9, 9, 7], legs: [] },
  cheer: {
    picture: 'PlayerCheer',
    times: [6, 10, 10, 10, 8],
    loops: true,
    leaps: { since: 6, until: 28, high: 34 },
    throws: { name: 'Helmet', x: -3, y: -30, size: 0.94, since: 6, until: 36, high: 80 },
  },
  lose: {
    picture: 'PlayerTumble',
    times: [12, 99],
    leaps: { since: 0, until: 26, high: 84 },
    turns: -11,
    throws: { name: 'Helmet', x: 14, y: -30, size: 0.94, since: 0, until: 36, high: 150 },
  },
} satisfies Record<string, Act>
const order: readonly Act[] = Object.values(ACTS)

/** Pictures without legs to stand on: no upper half goes with them. From these frames on she throws, */
const THROWS: Readonly<Record<string, number>> = { PlayerClimb: 7, PlayerSwim: 6 }
/** each frame for two of a pitch. */
const THROW = 3

/** What she may do at any time. */
const MOVES = ['PlayerLegs', 'PlayerFall', 'PlayerSkid', 'PlayerTeeter', ...order.map(({ picture }) => picture)]

/** On the last of the ground she sways: these frames if she looks at the drop, or has it behind her. */
const SWAYS = [
  [0, 1, 2, 1],
  [3, 3, 4, 4],
] as const
const SWAY = 9
/** Whoever stands beside so low a step doesn't sway. */
const STEP = 9
/** Where the ground ends nearer to her middle than this, she sways, */
const SURE = 9
/** and where the foot is that she stands on then: before the drop, and with her back to it. */
const SOLES = [5, 2] as const
/** How fast she finds it, and the rope that she has caught, in pixels a step. */
const SHUFFLE = 3
const PULL = 10

/** The rules' animations. */
const STANDING = 0
const IN_THE_AIR = 1
const SWIMMING = 3
/** So many animations further lies a frame's number, for when she looks left: it would be mirrored. */
const NUMBER = 4

/** Speeds ahead, up to which she still slides back and pushes herself off. */
const SLIDES = -90
const PUSHES = 60
/** Speeds downwards, from which on she falls, and falls deeper than she has jumped. */
const FALLS = 170
const PLUNGES = 830
/** She climbs so far with each hand, reaches for a ladder so far beside her, and struggles so often on her way down. */
const HAND = 17
const HOLD = 44
const STRUGGLE = 50
/** Steps without a move after which she looks round on a ladder, and plays with the ball. */
const HANGS = 14
const BORED = 260
/** By how much she falls faster with every step. */
const WEIGHT = 0.36
/** How much she grows by breathing in, and how far below her origin the ground is. */
const BREATH = 0.012
const GROUND = 55

const arc = (age: number, { since, until, high }: Arc) => {
  const part = (age - since) / (until - since)
  return part > 0 && part < 1 ? 4 * part * (1 - part) * high : 0
}

/** How far it is to where she can hold the thinnest of these ladders with both hands. */
function beside({ x }: Thing, held: readonly Thing[]): number {
  if (!held.length) return 0
  const thinnest = held.reduce((a, b) => (b.width < a.width ? b : a))
  const room = Math.max(0, thinnest.width / 2 - HAND)
  return Math.max(thinnest.x - room, Math.min(thinnest.x + room, x)) - x
}

export class Hero {
  private readonly world: World
  private readonly gallery: Gallery
  private readonly pictures = new Map<string, Picture>()
  private act: Act | undefined
  /** Steps since it began, and those of the fall before it. */
  private age = 0
  private falls = 0
  /** A frame for what her body does, where the rules know no better. */
  private does: readonly [picture: string, frame: number, animation?: number] | undefined
  /** How far beside her box she is drawn, so that there is ground under one foot, or a rope in her hands. */
  private aside = 0
  /** Steps since she was looked at. */
  private passed = 0
  /** Steps without a move. */
  private idle = 0
  private wasY = 0
  private wasVx = 0

  constructor(world: World, gallery: Gallery) {
    this.world = world
    this.gallery = gallery
    if (world.characters.length) for (const name of MOVES) this.find(name, false)
  }

  /** She may have to fall first, so many pixels: tells how many steps that takes. */
  begin(name: keyof typeof ACTS, height = 0): number {
    const act = ACTS[name]
    if (this.act && order.indexOf(act) < order.indexOf(this.act)) return 0
    this.act = act
    this.falls = Math.sqrt((2 * height) / WEIGHT)
    this.age = -this.falls
    return this.falls
  }

  /** Goes on by some steps. */
  step(passed: number) {
    this.age += passed
    this.idle += passed
    this.passed = passed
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
    const held = body.state === 'climbing' ? this.held(sprite) : []
    this.does = held.length ? this.climb(sprite, held) : this.move(sprite, body)
    const aside = body.state === 'floor' && !body.vx ? this.balance(sprite) : beside(sprite, held)
    const most = (held.length ? PULL : SHUFFLE) * this.passed
    this.aside += Math.max(-most, Math.min(most, aside - this.aside))
    const throws = this.act === ACTS.pitch && THROWS[this.does?.[0] ?? '']
    if (this.does && throws) {
      // on a ladder she is seen from behind, and has frames of her own for either side
      const side = sprite.flip && this.does[0] === 'PlayerClimb' ? THROW : 0
      this.does = [this.does[0], throws + side + (this.at >> 1)]
    }
    this.wasY = sprite.y
    this.wasVx = body.vx
    if (this.act === ACTS.toss && !this.idle) this.act = undefined
    if (this.idle < BORED || sprite.animation !== STANDING || this.does) return
    this.begin('toss')
    this.idle = 0
  }

  private move({ animation, frame, flip, y }: Thing, { state, vx, vy }: Body): Hero['does'] {
    const way = flip ? -1 : 1
    const gains = (vx - this.wasVx) * way
    if (animation === SWIMMING) return ['PlayerSwim', frame]
    if (animation === IN_THE_AIR) {
      if (vy > PLUNGES) return ['PlayerFall', 1 + (Math.floor(y / STRUGGLE) & 1)]
      if (vy > FALLS) return ['Player', 2, IN_THE_AIR]
      return vy > -FALLS ? ['PlayerFall', 0] : undefined
    }
    if (state !== 'floor') return
    if (gains < 0 && vx * way > 0) return ['PlayerSkid', 2]
    return gains > 0 && vx * way < PUSHES ? ['PlayerSkid', vx * way < SLIDES ? 0 : 1] : undefined
  }

  /** One pixel of ground carries her. Tells how far she has to be drawn from her box to stand on it. */
  private balance({ x, left, right, bottom, flip }: Thing): number {
    const { solids, ledges } = this.world
    const near = [...solids.column(solids.at(left)), ...solids.column(solids.at(right)), ...ledges]
    const floors = near.filter(
      (floor) => Math.abs(floor.top - bottom) < STEP && floor.left < right && floor.right > left,
    )
    const toLeft = x - Math.min(...floors.map((floor) => floor.left))
    const toRight = Math.max(...floors.map((floor) => floor.right)) - x
    const ground = Math.min(toLeft, toRight)
    if (!floors.length || ground > SURE) return 0
    const isBackwards = toLeft < toRight !== flip
    this.does ??= ['PlayerTeeter', SWAYS[isBackwards ? 1 : 0][Math.floor(this.idle / SWAY) & 3] ?? 0]
    const way = Math.max(0, SOLES[isBackwards ? 1 : 0] - ground)
    return toLeft < toRight ? way : -way
  }

  private held({ x, y, top: head }: Thing): readonly Thing[] {
    return this.world.climbables.filter(
      ({ left, right, top, bottom }) => left < x + HOLD && right > x - HOLD && top < y + GROUND && bottom > head,
    )
  }

  /** Hand over hand; where the ladder ends she pulls herself up, and at last she stands on it. */
  private climb({ y }: Thing, held: readonly Thing[]): Hero['does'] {
    const above = y - Math.min(...held.map(({ top }) => top))
    if (above < 2 - GROUND) return ['Player', 0]
    if (above < 40) return ['PlayerClimb', above < -4 ? 6 : 5]
    return ['PlayerClimb', this.idle > HANGS ? 4 : Math.floor(-y / HAND) & 3]
  }

  /** Draws her at x, y; `picture` has the animations that the rules know. */
  put(
    brush: Brush,
    { animation, frame, flip }: Thing,
    picture: Picture,
    x: number,
    y: number,
    wide: number,
    high: number,
  ) {
    const { act, age, does } = this
    const legs = this.find('PlayerLegs')
    const isHeld = act?.legs && does && does[0] in THROWS
    const acting = legs && act && !isHeld && age >= 0 && this.find(act.picture)
    const doing = does && (!act || isHeld) && this.find(does[0])
    // from behind, and when she tumbles, there is no left and right
    const way = flip && !act?.turns && (acting || does?.[0] !== 'PlayerClimb') ? -1 : 1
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
    } else if (doing) show(doing, does[2] ?? 0, does[1])
    else {
      const breath = animation === STANDING ? BREATH * Math.sin(this.idle / 16) : 0
      y -= GROUND * breath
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
