// The hero is on stage: the limelight follows, and the stalls cheer where she passes.
import { Player } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import { audience, limelight } from './kinds.ts'

/** Where the stage begins; the light waits there. */
const STAGE = 1180
const NEAR = 260
const SEAT = 740

const lightFollows: LevelRule = (level) => {
  const hero = level.first(Player)
  if (!hero) return
  for (const light of level.all(limelight)) {
    const aim = hero.x < STAGE ? { x: STAGE + 140, bottom: 580 } : hero
    level.place(light, light.x + (aim.x - light.x) / 9, light.y + (aim.bottom - light.y) / 9)
  }
}

const stallsCheer: LevelRule = (level) => {
  const { x = 0 } = level.first(Player) ?? {}
  for (const guest of level.all(audience)) {
    const joy = Math.max(0, 1 - Math.abs(guest.x - x) / NEAR)
    level.place(guest, guest.x, SEAT - 22 * joy * Math.abs(Math.sin(level.time / 9 + guest.x)))
  }
}

export const rules: readonly LevelRule[] = [lightFollows, stallsCheer]
