// The count of unlocked levels, in the game and in storage.
import type { Level, LevelRule } from '../level.ts'

export const storeProgress: LevelRule = (level) => {
  if (level.isStart) level.device.store(level.progress.LevelsUnlocked)
}

/** Unlocks the next level and stores this at once, so that a player who leaves now keeps it. */
export function raiseProgress(level: Level) {
  if (level.progress.LevelsUnlocked > level.settings.ProgressBound) return
  level.progress.LevelsUnlocked++
  level.device.store(level.progress.LevelsUnlocked)
}

export const loadProgress: LevelRule = ({ isStart, device, progress }) => {
  if (isStart) progress.LevelsUnlocked = device.load() ?? progress.LevelsUnlocked
}
