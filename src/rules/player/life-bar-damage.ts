// The life bar: its width is the player's life.
import type { Kind } from '../../engine/kind.ts'
import { BarraSprite, Player } from '../../kinds/index.ts'
import { about, type Level, type LevelRule, lose } from '../level.ts'

export const HIT = 120

/** Shortens the bar and tells by how much. Time that stands still costs no life. */
export function takeLife(level: Level, amount = HIT): number {
  if (!level.timeScale) return 0
  for (const bar of level.all(BarraSprite)) bar.width -= amount
  return amount
}

export function giveLife(level: Level, amount: number) {
  for (const bar of level.all(BarraSprite)) bar.width += amount
}

export const restartWithoutLife: LevelRule = (level) => {
  if (level.which(BarraSprite, ({ width }) => width <= 0).length && level.once()) lose(level)
}

/** Touching such a thing costs life once, until a step without any. */
export const hurts = (kind: Kind) =>
  about(kind, (level) => {
    if (level.contact(Player, kind) && level.once()) takeLife(level)
  })
