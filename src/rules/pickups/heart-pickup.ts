// Hearts make the life bar longer, if it isn't nearly full.
import { BarraSprite, LifeHeart, Player } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'
import { giveLife } from '../player/life-bar-damage.ts'

const NEARLY_FULL = 400

export const soundHeart: LevelRule = (level) => {
  if (level.contact(Player, LifeHeart) && level.once()) level.device.play('health-1.wav', 50)
}

export const takeHeart: LevelRule = (level) => {
  for (const heart of level.contact(Player, LifeHeart)?.b ?? []) {
    if (!level.which(BarraSprite, ({ width }) => width < NEARLY_FULL).length) return
    giveLife(level)
    level.remove(heart)
    if (level.settings.HealPlaysSound) level.device.play('health-1.wav', 50)
  }
}
