// The ways to finish a level: for each what a layout needs for it, and when it is reached.
import type { Kind } from '../../engine/kind.ts'
import { bosslife, ENTER, Player, portal, robot, sunflower } from '../../kinds/index.ts'
import type { SoundName } from '../../resources.ts'
import { BOSS_HIT } from '../foes/boss-fight.ts'
import type { Level } from '../level.ts'
import type { CompletionMode } from '../settings.ts'

export interface Goal {
  sound: SoundName
  needs: readonly Kind[]
  isReached(level: Level): boolean
}

const ALL_FLOWERS = 10

const isAt = (level: Level, goal: Kind) => level.contact(Player, goal)?.b.some(({ visible }) => visible) ?? false

export const goals: Readonly<Record<CompletionMode, Goal>> = {
  TouchEnter: { sound: 'level-complete.wav', needs: [ENTER], isReached: (level) => isAt(level, ENTER) },
  /** A portal may stay hidden until a boss has fallen. */
  TouchPortal: { sound: 'teleport.wav', needs: [portal], isReached: (level) => isAt(level, portal) },
  SunflowerGoal: {
    sound: 'level-complete.wav',
    needs: [sunflower],
    isReached: ({ Sunflowers }) => Sunflowers >= ALL_FLOWERS,
  },
  /** Both at the same gate, at the same time. */
  PlayerAndRobotAtEnter: {
    sound: 'level-complete.wav',
    needs: [ENTER, robot],
    isReached: (level) =>
      level.contact(robot, ENTER)?.b.some((gate) => level.contact(Player, ENTER)?.b.includes(gate)) ?? false,
  },
}

/**
 * What still bars the way to the goal: how many walls, hidden things, hits until the boss falls, and missing flowers.
 * Searches and simulated players try to bring all four numbers down to 0.
 */
export function barriers(level: Level): readonly number[] {
  const { CompletionMode, SwitchRemoves, SwitchShows } = level.settings
  const walls = SwitchRemoves.flatMap((kind) => level.which(kind, ({ is, solid }) => !!solid || is.role === 'fire'))
  const hidden = SwitchShows.flatMap((kind) => level.which(kind, ({ visible }) => !visible))
  const flowers = CompletionMode === 'SunflowerGoal' ? Math.max(0, ALL_FLOWERS - level.Sunflowers) : 0
  const hits = Math.max(0, ...level.all(bosslife).map(({ width }) => Math.ceil(width / BOSS_HIT)))
  return [walls.length, hidden.length, hits, flowers]
}
