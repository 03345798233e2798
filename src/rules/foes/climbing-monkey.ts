// Monkeys climb between two markers: a GoRight at the top sends them down, a GoLeft at the foot sends them up.
import { Key } from '../../engine/input.ts'
import type { Kind } from '../../engine/kind.ts'
import { GoLeft, GoRight, monkey } from '../../kinds/index.ts'
import { about, type LevelRule } from '../level.ts'
import { destroys, quietly } from '../player/shot-hits.ts'
import { meet } from './enemy-stomp.ts'

const turns = (marker: Kind, GoingLeft: 0 | 1) =>
  about(monkey, (level) => {
    for (const turned of level.contact(marker, monkey)?.b ?? []) turned.GoingLeft = GoingLeft
  })

export const meetMonkey = meet(monkey, 0)
export const shotHitsMonkey = destroys(monkey, quietly)
export const monkeyTurnsUp = turns(GoLeft, 1)
export const monkeyTurnsDown = turns(GoRight, 0)

export const monkeyClimbs: LevelRule = (level) => {
  for (const { animation, body, GoingLeft } of level.all(monkey))
    if (animation === 0 && body) body.pressed |= Key.Ladder | (GoingLeft ? Key.Up : Key.Down)
}
