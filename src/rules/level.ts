// A running level: a world with the level's settings and its scene variables.
import { type Rule, World } from '../engine/world.ts'
import type { LevelSettings } from '../levels/worlds.ts'

export type LevelRule = Rule<Level>

export class Level extends World {
  Score = 0
  /** Balls left. */
  Ammo = 0
  readonly settings: LevelSettings

  constructor(settings: LevelSettings) {
    super()
    this.settings = settings
  }
}

export function restartLevel(level: Level) {
  level.nextScene = level.settings.RestartLevelName
}
