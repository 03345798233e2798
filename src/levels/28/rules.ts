// What tells of the chaser before it is seen: its jaws are heard, and lamps go out where it passes.
import { gardenLantern, NewObject8, OUT, Player } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'

/** How far its jaws are heard, in pixels. */
const EARSHOT = 3600
/** Steps from one bite to the next: as long as the sound. */
const BITE = 96
const LOUDEST = 100
const DRAUGHT = 70

const jawsComeNearer: LevelRule = (level) => {
  const chaser = level.first(NewObject8)
  const player = level.first(Player)
  if (!chaser || !player || level.layers.Complete || level.time % BITE) return
  const away = Math.hypot(chaser.x - player.x, chaser.y - player.y)
  if (away < EARSHOT) level.device.play('chomp.wav', LOUDEST * (1 - away / EARSHOT))
}

const lampsGoOut: LevelRule = (level) => {
  const chaser = level.first(NewObject8)
  if (!chaser) return
  for (const lamp of level.all(gardenLantern)) if (Math.abs(lamp.x - chaser.x) < DRAUGHT) lamp.animation = OUT
}

export const huntRules: readonly LevelRule[] = [jawsComeNearer, lampsGoOut]
