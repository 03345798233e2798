// The life bar: its width is the player's life.
import type { Kind } from '../../engine/kind.ts'
import { BarraSprite, Player } from '../../kinds/index.ts'
import { about, type Level, type LevelRule, restartLevel } from '../level.ts'

/** The life that most hits cost. A full bar has 480. */
export const HIT = 120

export function takeLife(level: Level, amount = HIT) {
  for (const bar of level.all(BarraSprite)) bar.width -= amount
}

export const giveLife = (level: Level) => takeLife(level, -HIT)

export const restartWithoutLife: LevelRule = (level) => {
  if (level.which(BarraSprite, ({ width }) => width <= 0).length && level.once()) restartLevel(level)
}

/** Touching things of a kind costs life once. After a step without any contact it costs life again. */
export const hurts = (kind: Kind) =>
  about(kind, (level) => {
    if (level.contact(Player, kind) && level.once()) takeLife(level)
  })
