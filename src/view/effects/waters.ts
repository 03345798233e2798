// How water answers to a player who swims: it splashes where she breaks its surface, and she breathes out bubbles.
import type { Body, Thing } from '../../engine/thing.ts'
import type { World } from '../../engine/world.ts'
import type { Effects } from './effects.ts'
import { hear } from './sounds.ts'

/** Steps between two splashes, at least. */
const SPLASH = 26
/** Steps between two breaths. */
const BREATH = 80
/** Pixels a second at which the player breaks the surface with a splash. */
const SOFT = 60
/** Pixels a second at which that splash is the largest. */
const HARD = 600
/** By how many pixels a second a stroke makes her rise faster, at least. */
const STROKE = 150
/** So near to the surface, in pixels, she breaks it; with her head farther below it she breathes out. */
const DEEP = 40
/** She swims when a point so many pixels above her soles is in the water. */
const FEET = 8

export class Waters {
  private readonly world: World
  private readonly effects: Effects
  private readonly pools: readonly Thing[]
  /** The pool in which the player swims. */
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
    // water slows her down at once: the faster one of two speeds tells how hard she hit the surface
    if (crossed && Math.abs(feet - crossed.top) < DEEP)
      this.splash(x, crossed, Math.max(Math.abs(vy), Math.abs(this.vy)))
    const strokes = vy < this.vy - STROKE
    if (pool && top > pool.top + DEEP && (strokes || this.sinceBreath > BREATH)) {
      this.sinceBreath = 0
      this.effects.show('bubbles', x + (flip ? -14 : 14), top + 20, { vy: -0.6 })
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
    this.effects.show('splash', x, top + 4, { wide: size, high: size })
    hear(this.world, speed > HARD / 2 ? 'dive' : 'surface', { x, y: top })
  }
}
