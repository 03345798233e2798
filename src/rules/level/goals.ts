// The ways to finish a level: for each what a layout needs for it, and when it is reached.
import type { Kind } from '../../engine/kind.ts'
import { bosslife, ENTER, Player, portal } from '../../kinds/index.ts'
import type { SoundName } from '../../resources.ts'
import { BOSS_HIT } from '../foes/boss-fight.ts'
import type { Level } from '../level.ts'

export interface Goal {
  sound: SoundName
  needs: readonly Kind[]
  isReached(level: Level): boolean
}

const isAt = (level: Level, goal: Kind) => level.contact(Player, goal)?.b.some(({ visible }) => visible) ?? false

export const goals = {
  TouchEnter: { sound: 'level-complete.wav', needs: [ENTER], isReached: (level) => isAt(level, ENTER) },
  /** A portal may stay hidden until a boss has fallen. */
  TouchPortal: { sound: 'teleport.wav', needs: [portal], isReached: (level) => isAt(level, portal) },
} satisfies Record<string, Goal>

export type CompletionMode = keyof typeof goals

/**
 * What still bars the way to the goal, one number for each obstacle; at 0 it is open. Searches and simulated players
 * follow these numbers down.
 */
export function barriers(level: Level): readonly number[] {
  const walls = level.settings.SwitchRemoves.reduce((sum, kind) => sum + level.all(kind).length, 0)
  const hits = Math.max(0, ...level.all(bosslife).map(({ width }) => Math.ceil(width / BOSS_HIT)))
  return [walls, hits]
}
