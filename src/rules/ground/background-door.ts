// Dark archways. All archways of a level lead to the same place, and none leads back.
import { enterbackground, gobackground, Player, PlayerHitBox } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'

export const goThroughDoor: LevelRule = (level) => {
  const hit = level.contact(Player, enterbackground)
  if (!hit || !level.once()) return
  const { x = 0, y = 0 } = level.first(gobackground) ?? {}
  for (const thing of [...level.all(PlayerHitBox), ...hit.a]) level.place(thing, x, y)
}
