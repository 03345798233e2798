// The camera keeps the player in the middle.
import { Player } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'

export const followPlayer: LevelRule = (level) => {
  if (level.settings.CameraMode === 'FollowX') level.cameraX = level.first(Player)?.x ?? 0
}
