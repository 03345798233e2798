// The fans wait for a throw that counts: whoever flies through a ring is cheered.
import { hoopBack, Player, pennants, ringBack } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'

/** How long they cheer, in seconds. */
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
