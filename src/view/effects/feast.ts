// The feast at the goal: the player cheers, confetti flies, and the panel comes down late.
import type { Thing } from '../../engine/thing.ts'
import { PANEL_DOWN, type World } from '../../engine/world.ts'
import { ease } from '../camera.ts'
import type { Frame } from '../graphics/brush.ts'
import type { Hero } from '../player/hero.ts'
import type { Effects } from './effects.ts'
import { random } from './exits.ts'
import { hear } from './sounds.ts'

/** Steps for which confetti flies. */
const CONFETTI = 100
/** Steps in which the panel comes down. */
const GLIDE = 24
/** Pixels between the middle of a gate and a player who is in it, at most. */
const NEAR = 90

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
    return ease((this.age - this.panelComes) / GLIDE)
  }
}
