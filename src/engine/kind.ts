// Kinds of things: what all coins, or all walkers, of a scene have in common.

import type { BehaviorData } from './behavior.ts'

/** How a character's body moves: pixels and seconds. */
export interface CharacterValues {
  gravity: number
  jumpSpeed: number
  maxFallSpeed: number
  maxSpeed: number
  acceleration: number
  climbSpeed: number
  /** How far beyond its sides it reaches a ladder. */
  reach: number
  /** It reads the keyboard itself, and much is forgiven to it. */
  played?: Feel
}

/** What makes a played body feel right. Times are in steps. */
export interface Feel {
  /** A jump still starts so long after the body ran off an edge. */
  afterEdge: number
  /** A press for a jump counts that came so long before the landing. */
  beforeLanding: number
  /** The speed that is left to a jump whose key is let go at once. */
  hop: number
  /** Who steps off a ladder takes no new hold for so long, to get away from it with Up still held. */
  afterLettingGo: number
}

export interface Animation {
  /** Seconds that each frame is shown. */
  frames: readonly number[]
  /** Stays on its last frame. */
  ends?: boolean
}

/** What a thing is to the player: the picture answers accordingly. */
export type Role =
  | 'hero'
  | 'companion'
  | 'ball'
  | 'life'
  | 'lifeFrame'
  | 'pad'
  | 'treasure'
  | 'foe'
  | 'boss'
  | 'bossLife'
  | 'fire'
  | 'water'
  | 'goal'

/**
 * What a layout must not forget: a walker has to be turned back at both ends of its way, a platform to be sent off, and
 * of some kinds a level can have only one, and a door has to lead somewhere.
 */
export type Need = 'turning' | 'sending' | 'solitude' | 'exit'

export interface Definition {
  role?: Role
  needs?: Need | undefined
  /** Hit box around the origin: left, top, right, bottom. A stretched thing's box is its size, less these insets. */
  box: readonly [number, number, number, number]
  /** What a layout says of its place: where it stands, or where its middle is. */
  stands?: boolean
  /** Takes any size that a layout gives it. */
  stretched?: boolean
  /** Height of what a layout stretches to the sides only; it hangs from the top of its cells. */
  thick?: number
  z: number
  solid?: 'all' | 'top' | undefined
  climbed?: boolean
  character?: CharacterValues
  /** Flies level at the speed that a rule gives it, and is discarded beyond the ends of the scene. */
  shot?: boolean
  /** It leaves with a bang. */
  explosive?: boolean
  animations?: readonly Animation[]
  /** Behaviours of the game's own, by type, each with its data. */
  behaviors?: Readonly<Record<string, BehaviorData>>
  /** The name of its picture, if it isn't the kind's own; empty for what is never drawn. */
  picture?: string
}

/** A definition under its name. The number finds a kind's things without a search by name. */
export interface Kind extends Definition {
  readonly name: string
  readonly id: number
}

const kinds: Kind[] = []
const byName = new Map<string, Kind>()

export function defineKind(name: string, definition: Definition): Kind {
  if (byName.has(name)) throw new Error(`There are two kinds "${name}"`)
  const kind = { ...definition, name, id: kinds.length }
  kinds.push(kind)
  byName.set(name, kind)
  return kind
}

export const kindNamed = (name: string) => byName.get(name)
export const allKinds = (): readonly Kind[] => kinds
export const kindCount = () => kinds.length
