// The first step of every level.
import { bosslife, PlayerHitBox, portal, portaltext, water } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'

export const levelStart: LevelRule = (level) => {
  if (!level.isStart) return
  const { HiddenAtStart, StartSound, WaterOpacityDrop } = level.settings
  // a portal that a boss guards is hidden until he falls
  const shut = level.first(bosslife) ? [portal, portaltext] : []
  for (const kind of [PlayerHitBox, ...shut, ...HiddenAtStart])
    for (const thing of level.all(kind)) thing.visible = false
  for (const pool of level.all(water)) level.fade(pool, -WaterOpacityDrop)
  level.device.resize(1280, 720)
  if (StartSound) level.device.play(StartSound, 100)
}
