// "Tutorial": two boards of pictures and the arrow back.
import type { Scene } from '../../engine/game.ts'
import { furnish, readLayout } from '../../engine/layout.ts'
import { type Rule, World } from '../../engine/world.ts'
import { flec } from './kinds.ts'
import layoutText from './tutorial.txt?raw'

export const playMenuTune: Rule = (world) => {
  if (world.isStart) world.device.loop('happy-8bit-loop-01.mp3', 25, 'music3')
}

/** Leaves as soon as the pointer arrives. */
export const goBack: Rule = (world) => {
  if (world.over(flec).length) world.nextScene = 'Start Menu'
}

const keepWindow: Rule = ({ device }) => device.resize(1280, 720)

const layout = readLayout(layoutText, 'src/scenes/menu/tutorial.txt', {})

export const tutorialScene: Scene = {
  name: 'Tutorial',
  rules: [keepWindow, goBack, playMenuTune],
  start() {
    const world = new World()
    furnish(world, layout)
    return world
  },
}
