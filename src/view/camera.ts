// Where the view is: it follows the world's camera, rises with the player, trembles when something heavy comes down,
// and moves aside for the panel at the goal.
import { WIDEST } from '../engine/input.ts'
import type { Thing } from '../engine/thing.ts'
import type { World } from '../engine/world.ts'
import type { Brush } from './graphics/brush.ts'

/** The middle of the picture, in game pixels. */
const MIDDLE_X = 640
const MIDDLE_Y = 360
/** What moves more pixels than this in one step has leapt: it is drawn nowhere between. */
const LEAP = 60
/** The view rises when the player's feet come nearer to its upper edge than this, in pixels. */
const ROOM = 200
/** The view begins to rise gently, over so many pixels. */
const SOFT = 140
/** Pixels that the view rises at most. */
const HIGHEST = 200
/** Pixels that the view rises at most where a friend may be far below the player: he stays in sight. */
const FRIEND = 54
/** For a floor above its middle the view rises by this part of the way: the display would hide foes there. */
const FLOOR = 0.4
/** The part of the way to the floor's height that is left after a step. */
const CALM = 0.93
/** Steps for which the view trembles when something heavy comes down. */
const JOLT = 20
/** Pixels that the view moves aside at the goal, so that the panel doesn't cover the player. */
const ASIDE = 485

/** From places in the scene to those in the picture, which is 1280 by 720 pixels with a margin on either side. */
export type OnScreen = Pick<Camera, 'screenX' | 'screenY' | 'margin'>

export class Camera {
  /** How far the picture reaches beyond 1280 pixels on either side. */
  margin = 0
  /** How far the panel at the goal has come, from 0 to 1. */
  panel = 0
  private readonly world: World
  private readonly player: Thing | undefined
  private readonly highest: number
  /** The middle of the view at the last step, and how far it has risen above that: what lies far behind doesn't. */
  private here = { x: 0, y: 0, rise: 0 }
  /** The same at the step before. */
  private before = this.here
  /** Pixels from the middle of the view down to the floor that the player stands on, or has jumped off. */
  private floor = -Infinity
  /** How far the view has risen for that floor. It follows `soon`, which follows the floor: so it begins gently. */
  private risen = 0
  private soon = 0
  /** Pixels by which the view trembles, and steps since it began to. */
  private weight = 0
  private sinceJolt = JOLT

  constructor(world: World, player: Thing | undefined) {
    this.world = world
    this.player = player
    this.highest = world.things.some(({ is }) => is.role === 'companion') ? FRIEND : HIGHEST
    this.riseToFloor(0)
    this.here = this.before = this.place()
  }

  /** The world has made some steps. `passed` doesn't count those in which time stood still. */
  follow(steps: number, passed: number) {
    this.sinceJolt += passed
    this.riseToFloor(passed)
    const from = this.here
    const to = this.place()
    // of several steps only the last one is drawn
    const last = (at: keyof typeof to) => to[at] - (to[at] - from[at]) / steps
    this.before = { x: last('x'), y: last('y'), rise: last('rise') }
    this.here = to
  }

  private riseToFloor(steps: number) {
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

  private place() {
    const { player, risen, world, zoom } = this
    const { cameraX, cameraY, look } = world
    const near = player ? Math.max(0, ROOM + cameraY - MIDDLE_Y / zoom - risen - player.bottom) : 0
    const rise = Math.min(this.highest, risen + (near < SOFT ? near ** 2 / SOFT / 2 : near - SOFT / 2))
    return { x: cameraX + (look.aside ?? 0), y: cameraY, rise }
  }

  private get zoom() {
    return this.world.look.zoom ?? 1
  }

  /** Something heavy comes down, after a delay in steps. */
  jolt(weight: number, delay = 0) {
    if (this.sinceJolt < JOLT && weight < this.weight) return
    this.weight = weight
    this.sinceJolt = -delay
  }

  /** How far the view has dropped as it trembles. It never does while a jump has to be aimed. */
  private get drop() {
    const { player, sinceJolt, weight } = this
    if ((player?.body && player.body.state !== 'floor') || sinceJolt < 0 || sinceJolt >= JOLT) return 0
    return weight * Math.abs(Math.cos(sinceJolt * 0.9)) * (1 - sinceJolt / JOLT)
  }

  /**
   * Lets a brush paint the scene as it is seen `between` the last step and the one before. Tells the middle of the view
   * without its rise, and how far it reaches to either side.
   */
  aim(brush: Brush, between: number) {
    const { before, here, panel, world, zoom } = this
    const isAtStart = world.cameraX - ASIDE - MIDDLE_X - WIDEST < world.ends[0]
    const x = glide(before.x, here.x, between) + panel * (isAtStart ? ASIDE : -ASIDE)
    const y = glide(before.y, here.y, between)
    brush.zoom = zoom
    brush.x = MIDDLE_X - x * zoom
    brush.y = MIDDLE_Y - (y - glide(before.rise, here.rise, between)) * zoom + this.drop
    return { x, y, reach: (MIDDLE_X + this.margin) / zoom }
  }

  /** The upper edge of the view in the scene. */
  get top() {
    const { y, rise } = this.here
    return y - MIDDLE_Y / this.zoom - rise
  }

  screenX(x: number) {
    return MIDDLE_X + (x - this.here.x) * this.zoom
  }

  screenY(y: number) {
    return MIDDLE_Y + (y - this.here.y + this.here.rise) * this.zoom
  }
}

/** From 0 to 1, starting and ending gently. */
export const ease = (t: number) => {
  const part = Math.max(0, Math.min(1, t))
  return part * part * (3 - 2 * part)
}

/** A place `between` two others. */
export const glide = (from: number, to: number, between: number) =>
  Math.abs(to - from) > LEAP ? to : from + (to - from) * between
