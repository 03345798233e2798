// Behaviours that a game adds to its kinds, besides what the engine does by itself.
import type { Thing } from './thing.ts'

export type BehaviorData = Readonly<Record<string, number>>

export interface Behavior {
  /** Runs on every step, between the movement and the rules. */
  beforeRules(): void
  /** Takes over data that changes while the scene runs. The engine itself never calls it. */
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
