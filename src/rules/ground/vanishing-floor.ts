// Slabs that are gone at the first touch and leave one jump in the air. Some throw the hero up themselves.
import { Key } from '../../engine/input.ts'
import { dieground, Player, PlayerHitBox } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'

export const floorVanishes: LevelRule = (level) => {
  const hit = level.contact(Player, dieground)
  if (!hit || !level.once()) return
  const bodies = level.all(PlayerHitBox)
  level.remove(hit.b)
  if (level.settings.SlabsThrow) level.press(bodies, Key.Jump)
  level.allowJump(bodies)
}
