// "LEVELS": forty buttons, and padlocks over those that are still locked.
import type { Scene } from '../../engine/game.ts'
import type { Kind } from '../../engine/kind.ts'
import { furnish, readLayout } from '../../engine/layout.ts'
import { type Rule, World } from '../../engine/world.ts'
import { levelName } from '../../frame/settings.ts'
import { RewardedVideoAdUnitId } from '../../settings.ts'
import { levelButtons, padlocks, videodd } from './kinds.ts'
import layoutText from './levels.txt?raw'
import { goBack } from './tutorial.ts'

const layout = readLayout(layoutText, 'src/scenes/menu/levels.txt', {})

/** `made`: how many levels the game has. The others stay locked. */
export function levelSelect(made: number): Scene {
  const isOpen = (world: World, number: number) => number <= Math.min(made, world.progress.LevelsUnlocked)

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

  const showVideo: Rule = (world) => {
    if (world.over(videodd).length && world.once()) world.device.ads.showRewardedVideo()
  }

  return {
    name: 'LEVELS',
    rules: [
      showVideo,
      ...levelButtons.map((button, i) => open(button, i + 1)),
      ...padlocks.map((padlock, i) => unlock(padlock, i + 2)),
      goBack,
    ],
    start() {
      const world = new World()
      furnish(world, layout)
      for (const button of world.all(videodd)) button.visible = RewardedVideoAdUnitId !== ''
      return world
    },
  }
}
