// The great slime spits poison whenever it turns, and so does the cannon.
import { cannon, Player, SlimeWalk2 } from '../../kinds/index.ts'
import { fires } from '../../rules/foes/cannon-fire.ts'
import type { LevelRule } from '../../rules/level.ts'
import { takeLife } from '../../rules/player/life-bar-damage.ts'
import { stops } from '../../rules/player/shot-hits.ts'
import { poisonball } from './kinds.ts'

const SPEED = 690

export const cannonFiresPoison = fires(cannon, undefined, poisonball)

const spitsWhenTurned =
  (MoveLeft: 0 | 1): LevelRule =>
  (level) => {
    const [boss] = level.which(SlimeWalk2, (slime) => slime.MoveLeft === MoveLeft)
    if (boss && level.once()) level.create(poisonball, boss.x, boss.y).vx = MoveLeft ? -SPEED : SPEED
  }

const poisonHurts: LevelRule = (level) => {
  const hit = level.contact(Player, poisonball)
  if (!hit || !level.once()) return
  takeLife(level)
  level.remove(hit.b)
}

export const rules: readonly LevelRule[] = [poisonHurts, spitsWhenTurned(1), spitsWhenTurned(0), stops(poisonball)]
