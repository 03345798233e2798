// The three rules by which a kind goes to and fro between markers: it turns left, it turns right, it walks.
import { Key } from '../../engine/input.ts'
import type { Kind } from '../../engine/kind.ts'
import { GoLeft, GoRight, minecart } from '../../kinds/index.ts'
import { about, type Level, type LevelRule } from '../level.ts'

/** `keys` returns the keys that a walker presses: by default only `way`, which is the key for its direction. */
export function markerPatrol(
  walker: Kind,
  keys: (level: Level, way: number) => number = (_, way) => way,
): [LevelRule, LevelRule, LevelRule] {
  return [
    about(walker, (level) => {
      for (const turned of level.contact(GoLeft, walker)?.b ?? []) turned.MoveLeft = 1
    }),
    about(walker, (level) => {
      for (const turned of level.contact(GoRight, walker)?.b ?? []) turned.MoveLeft = 0
    }),
    about(walker, (level) => {
      for (const one of level.all(walker)) {
        if (one.animation !== 0 || (one.MoveLeft !== 0 && one.MoveLeft !== 1)) continue
        const left = one.MoveLeft === 1
        if (one.body) one.body.pressed |= keys(level, left ? Key.Left : Key.Right)
        one.flip = !left
      }
    }),
  ]
}

export const [cartTurnsLeft, cartTurnsRight, cartDrives] = markerPatrol(minecart, (level, way) =>
  level.settings.MinecartDrives ? way : 0,
)
