// The goal, and the panel that leads on from it.
import type { Kind } from '../../engine/kind.ts'
import { PANEL_DOWN } from '../../engine/world.ts'
import { BACKMENUC, NEXTLEVEL } from '../../kinds/index.ts'
import type { Level, LevelRule } from '../level.ts'
import { goals } from './goals.ts'
import { raiseProgress } from './progress-store.ts'

/** Steps for which a panel that is down can't be left yet: a player who still hammers on the jump key has to see it. */
const GLANCE = 6

export const reachGoal: LevelRule = (level) => {
  const { CompletionMode, InterstitialOnCompletion } = level.settings
  const goal = goals[CompletionMode]
  if (!goal.isReached(level) || !level.once()) return
  level.device.play(goal.sound, 100)
  level.showPanel('Complete')
  level.wonAt = level.time
  if (InterstitialOnCompletion) level.device.ads.showInterstitial()
  raiseProgress(level)
}

export const stopTime: LevelRule = (level) => {
  if (level.layers.Complete) level.timeScale = 0
}

const isSeen = (level: Level) => level.time - level.wonAt >= PANEL_DOWN + GLANCE + (level.look.encore ?? 0)

/** A panel's buttons need a press, not only a pointer. At the goal the press has to begin after the panel was seen. */
export function isPressed(level: Level, button: Kind) {
  const { mouse, touch } = level.input
  return level.over(button).length > 0 && (mouse || touch) && level.once() && (level.layers.Menu || isSeen(level))
}

export const leaveCompleted: LevelRule = (level) => {
  if (isPressed(level, BACKMENUC)) level.nextScene = 'Start Menu'
}

export const openNextLevel: LevelRule = (level) => {
  if (isPressed(level, NEXTLEVEL) || (level.input.confirm && isSeen(level)))
    level.nextScene = level.settings.NextLevelName
}
