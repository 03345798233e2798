// Slabs that are gone at the first touch and leave one jump in the air.
import { dieground, Player, PlayerHitBox } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'

export const floorVanishes: LevelRule = (level) => {
  const hit = level.contact(Player, dieground)
  if (!hit || !level.once()) return
  level.remove(hit.b)
  level.allowJump(level.all(PlayerHitBox))
}
