// Kinds of things: what all coins, or all walkers, of a scene have in common.

import type { BehaviorData } from './behavior.ts'

/** How a character's body moves, in pixels and seconds. */
export interface CharacterValues {
  gravity: number
  jumpSpeed: number
  maxFallSpeed: number
  maxSpeed: number
  acceleration: number
  climbSpeed: number
  /** Pixels beyond its sides from which it can take hold of a ladder. */
  reach: number
  /** Only for characters that the player moves: they obey the keys, even if a press comes a little early or late. */
  played?: Feel
}

/** How much the controls forgive the player. Times are in steps. */
export interface Feel {
  /** Steps after running off an edge during which a jump still starts. */
  afterEdge: number
  /** Steps before a landing during which a press of the jump key already counts. */
  beforeLanding: number
  /** Pixels a second: a jump rises no faster than this once its key is let go. */
  hop: number
  /** Steps after letting go of a ladder until it can be held again: the player gets away from it with Up still down. */
  afterLettingGo: number
}

export interface Animation {
  /** Seconds that each frame is shown. */
  frames: readonly number[]
  /** Stays on its last frame. */
  ends?: boolean
}

/** What a thing is to the player. Rules and view treat it accordingly. */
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
 * What a thing needs from its layout. Turning: a marker at both ends of its way. Sending: a marker that sets a platform
 * in motion. Solitude: no other thing of its kind. Exit: the place to which a door leads.
 */
export type Need = 'turning' | 'sending' | 'solitude' | 'exit'

export interface Definition {
  role?: Role
  needs?: Need | undefined
  /** Hit box around the origin: left, top, right, bottom. A stretched thing's box is its size, less these insets. */
  box: readonly [number, number, number, number]
  /** A layout gives the place on which it stands, not that of its middle. */
  stands?: boolean
  /** Takes any size that a layout gives it. */
  stretched?: boolean
  /** Height in pixels of a thing that a layout stretches only sideways. It lies at the top of its cells. */
  thick?: number
  z: number
  solid?: 'all' | 'top' | undefined
  climbed?: boolean
  character?: CharacterValues
  /** Flies level at the speed that a rule gives it, and is removed beyond the ends of the scene. */
  shot?: boolean
  /** The view shows an explosion when it is removed. */
  explosive?: boolean
  animations?: readonly Animation[]
  /** Behaviours of the game's own, by type, each with its data. */
  behaviors?: Readonly<Record<string, BehaviorData>>
  /** The name of its picture, if it isn't that of the kind. Empty if it is never drawn. */
  picture?: string
}

/** A definition with its name. The id is an index: it finds a kind's things without a search by name. */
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
