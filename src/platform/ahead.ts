// Fetches the files of the next scenes while the player is still in this one. The browser keeps them until then.
import { silentDevice } from '../engine/device.ts'
import type { Scene } from '../engine/game.ts'
import { noInput } from '../engine/input.ts'
import { step } from '../engine/step.ts'
import type { World } from '../engine/world.ts'
import { type Assets, assetAddress } from './assets.ts'
import { fetchFile } from './fetch.ts'

/** `missing` lists the picture files that a world needs. Returns a function that fetches the files of given scenes. */
export function openAhead(sounds: Assets['sounds'], missing: (world: World) => readonly string[]) {
  const found = new Map<Scene, Record<'pictures' | 'tunes', readonly string[]>>()
  const asked = new Set<string>()
  let latest: readonly Scene[] = []

  /** Finds the files with which a scene begins, by making its first step. */
  function look(scene: Scene) {
    const tunes: string[] = []
    const world = scene.start()
    world.device = { ...silentDevice, loop: (sound) => tunes.push(sounds[sound]?.file ?? sound) }
    step(world, scene.rules, noInput)
    return { pictures: missing(world), tunes }
  }

  return async (scenes: readonly Scene[], what: 'pictures' | 'tunes') => {
    latest = scenes
    // all at once: as long as this scene runs, what it shows isn't missing
    const files = scenes.flatMap((scene) => {
      if (!found.has(scene)) found.set(scene, look(scene))
      return found.get(scene)?.[what] ?? []
    })
    for (const file of files) {
      if (asked.has(file)) continue
      asked.add(file)
      // if this fails, the scene only begins a little later
      await fetchFile(assetAddress(file), (answer) => answer.blob(), 'low').catch(() => {})
      if (latest !== scenes) return
    }
  }
}
