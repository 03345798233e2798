// A switch in the floor opens the way, lights the scene or shows hidden ground.
import { blacklight, button, chaser, house, Player } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'

export const pressSwitch: LevelRule = (level) => {
  const hit = level.contact(Player, button)
  if (!hit || !level.once()) return
  const { SwitchRemoves, SwitchShows } = level.settings
  level.device.play('click3.wav', 100)
  level.remove(hit.b)
  for (const kind of SwitchRemoves) level.remove(level.all(kind))
  for (const kind of SwitchShows) for (const thing of level.all(kind)) thing.visible = true
}

/** Houses sleep as long as the level is dark or has a chaser. Then their windows light up, in the nearest one first. */
export const wakeHouses: LevelRule = (level) => {
  const isDark = level.all(blacklight).length + level.all(chaser).length > 0
  for (const sleeper of level.all(house)) {
    if (isDark) sleeper.animationSpeed = 0
    else if (!sleeper.animationSpeed) sleeper.animationSpeed = 1 / (1 + level.away(sleeper))
  }
}
