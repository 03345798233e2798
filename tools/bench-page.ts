// Runs the reference scene with its picture, for `bench-picture.ts` to measure.
import { BarraSprite } from '../src/kinds/index.ts'
import { openAssets } from '../src/platform/assets.ts'
import { openView } from '../src/view/index.ts'
import { referenceScene } from './reference-scene.ts'

const { level, next } = referenceScene()
const view = await openView(document.querySelector('canvas') as HTMLCanvasElement, await openAssets())
await view.prepare(level)
view.loadRest()

function frames(count: number, drawn: boolean) {
  const start = performance.now()
  for (let i = 0; i < count; i++) {
    for (const bar of level.all(BarraSprite)) bar.width = 480
    next()
    if (drawn) view.draw(level, 0.5)
  }
  return (performance.now() - start) / count
}

Object.assign(globalThis, { frames, ready: true })
