// How things are drawn at this moment: who was hit trembles, a raft sags under whoever has jumped onto it, and the player
// shrinks where she leaves the picture. It only looks at the world.
import type { Thing } from '../engine/thing.ts'
import type { World } from '../engine/world.ts'
import { type Brush, type Frame, putFrame } from './brush.ts'
import type { Actor } from './cast.ts'
import type { Effects } from './effects.ts'
import type { Hero } from './hero.ts'
import { BALL } from './shots.ts'

/** What she wears while nobody has painted her, and how much of her own colours paint covers. */
export const PLAIN = 0xffffff
const PAINT = 150
const SHINE = 0x9fc0ff
const EDGE = 2
/** The colour of her flash. */
const HURT = 0xff8a78
/** How large a touch button is under a finger. */
const PRESSED = 0.94

/** Times in steps. */
const FLASH = 12
const WHITE = 4
const SHAKE = 16
const SPARE = 24
const SAG = 12
const HOP = 8

/** So near to the picture's upper edge her feet take the view along: a little at first, after so many pixels more all the way, */
const ROOM = 200
const SOFT = 140
/** and so far at most. */
const HIGHEST = 200
/** A floor above the middle takes it along by this part of that, so that the display hides nobody who flies at her there; */
const FLOOR = 0.4
/** with a friend far below only so far, whatever she does. */
const FRIEND = 54
/** How much of the way is left after a step. */
const CALM = 0.93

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

const hop = (since: number, lasts: number) => -5 * Math.sin((since / lasts) * Math.PI)
const shakeHead = (since: number) => (since < SPARE ? 7 * Math.sin((since / SPARE) * Math.PI * 4) : 0)
const tremble = (since: number) => (since < SHAKE ? Math.sin(since * 1.9) * 5 * (1 - since / SHAKE) : 0)

export class Poses {
  player: Thing | undefined
  /** How much flatter than usual she is; below 0 she is stretched. */
  flat = 0
  /** How far the panel at the goal has come, from 0 to 1. */
  panel = 0
  /** Steps since she was hurt, and since the boss was. */
  sinceHurt = Infinity
  sinceBossHurt = Infinity
  /** How far below the picture's middle her floor lies, and how far the view has risen for it: gently, so in two stages. */
  private floor = -Infinity
  private soon = 0
  private risen = 0
  private readonly world: World
  private readonly hero: Hero
  private readonly above: Frame | undefined
  private readonly highest: number
  /** The cart, lift or raft that she has jumped onto last, and steps since then. */
  private boarded: Thing | undefined
  private sinceBoarding = SAG
  /** The heart that was touched last while nobody needed it, and steps since then. */
  private spare: Thing | undefined
  private sinceSpare = SPARE

  constructor(world: World, effects: Effects, hero: Hero) {
    this.world = world
    this.hero = hero
    this.above = effects.framesOf('above')[0]
    this.highest = world.things.some(({ is }) => is.role === 'companion') ? FRIEND : HIGHEST
    this.player = world.things.find(({ body, is }) => body?.values.played && is.role !== 'companion')
    this.riseWithFloor(0)
  }

  step(steps: number) {
    this.sinceHurt += steps
    this.sinceBossHurt += steps
    this.sinceSpare += steps
    this.sinceBoarding += steps
    this.flat *= 0.8 ** steps
    this.riseWithFloor(steps)
  }

  private riseWithFloor(steps: number) {
    const { player, world, floor } = this
    if (!player) return
    const feet = player.bottom - world.cameraY
    // a leap doesn't count, but a fall does: she sees where she lands
    this.floor = player.body?.ground ? feet : Math.max(floor, feet)
    const high = Math.min(this.highest, Math.max(0, -this.floor * FLOOR))
    if (floor === -Infinity) this.soon = this.risen = high
    const stays = CALM ** steps
    this.soon = high + (this.soon - high) * stays
    this.risen = this.soon + (this.risen - this.soon) * stays
  }

  board(raft: Thing) {
    this.boarded = raft
    this.sinceBoarding = 0
  }

  /** A heart is touched, and life is full. */
  decline(heart: Thing) {
    if (this.sinceSpare < SPARE) return
    this.spare = heart
    this.sinceSpare = 0
  }

  /** The brush keeps what it is told here until it is told otherwise. */
  of({ thing, textSince }: Actor, brush: Brush) {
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
      case 'ball':
        pose.wide = pose.high = Math.max(1, BALL / (thing.bottom - thing.top))
        break
      case 'treasure':
        if (thing === this.spare) pose.x = shakeHead(this.sinceSpare)
        break
      case 'life':
      case 'lifeFrame':
        pose.x = tremble(this.sinceHurt)
        if (this.sinceSpare >= SPARE) break
        pose.y = hop(this.sinceSpare, SPARE)
        brush.glow = 120 * (1 - this.sinceSpare / SPARE)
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
        brush.opacity = 255
    }
    if (thing.layer === 'Complete') pose.y = (this.panel - 1) * 640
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
    if (this.boarded && this.player?.body?.ground === this.boarded) pose.y += this.sag
  }

  /** Whoever stands where she does would be hidden behind her. */
  private beside({ x, bottom }: Thing) {
    const { player } = this
    const away = player ? Math.hypot(x - player.x, bottom - player.bottom) : CLOSE
    return BESIDE * Math.max(0, 1 - away / CLOSE)
  }

  /** Draws her at x, y. Wet paint shines at its edges: so she is seen in the dark, too. */
  putHero(brush: Brush, actor: Actor, x: number, y: number, wide: number, high: number) {
    const { thing, picture } = actor
    if (!picture) return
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

  /** The bubble round her where she is above the picture. */
  putBubble(brush: Brush, x: number, bottom: number) {
    const whole = (1 - this.sizeOf(bottom)) / (1 - SMALL)
    if (!whole) return
    brush.opacity = 255 * whole
    putFrame(brush, this.above, x, this.edge + LOW - PANE, whole, whole)
  }

  /** How far the view has risen with her, so that she sees where she flies. */
  get rise() {
    const { player, risen } = this
    if (!player) return risen
    const high = Math.max(0, ROOM + this.top - risen - player.bottom)
    return Math.min(this.highest, risen + (high < SOFT ? high ** 2 / SOFT / 2 : high - SOFT / 2))
  }

  /** The upper edge of the picture. */
  private get edge() {
    return this.top - this.rise
  }

  /** Where that is as long as the view stays in the middle. */
  private get top() {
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
}
