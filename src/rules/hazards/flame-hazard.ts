// Fire takes life for as long as it is touched.
import type { Kind } from '../../engine/kind.ts'
import { flame, flame2, flame3, Player } from '../../kinds/index.ts'
import { about } from '../level.ts'
import { takeLife } from '../player/life-bar-damage.ts'

const burns = (fire: Kind) =>
  about(fire, (level) => {
    if (level.contact(Player, fire)) takeLife(level)
  })

export const flameHurts = burns(flame)
export const whiteFlameHurts = burns(flame2)
export const violetFlameHurts = burns(flame3)
