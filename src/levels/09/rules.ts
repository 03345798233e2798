// The fire's clock: five seconds of play, then one in which only glass helps.
import { Player } from '../../kinds/index.ts'
import { type LevelRule, restartLevel } from '../../rules/level.ts'
import { capsule, firerealtime, flamescreen } from './kinds.ts'

const BREAKS_OUT = 5
const GOES_OUT = 6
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
  for (const text of level.all(firerealtime)) text.text = level.timer(CLOCK).toFixed(1)
}

export const rules: readonly LevelRule[] = [fireBreaksOut, fireGoesOut, fireKills, showTime]
