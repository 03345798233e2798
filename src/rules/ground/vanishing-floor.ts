// Slabs that vanish at the first touch and leave the player one jump in the air. In some levels they also throw her up.
import { Key } from '../../engine/input.ts'
import { dieground, Player, PlayerHitBox } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'

export const floorVanishes: LevelRule = (level) => {
  const hit = level.contact(Player, dieground)
  if (!hit || !level.once()) return
  const bodies = level.all(PlayerHitBox)
  level.remove(hit.b)
  const { SlabsThrow } = level.settings
  if (SlabsThrow) level.press(bodies, Key.Jump)
  level.allowJump(bodies, !SlabsThrow)
}
