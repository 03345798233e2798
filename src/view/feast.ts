// The feast at the goal: confetti, and a panel that comes late and leaves room for the player to be seen beside it.
import { WIDEST } from '../engine/input.ts'
import type { Thing } from '../engine/thing.ts'
import { PANEL_DOWN, type World } from '../engine/world.ts'
import type { Frame } from './brush.ts'
import type { Effects } from './effects.ts'
import { random } from './exits.ts'
import type { Hero } from './hero.ts'
import { hear } from './sounds.ts'

/** Times in steps: how long confetti flies, and how long the panel and the view are on their way. */
const CONFETTI = 100
const GLIDE = 24
/** A gate reaches so far to its sides. */
const NEAR = 90
/** So far the view moves, for the player to stand beside the panel; and half of the widest view. */
const ASIDE = 485
const HALF = 640 + WIDEST

export class Feast {
  private readonly world: World
  /** Steps since it began. */
  private age: number
  /** The feast's age at which the panel comes. */
  private readonly panelComes: number

  /** The player may have flown into the gate: then the feast begins as she lands. */
  constructor(world: World, effects: Effects, hero: Hero, { x, bottom }: Thing) {
    this.world = world
    const gate = world.things.find((thing) => thing.is.role === 'goal' && Math.abs(thing.x - x) < NEAR)
    const ground = Math.max(bottom, gate?.bottom ?? 0)
    this.age = -hero.begin('cheer', ground - bottom)
    this.panelComes = PANEL_DOWN - GLIDE + (world.look.encore ?? 0)
    const confetti = effects.framesOf('confetti')
    for (let i = 0; i < 90; i++) {
      const side = i % 2 ? 1 : -1
      const flight = { vx: side * random(-1, 11), vy: random(-25, -13), weight: 0.45, spin: random(-6, 6) }
      const piece = confetti[(i >> 1) % confetti.length] as Frame
      effects.toss(piece, x + side * 64, ground, CONFETTI, { ...flight, age: random(-20, 0) })
    }
  }

  step(steps: number) {
    const before = this.age
    this.age += steps
    if (before < this.panelComes && this.age >= this.panelComes) hear(this.world, 'panel')
  }

  /** How far the panel has come, from 0 to 1. */
  get panel() {
    const part = Math.max(0, Math.min(1, (this.age - this.panelComes) / GLIDE))
    return part * part * (3 - 2 * part)
  }

  /** How far the view has left the player, so that the panel doesn't cover her. */
  get aside() {
    const { cameraX, ends } = this.world
    return this.panel * (cameraX - ASIDE - HALF < ends[0] ? ASIDE : -ASIDE)
  }
}
