// Behaviours of a game's own that kinds can carry, besides those that the engine knows.
import type { Thing } from './thing.ts'

export type BehaviorData = Readonly<Record<string, number>>

export interface Behavior {
  /** Runs on every step, between the movement and the rules. */
  beforeRules(): void
  /** The scene's data has changed while it runs. */
  update(before: BehaviorData, now: BehaviorData): boolean
}

type Maker = (owner: Thing, data: BehaviorData) => Behavior

const makers = new Map<string, Maker>()

export function registerBehavior(type: string, make: Maker) {
  makers.set(type, make)
}

export function makeBehavior(type: string, owner: Thing, data: BehaviorData): Behavior {
  const make = makers.get(type)
  if (!make) throw new Error(`${owner.kind.name} carries a behaviour that nobody registered: "${type}"`)
  return make(owner, data)
}
