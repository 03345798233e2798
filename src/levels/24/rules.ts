// The fans cheer when the player flies through a ring.
import { hoopBack, Player, pennants, ringBack } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'

/** Seconds for which the fans cheer. */
const JOY = 2.5

const fansCheer: LevelRule = (level) => {
  if (!level.contact(Player, ringBack) && !level.contact(Player, hoopBack)) return
  if (!level.once()) return
  level.timers.joy = 0
  for (const fans of level.all(pennants)) fans.animation = 1
  level.device.play('crowd-cheering.wav', 70)
}

const fansSitDown: LevelRule = (level) => {
  if (level.timer('joy') > JOY) for (const fans of level.all(pennants)) fans.animation = 0
}

export const rules: readonly LevelRule[] = [fansCheer, fansSitDown]
