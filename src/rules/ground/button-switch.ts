// A switch in the floor opens the way, lights the scene or shows hidden ground.
import { button, Player } from '../../kinds/index.ts'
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
