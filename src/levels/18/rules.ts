// The hero is on stage: the limelight follows, the stalls cheer where she passes, and the dragon waits for her.
import { cannon2, gobackground, Player } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import { audience, limelight } from './kinds.ts'

/** How near she has to be to be cheered. */
const NEAR = 260
/** How far below the picture the stalls begin, and how high and how fast they jump there. */
const PIT = 20
const JOY = 22
const HASTE = 6.7

/** The light waits where all trapdoors end: before that, she is in the foyer. */
const lightFollows: LevelRule = (level) => {
  const { x: stage = 0 } = level.first(gobackground) ?? {}
  const { x = 0 } = level.first(Player) ?? {}
  for (const light of level.all(limelight)) level.place(light, light.x + (Math.max(x, stage) - light.x) / 9, light.y)
}

const stallsCheer: LevelRule = (level) => {
  const { x = 0 } = level.first(Player) ?? {}
  for (const guest of level.all(audience)) {
    const joy = JOY * Math.max(0, 1 - Math.abs(guest.x - x) / NEAR)
    level.place(guest, guest.x, level.height + PIT - joy * Math.abs(Math.sin(level.timer('cheers') * HASTE + guest.x)))
  }
}

/** Where she is off the second moon; and the dragon's breath as a wisp of smoke, long before it glows. */
const ASHORE = 4780
const WISP = 3

/** Until then it holds its fire: nobody leaps off the moon into what she hasn't seen. */
const dragonWaits: LevelRule = (level) => {
  if ((level.first(Player)?.x ?? 0) < ASHORE) for (const dragon of level.all(cannon2)) level.setFrame(dragon, WISP)
}

export const rules: readonly LevelRule[] = [lightFollows, stallsCheer, dragonWaits]
