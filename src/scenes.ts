// All scenes of the game.
import './kinds/bounce.ts'
import type { Game, Scene } from './engine/game.ts'
import { World } from './engine/world.ts'
import { levels } from './levels/index.ts'
import { levelSelect } from './menu/levels.ts'
import { startMenu } from './menu/start-menu.ts'
import { tutorialScene } from './menu/tutorial.ts'

/** Two scenes to try things in: nothing leads to them. */
const empty = ['New scene', 'New scene4'].map((name): Scene => ({ name, rules: [], start: () => new World() }))

const map = levelSelect(levels)

// the rules of a scene only ever meet the world that it starts
export const scenes = [startMenu, map, tutorialScene, ...levels.values(), ...empty] as readonly Scene[]

/** It is played for a while. The other scenes are soon left. */
export const isLevel = (scene: Scene) => 'number' in scene

/** Where the player will most likely go from here: from a level to the next one, else by the map to the last that is open. */
export function scenesAfter({ scene, progress }: Game) {
  const all = [...levels.values()]
  const here = all.find(({ name }) => name === scene.name)
  const open = all.findLast(({ number }) => number <= progress.LevelsUnlocked)
  return (here ? [levels.get(here.number + 1) ?? map] : [map, open]) as readonly Scene[]
}
