// The page's parameters for developers: ?scene=3 opens a level, ?scene=LEVELS the map, and &at=5000,300 puts the player
// there. ?unlock=40 unlocks levels without storing it, ?run plays the recorded run of every level that opens. In the
// console, the game is `game` and its view `view`.
import type { Device } from '../engine/device.ts'
import type { Game } from '../engine/game.ts'
import { keysOf, readRun } from '../engine/run.ts'
import { levelName } from '../levels/themes.ts'

const runs = import.meta.glob<string>('../levels/*/run.txt', { query: '?raw', import: 'default', eager: true })

export function useParameters(game: Game, device: Device, view: unknown) {
  Object.assign(globalThis, { game, view })
  const parameters = new URLSearchParams(location.search)
  const unlocked = Number(parameters.get('unlock'))
  if (unlocked) {
    device.load = () => unlocked
    device.store = () => {}
    game.progress.LevelsUnlocked = unlocked
  }
  const scene = parameters.get('scene')
  if (scene) game.open(Number(scene) ? levelName(Number(scene)) : scene)
  const [x, y = 0] = parameters.get('at')?.split(',').map(Number) ?? []
  if (x) for (const hero of game.world.characters) if (hero.body?.values.played) game.world.place(hero, x, y)
  if (parameters.has('run')) playRuns(game)
}

function playRuns(game: Game) {
  const step = game.step.bind(game)
  let world: unknown
  let keys: Iterator<number> | undefined
  game.step = (input) => {
    if (game.world !== world) {
      world = game.world
      const number = game.scene.name.match(/\d+/)?.[0].padStart(2, '0')
      const run = runs[`../levels/${number}/run.txt`]
      keys = run ? keysOf(readRun(run)) : undefined
    }
    const next = keys?.next()
    return step(next && !next.done ? { ...input, keys: next.value } : input)
  }
}
