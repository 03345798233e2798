// All scenes of the game.
import './kinds/bounce.ts'
import type { Game, Scene } from './engine/game.ts'
import { World } from './engine/world.ts'
import { levels } from './levels/index.ts'
import { levelSelect } from './menu/levels.ts'
import { startMenu } from './menu/start-menu.ts'
import { tutorialScene } from './menu/tutorial.ts'

/** Two empty scenes to try things in. No other scene leads to them. */
const empty = ['New scene', 'New scene4'].map((name): Scene => ({ name, rules: [], start: () => new World() }))

const map = levelSelect(levels)

// The types of their worlds differ. That is safe, because the rules of a scene only run in the world that it starts.
export const scenes = [startMenu, map, tutorialScene, ...levels.values(), ...empty] as readonly Scene[]

/** Levels are played for a while. All other scenes are soon left. */
export const isLevel = (scene: Scene) => 'number' in scene

/** The scenes that will probably come next: after a level the next one, else the map and the newest unlocked level. */
export function scenesAfter({ scene, progress }: Game) {
  const all = [...levels.values()]
  const here = all.find(({ name }) => name === scene.name)
  const open = all.findLast(({ number }) => number <= progress.LevelsUnlocked)
  return (here ? [levels.get(here.number + 1) ?? map] : [map, open]) as readonly Scene[]
}
