// A running level: a world with the level's settings and its scene variables.
import type { Definition, Kind } from '../engine/kind.ts'
import { PANEL_DOWN, type Rule, World } from '../engine/world.ts'
import type { LevelSettings } from './settings.ts'

export type LevelRule = Rule<Level>

/** Lets a rule be skipped as long as the level has no thing of this kind. */
export const about = (kind: Kind, rule: LevelRule): LevelRule => Object.assign(rule, { about: kind })

/** Lets a rule also run while a panel is open and time stands still. This holds for every list that the rule is in. */
export const always = (rule: LevelRule): LevelRule => Object.assign(rule, { always: true })

/** Makes a rule that runs only between reaching the goal and its panel, for what can be seen there. */
export const encore = (rule: LevelRule) =>
  always((level) => {
    const since = level.time - level.wonAt
    if (since >= 0 && since < PANEL_DOWN + (level.look.encore ?? 0)) rule(level)
  })

export class Level extends World {
  Score = 0
  /** Balls left. */
  Ammo = 0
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

export function restartLevel(level: Level) {
  level.nextScene = level.settings.RestartLevelName
}
