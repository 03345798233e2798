// After closing time everybody is in a bad mood: a bump costs twice as much.
import { Fly, Player, PlayerHitBox, SlimeWalk } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import { hurts, takeLife } from '../../rules/player/life-bar-damage.ts'
import { isFalling } from '../../rules/player/player-body.ts'

const slimeHurtsAgain: LevelRule = (level) => {
  if (!level.contact(Player, SlimeWalk) || level.which(PlayerHitBox, isFalling).length) return
  if (level.once()) takeLife(level)
}

export const rules: readonly LevelRule[] = [slimeHurtsAgain, hurts(Fly)]
