// The goal, and the panel that leads on from it.
import { BACKMENUC, ENTER, NEXTLEVEL, Player, portal } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'
import { raiseProgress } from './progress-store.ts'

export const reachGoal: LevelRule = (level) => {
  const { CompletionMode, CompletionSound, InterstitialOnCompletion } = level.settings
  if (!level.contact(Player, CompletionMode === 'TouchPortal' ? portal : ENTER) || !level.once()) return
  level.device.play(CompletionSound, 100)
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
