// A running level: a world with the level's settings and its scene variables.
import type { Definition, Kind } from '../engine/kind.ts'
import type { Thing } from '../engine/thing.ts'
import { type Rule, World } from '../engine/world.ts'
import type { LevelSettings } from './settings.ts'

export type LevelRule = Rule<Level>

/** A rule that needs things of this kind: it rests as long as there are none. */
export const about = (kind: Kind, rule: LevelRule): LevelRule => Object.assign(rule, { about: kind })

export class Level extends World {
  Score = 0
  /** Balls left. */
  Ammo = 0
  /** The balls that lay about as the level began. */
  supply: readonly Thing[] = []
  Sunflowers = 0
  /** How many hits a boss has taken. */
  bossHits = 0
  /** The step on which the goal was reached. */
  wonAt = Number.POSITIVE_INFINITY
  readonly settings: LevelSettings

  constructor(settings: LevelSettings, definitions?: ReadonlyMap<Kind, Definition>) {
    super(definitions)
    this.settings = settings
  }
}

/** The player has lost. Who reached the goal on the same step has won. */
export function lose(level: Level) {
  if (!level.layers.Complete) restartLevel(level)
}

export function restartLevel(level: Level) {
  level.nextScene = level.settings.RestartLevelName
}
