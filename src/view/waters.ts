// What water answers to whoever swims: a splash where the surface breaks, and bubbles in the deep.
import type { Body, Thing } from '../engine/thing.ts'
import type { World } from '../engine/world.ts'
import type { Effects } from './effects.ts'
import { hear } from './sounds.ts'

/** Times in steps. */
const SPLASH = 26
const BUBBLES = 44
const BREATH = 80

/** Pixels a second at which a swimmer breaks the surface, and at which that is a great splash. */
const SOFT = 60
const HARD = 600
/** So much faster a stroke makes who swims. */
const STROKE = 150
/** How far below the surface air rises from the mouth. */
const DEEP = 40
/** Whoever is in the water up to here swims. */
const FEET = 8

export class Waters {
  private readonly world: World
  private readonly effects: Effects
  private readonly pools: readonly Thing[]
  /** The one that is swum in. */
  private pool: Thing | undefined
  private vy = 0
  private sinceSplash = 0
  private sinceBreath = 0

  constructor(world: World, effects: Effects) {
    this.world = world
    this.effects = effects
    this.pools = world.things.filter(({ is }) => is.role === 'water')
  }

  step(steps: number) {
    this.sinceSplash += steps
    this.sinceBreath += steps
  }

  /** Compares the player with how she was at the last step. */
  follow({ left, right, top, bottom, flip }: Thing, { vy }: Body) {
    const x = (left + right) / 2
    const feet = bottom - FEET
    const pool = this.poolAt(x, feet)
    const crossed = pool ? !this.pool && pool : this.pool
    // in the water speeds are others: the faster one tells how hard the surface was hit
    if (crossed && Math.abs(feet - crossed.top) < DEEP)
      this.splash(x, crossed, Math.max(Math.abs(vy), Math.abs(this.vy)))
    const strokes = vy < this.vy - STROKE
    if (pool && top > pool.top + DEEP && (strokes || this.sinceBreath > BREATH)) {
      this.sinceBreath = 0
      this.effects.show('bubbles', x + (flip ? -14 : 14), top + 20, BUBBLES, { vy: -0.6 })
    }
    this.pool = pool
    this.vy = vy
  }

  private poolAt(x: number, y: number) {
    return this.pools.find(({ left, right, top, bottom }) => left < x && right > x && top < y && bottom > y)
  }

  private splash(x: number, { top }: Thing, speed: number) {
    if (speed < SOFT || this.sinceSplash < SPLASH) return
    this.sinceSplash = 0
    const size = 1.1 + 1.1 * Math.min(1, speed / HARD)
    this.effects.show('splash', x, top + 4, SPLASH, { wide: size, high: size })
    hear(this.world, speed > HARD / 2 ? 'dive' : 'surface', { x, y: top })
  }
}
