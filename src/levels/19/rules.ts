// After closing time everybody is in a bad mood: a bump costs twice as much.
import { Fly, SlimeWalk } from '../../kinds/index.ts'
import { bumpsInto } from '../../rules/foes/enemy-stomp.ts'
import type { LevelRule } from '../../rules/level.ts'
import { hurts, takeLife } from '../../rules/player/life-bar-damage.ts'

const slimeHurtsAgain: LevelRule = (level) => {
  if (bumpsInto(level, SlimeWalk) && level.once()) takeLife(level)
}

export const rules: readonly LevelRule[] = [slimeHurtsAgain, hurts(Fly)]
