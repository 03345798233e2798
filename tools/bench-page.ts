// Runs the reference scene with its picture, for `bench-picture.ts` to measure.
import { BarraSprite } from '../src/kinds/index.ts'
import { openAssets } from '../src/platform/assets.ts'
import { openPicture } from '../src/view/index.ts'
import { referenceScene } from './reference-scene.ts'

const { level, next } = referenceScene()
const picture = await openPicture(document.querySelector('canvas') as HTMLCanvasElement, await openAssets())
await picture.prepare(level)
picture.loadRest()

function frames(count: number, drawn: boolean) {
  const start = performance.now()
  for (let i = 0; i < count; i++) {
    for (const bar of level.all(BarraSprite)) bar.width = 480
    next()
    if (drawn) picture.draw(level, 0.5)
  }
  return (performance.now() - start) / count
}

Object.assign(globalThis, { frames, ready: true })
