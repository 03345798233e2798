// A paper star gives nothing but applause.
import { confeti, Player, star } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'

const OVERHEAD = -150

export const takeStar: LevelRule = (level) => {
  const hit = level.contact(Player, star)
  const player = hit?.a[0]
  if (!player || !level.once()) return
  level.scale(level.create(confeti, player.x, player.y + OVERHEAD), 1 / 2)
  level.device.play('crowd-cheering.wav', 100)
  level.remove(hit.b)
}
