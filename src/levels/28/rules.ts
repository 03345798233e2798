// What tells of the chaser before it is seen: its jaws are heard, and lamps go out where it passes. And its last spurt.
import { gardenLantern, NewObject8, Player } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'

/** How far its jaws are heard, in pixels. */
const EARSHOT = 2400
/** Steps from one bite to the next: as long as the sound. */
const BITE = 96
const LOUDEST = 100
const DRAUGHT = 70

export const OUT = 1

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

/** Where the glass passage begins: the chaser's own house. */
const HOUSE = 7600
/** So close it follows there. Whoever turns round at the end sees it come, and can still be first. */
const HEELS = 1400
const HURRY = 500

/** Where the way turns back to the gate it is out of breath, and slower by so much. */
const TURN = 10_000
const WEARY = 100

const isAtHomeInThePassage: LevelRule = (level) => {
  const chaser = level.first(NewObject8)
  const player = level.first(Player)
  if (!chaser || !player) return
  if (player.x > TURN) level.pushToward([chaser], player, -WEARY)
  else if (player.x > HOUSE && player.x - chaser.x > HEELS) level.pushToward([chaser], player, HURRY)
}

export const huntRules: readonly LevelRule[] = [jawsComeNearer, lampsGoOut, isAtHomeInThePassage]
