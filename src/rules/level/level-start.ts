// The first step of every level.
import { PlayerHitBox } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'

export const levelStart: LevelRule = (level) => {
  if (!level.isStart) return
  for (const body of level.all(PlayerHitBox)) body.visible = false
  level.device.resize(1280, 720)
}
