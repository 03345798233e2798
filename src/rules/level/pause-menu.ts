// Pause, go on, begin anew, leave.
import { Key } from '../../engine/input.ts'
import { Continuar, PauseButon, RestartBTN, Volvermenu } from '../../kinds/index.ts'
import { type Level, type LevelRule, restartLevel } from '../level.ts'
import { isPressed } from './level-completion.ts'

function pause(level: Level) {
  if (level.layers.Complete) return
  level.showPanel('Menu')
  level.timeScale = 0
  level.device.pause('sound1')
  level.device.pause(level.settings.ResumeChannel)
}

function goOn(level: Level) {
  const { ResumeTrack, ResumeVolume, ResumeChannel } = level.settings
  level.showPanel('Menu', false)
  level.timeScale = 1
  if (ResumeTrack) level.device.loop(ResumeTrack, ResumeVolume, ResumeChannel)
}

export const pauseByKey: LevelRule = (level) => {
  // on the first step, the key that has led to this scene may still be down
  if (!level.key(Key.Pause) || !level.once() || level.isStart) return
  if (level.layers.Menu) goOn(level)
  else pause(level)
}

export const pauseByButton: LevelRule = (level) => {
  if (level.over(PauseButon).length) pause(level)
}

export const pauseWhileAway: LevelRule = (level) => {
  if (level.input.away) pause(level)
}

export const resume: LevelRule = (level) => {
  if (!level.layers.Menu || !(level.input.confirm || isPressed(level, Continuar))) return
  goOn(level)
  level.spent = level.input.keys & Key.Jump
}

export const restartByButton: LevelRule = (level) => {
  if (isPressed(level, RestartBTN)) restartLevel(level)
}

export const leaveToMenu: LevelRule = (level) => {
  if (level.layers.Menu && isPressed(level, Volvermenu)) level.nextScene = 'Start Menu'
}
