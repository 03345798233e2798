// Slabs that are gone at the first touch and leave one jump in the air. Some throw the hero up themselves.
import { Key } from '../../engine/input.ts'
import type { Kind } from '../../engine/kind.ts'
import { dieground, Player, PlayerHitBox } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'

export const vanishes =
  (slab: Kind): LevelRule =>
  (level) => {
    const hit = level.contact(Player, slab)
    if (!hit || !level.once()) return
    const bodies = level.all(PlayerHitBox)
    level.remove(hit.b)
    if (level.settings.SlabsThrow) level.press(bodies, Key.Jump)
    level.allowJump(bodies)
  }

export const floorVanishes = vanishes(dieground)
