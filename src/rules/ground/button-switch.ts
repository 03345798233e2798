// A switch in the floor opens the way.
import { button, Player } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'

export const pressSwitch: LevelRule = (level) => {
  const hit = level.contact(Player, button)
  if (!hit || !level.once()) return
  level.device.play('click3.wav', 100)
  level.remove(hit.b)
  for (const kind of level.settings.SwitchRemoves) level.remove(level.all(kind))
}
