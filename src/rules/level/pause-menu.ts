// Pause, go on, begin anew, leave. The rules go on while time stands still, so the buttons work.
import { Key } from '../../engine/input.ts'
import { Continuar, PauseButon, RestartBTN, Volvermenu } from '../../kinds/index.ts'
import { type Level, type LevelRule, restartLevel } from '../level.ts'

function pause(level: Level) {
  if (level.layers.Complete) return
  level.showPanel('Menu')
  level.timeScale = 0
  level.device.pause('sound1')
  level.device.pause(level.settings.ResumeChannel)
}

export const pauseByKey: LevelRule = (level) => {
  if (level.key(Key.Pause)) pause(level)
}

export const pauseByButton: LevelRule = (level) => {
  if (level.over(PauseButon).length) pause(level)
}

export const pauseWhileAway: LevelRule = (level) => {
  if (level.input.away) pause(level)
}

export const resume: LevelRule = (level) => {
  const { ResumeTrack, ResumeVolume, ResumeChannel } = level.settings
  if (!ResumeTrack || !level.over(Continuar).length) return
  level.layers.Menu = false
  level.timeScale = 1
  level.device.loop(ResumeTrack, ResumeVolume, ResumeChannel)
}

export const restartByButton: LevelRule = (level) => {
  if (level.over(RestartBTN).length && level.once()) restartLevel(level)
}

export const leaveToMenu: LevelRule = (level) => {
  if (level.layers.Menu && level.over(Volvermenu).length && level.once()) level.nextScene = 'Start Menu'
}
