// All scenes of the game.
import './kinds/bounce.ts'
import type { Scene } from './engine/game.ts'
import { World } from './engine/world.ts'
import { levels } from './levels/index.ts'
import { levelSelect } from './menu/levels.ts'
import { startMenu } from './menu/start-menu.ts'
import { tutorialScene } from './menu/tutorial.ts'

/** Two scenes that nothing leads to. */
const empty = ['New scene', 'New scene4'].map((name): Scene => ({ name, rules: [], start: () => new World() }))

// the rules of a scene only ever meet the world that it starts
export const scenes = [startMenu, levelSelect(levels), tutorialScene, ...levels.values(), ...empty] as readonly Scene[]
