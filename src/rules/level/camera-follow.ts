// The camera keeps the player in the middle; in a high level it climbs with her, too.
import { Player } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'

export const followPlayer: LevelRule = (level) => {
  const { CameraMode } = level.settings
  const player = level.first(Player)
  if (!player || CameraMode === 'Fixed') return
  level.cameraX = player.x
  if (CameraMode === 'FollowBoth') level.cameraY = player.y
}
