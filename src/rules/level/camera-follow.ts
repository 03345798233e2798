// The camera keeps the player in the middle; in a high level it climbs with her and stays within the scene.
import { Player } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'

const HALF = 360

export const followPlayer: LevelRule = (level) => {
  const { CameraMode } = level.settings
  const player = level.first(Player)
  if (!player || CameraMode === 'Fixed') return
  level.cameraX = player.x
  if (CameraMode === 'FollowBoth') level.cameraY = Math.max(HALF, Math.min(level.height - HALF, player.y))
}
