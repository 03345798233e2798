// The first step of every level.
import { bosslife, PlayerHitBox, portal, portaltext } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'

export const levelStart: LevelRule = (level) => {
  if (!level.isStart) return
  const { HiddenAtStart, StartSound } = level.settings
  // a portal that a boss guards opens when he falls
  const shut = level.first(bosslife) ? [portal, portaltext] : []
  for (const kind of [PlayerHitBox, ...shut, ...HiddenAtStart])
    for (const thing of level.all(kind)) thing.visible = false
  level.device.resize(1280, 720)
  if (StartSound) level.device.play(StartSound, 100)
}
