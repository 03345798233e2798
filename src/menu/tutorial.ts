// "Tutorial": two boards of pictures and the arrow back.
import type { Scene } from '../engine/game.ts'
import { furnish, readLayout } from '../engine/layout.ts'
import { type Rule, World } from '../engine/world.ts'
import { goBack, playMenuTune } from './common.ts'
import layoutText from './tutorial.txt?raw'

const keepWindow: Rule = ({ device }) => device.resize(1280, 720)

const leaveByEnter: Rule = (world) => {
  if (world.input.confirm) world.nextScene = 'Start Menu'
}

const layout = readLayout(layoutText, 'src/menu/tutorial.txt', {})

export const tutorialScene: Scene = {
  name: 'Tutorial',
  rules: [keepWindow, goBack, leaveByEnter, playMenuTune],
  start() {
    const world = new World()
    furnish(world, layout)
    return world
  },
}
