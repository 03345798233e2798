// The life bar: its width is the player's life.
import type { Kind } from '../../engine/kind.ts'
import { BarraSprite, Player } from '../../kinds/index.ts'
import { about, type Level, type LevelRule, restartLevel } from '../level.ts'

export const HIT = 120

export function takeLife(level: Level, amount = HIT) {
  for (const bar of level.all(BarraSprite)) bar.width -= amount
}

export const giveLife = (level: Level) => takeLife(level, -HIT)

export const restartWithoutLife: LevelRule = (level) => {
  if (level.which(BarraSprite, ({ width }) => width <= 0).length && level.once()) restartLevel(level)
}

/** Touching such a thing costs life once, until a step without any. */
export const hurts = (kind: Kind) =>
  about(kind, (level) => {
    if (level.contact(Player, kind) && level.once()) takeLife(level)
  })
