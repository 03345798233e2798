// What tells of the chaser before it is seen: its jaws are heard, and lamps go out where it passes.
import { chaser, gardenLantern, OUT, Player } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'

/** How far its jaws are heard, in pixels. */
const EARSHOT = 3600
/** Steps from one bite to the next: as long as the sound. */
const BITE = 96
const LOUDEST = 100
const DRAUGHT = 70

const jawsComeNearer: LevelRule = (level) => {
  const cloud = level.first(chaser)
  const player = level.first(Player)
  if (!cloud || !player || level.layers.Complete || level.time % BITE) return
  const away = Math.hypot(cloud.x - player.x, cloud.y - player.y)
  if (away < EARSHOT) level.device.play('chomp.wav', LOUDEST * (1 - away / EARSHOT))
}

const lampsGoOut: LevelRule = (level) => {
  const cloud = level.first(chaser)
  if (!cloud) return
  for (const lamp of level.all(gardenLantern)) if (Math.abs(lamp.x - cloud.x) < DRAUGHT) lamp.animation = OUT
}

export const huntRules: readonly LevelRule[] = [jawsComeNearer, lampsGoOut]
