// The clock of the fire: five seconds without, then one in which only glass protects the player.
import { Player } from '../../kinds/index.ts'
import { type LevelRule, restartLevel } from '../../rules/level.ts'
import { capsule, firerealtime, flamescreen } from './kinds.ts'

const BREAKS_OUT = 5
const GOES_OUT = 6
/** Seconds after which the time on the screen turns red, until the fire breaks out. */
const LAST = 4
const RED = 0xff7a5c
const CLOCK = 'tiempo'

const fireBreaksOut: LevelRule = (level) => {
  if (level.timer(CLOCK) >= BREAKS_OUT) for (const fire of level.all(flamescreen)) fire.visible = true
}

const fireGoesOut: LevelRule = (level) => {
  if (level.timer(CLOCK) < GOES_OUT) return
  level.timers[CLOCK] = 0
  for (const fire of level.all(flamescreen)) fire.visible = false
}

const fireKills: LevelRule = (level) => {
  if (level.first(flamescreen)?.visible && !level.contact(Player, capsule)) restartLevel(level)
}

const showTime: LevelRule = (level) => {
  const time = level.timer(CLOCK)
  for (const text of level.all(firerealtime)) {
    text.text = time.toFixed(1)
    text.tint = time < LAST || time >= BREAKS_OUT ? 0xffffff : RED
  }
}

export const rules: readonly LevelRule[] = [fireBreaksOut, fireGoesOut, fireKills, showTime]
