// The hero is on stage: the limelight follows, and the stalls cheer where she passes.
import { Player } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import { audience, limelight } from './kinds.ts'

/** Where the stage begins; the light waits there. */
const STAGE = 1320
const NEAR = 260
const SEAT = 740

const lightFollows: LevelRule = (level) => {
  const { x = 0 } = level.first(Player) ?? {}
  for (const light of level.all(limelight)) level.place(light, light.x + (Math.max(x, STAGE) - light.x) / 9, light.y)
}

const stallsCheer: LevelRule = (level) => {
  const { x = 0 } = level.first(Player) ?? {}
  for (const guest of level.all(audience)) {
    const joy = Math.max(0, 1 - Math.abs(guest.x - x) / NEAR)
    level.place(guest, guest.x, SEAT - 22 * joy * Math.abs(Math.sin(level.time / 9 + guest.x)))
  }
}

export const rules: readonly LevelRule[] = [lightFollows, stallsCheer]
