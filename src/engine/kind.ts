// Kinds of things: what all coins, or all walkers, of a scene have in common.

import type { BehaviorData } from './behavior.ts'

/** A character's body: pixels and seconds. */
export interface CharacterValues {
  gravity: number
  jumpSpeed: number
  maxFallSpeed: number
  maxSpeed: number
  acceleration: number
  climbSpeed: number
  /** Reads the keyboard itself and gets the forgiving jumps of a player's body. */
  played?: boolean
}

export interface Animation {
  /** Seconds that each frame is shown. */
  frames: readonly number[]
  /** Stays on its last frame. */
  ends?: boolean
}

export interface Definition {
  /** Hit box around the origin: left, top, right, bottom. A stretched thing's box is its size, less these insets. */
  box: readonly [number, number, number, number]
  /** What a layout says of its place: where it stands, or where its middle is. */
  stands?: boolean
  /** Takes any size that a layout gives it. */
  stretched?: boolean
  /** Height of what a layout stretches to the sides only; it hangs from the top of its cells. */
  thick?: number
  z: number
  solid?: 'all' | 'top'
  climbed?: boolean
  character?: CharacterValues
  /** Flies level at the speed that a rule gives it, and is discarded beyond the ends of the scene. */
  shot?: boolean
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
