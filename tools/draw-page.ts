// Shows a scene one view after the other, as the game draws it but without what lies over it.

import { noInput } from '../src/engine/input.ts'
import { step } from '../src/engine/step.ts'
import { openAssets } from '../src/platform/assets.ts'
import { scenes } from '../src/scenes.ts'
import { openPicture } from '../src/view/index.ts'

const name = new URLSearchParams(location.search).get('scene')
const scene = scenes.find((scene) => scene.name === name)
if (!scene) throw new Error(`There is no scene "${name}"`)

const world = scene.start()
const picture = await openPicture(document.querySelector('canvas') as HTMLCanvasElement, await openAssets())
await picture.prepare(world)
step(world, scene.rules, noInput)
world.layers.Screen = world.layers.Menu = world.layers.Complete = false

Object.assign(globalThis, {
  /** The scene reaches as far beyond its end as beyond its beginning. */
  width: world.ends[0] + world.ends[1],
  show(left: number) {
    world.cameraX = left + 640
    world.time++
    picture.draw(world, 1)
  },
  ready: true,
})
