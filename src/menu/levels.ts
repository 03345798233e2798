// "LEVELS": forty buttons, and padlocks over those that are still locked.
import type { Scene } from '../engine/game.ts'
import type { Kind } from '../engine/kind.ts'
import { furnish, readLayout } from '../engine/layout.ts'
import { type Rule, World } from '../engine/world.ts'
import { levelName } from '../levels/themes.ts'
import { goBack, offerVideo } from './common.ts'
import { levelButtons, padlocks } from './kinds.ts'
import layoutText from './levels.txt?raw'

const layout = readLayout(layoutText, 'src/menu/levels.txt', {})

/** Reads the stored progress once a second: the player may win a level in another tab. */
const readProgress: Rule = ({ time, device, progress }) => {
  if (time % 60 === 0) progress.LevelsUnlocked = Math.max(progress.LevelsUnlocked, device.load() ?? 0)
}

/** Levels that the game doesn't have stay locked. */
export function levelSelect(levels: ReadonlyMap<number, unknown>): Scene {
  const isOpen = (world: World, number: number) => levels.has(number) && number <= world.progress.LevelsUnlocked

  const open =
    (button: Kind, number: number): Rule =>
    (world) => {
      if (world.over(button).length && world.mouse && isOpen(world, number) && world.once())
        world.nextScene = levelName(number)
    }

  const unlock =
    (padlock: Kind, number: number): Rule =>
    (world) => {
      if (isOpen(world, number)) world.remove(world.all(padlock))
    }

  const openNewest: Rule = (world) => {
    if (world.input.confirm) world.nextScene = levelName(Math.min(world.progress.LevelsUnlocked, levels.size))
  }

  /** The button of the newest level breathes. */
  const beckon: Rule = (world) => {
    for (const [i, kind] of levelButtons.entries()) {
      const size = i + 1 === world.progress.LevelsUnlocked ? 1.08 + 0.08 * Math.sin(world.time / 12) : 1
      for (const button of world.all(kind)) button.scaleX = button.scaleY = size
    }
  }

  return {
    name: 'LEVELS',
    rules: [
      readProgress,
      offerVideo,
      ...levelButtons.map((button, i) => open(button, i + 1)),
      ...padlocks.map((padlock, i) => unlock(padlock, i + 2)),
      openNewest,
      beckon,
      goBack,
    ],
    start() {
      const world = new World()
      furnish(world, layout)
      return world
    },
  }
}
