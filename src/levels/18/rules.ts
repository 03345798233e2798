// The player is on stage: the limelight follows her, guests cheer where she passes, and the dragon waits for her.
import { cannon2, gobackground, Player } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import { audience, limelight } from './kinds.ts'

/** Pixels from the player at which guests begin to cheer. */
const NEAR = 260
/** Pixels below the picture at which the guests stand. */
const PIT = 20
/** Pixels that a guest right beside the player jumps. */
const JOY = 22
/** How fast guests jump, in radians a second: a jump is half a turn. */
const HASTE = 6.7

/** The light waits at the end of the trapdoors as long as the player is in the foyer, to the left of it. */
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

/** The x at which the player has left the second moon. */
const ASHORE = 4780
/** The frame in which the dragon's breath is a wisp of smoke, long before it glows. */
const WISP = 3

/** The dragon holds its fire as long as the player is on the moon: she would jump off into a flame that she hasn't seen. */
const dragonWaits: LevelRule = (level) => {
  if ((level.first(Player)?.x ?? 0) < ASHORE) for (const dragon of level.all(cannon2)) level.setFrame(dragon, WISP)
}

export const rules: readonly LevelRule[] = [lightFollows, stallsCheer, dragonWaits]
