// The goal, and the panel that leads on from it.
import { BACKMENUC, NEXTLEVEL } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'
import { goals } from './goals.ts'
import { raiseProgress } from './progress-store.ts'

export const reachGoal: LevelRule = (level) => {
  const { CompletionMode, InterstitialOnCompletion } = level.settings
  const goal = goals[CompletionMode]
  if (!goal.isReached(level) || !level.once()) return
  level.device.play(goal.sound, 100)
  level.showPanel('Complete')
  if (InterstitialOnCompletion) level.device.ads.showInterstitial()
  raiseProgress(level)
}

export const stopTime: LevelRule = (level) => {
  if (level.layers.Complete) level.timeScale = 0
}

export const leaveCompleted: LevelRule = (level) => {
  if (level.layers.Complete && level.over(BACKMENUC).length && level.once()) level.nextScene = 'Start Menu'
}

export const openNextLevel: LevelRule = (level) => {
  if (level.layers.Complete && level.over(NEXTLEVEL).length) level.nextScene = level.settings.NextLevelName
}
