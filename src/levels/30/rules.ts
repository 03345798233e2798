// The pot is hard on top: whoever butts it from below, rising in a jump, hurts it.
import { piranhaboss } from '../../kinds/index.ts'
import { hurtBoss } from '../../rules/foes/boss-fight.ts'
import { meetBy } from '../../rules/foes/enemy-stomp.ts'
import { spit } from '../../rules/foes/piranha-fire.ts'
import type { LevelRule } from '../../rules/level.ts'
import { hurts } from '../../rules/player/life-bar-damage.ts'
import { isJumping } from '../../rules/player/player-body.ts'
import { stops } from '../../rules/player/shot-hits.ts'
import { fireballbig } from './kinds.ts'

const spitsAt =
  (frame: number, left: boolean): LevelRule =>
  (level) => {
    const [boss] = level.which(piranhaboss, (boss) => boss.frame === frame)
    if (boss && level.once()) spit(level, boss, fireballbig, left, 0)
  }

const meetPot = meetBy(piranhaboss, isJumping, hurtBoss)

export const potStopsShots = stops(piranhaboss)

export const rules: readonly LevelRule[] = [
  spitsAt(0, true),
  spitsAt(1, false),
  meetPot,
  hurts(fireballbig),
  stops(fireballbig),
]
