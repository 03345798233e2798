// Measures a step of the reference scene and its picture together, run back to back.
import { BarraSprite } from '../src/frame/kinds.ts'
import { openAssets } from '../src/platform/assets.ts'
import { openPicture } from '../src/platform/picture/index.ts'
import { referenceScene } from './reference-scene.ts'

const ROUNDS = 150
const FRAMES = 10

const { level, next } = referenceScene()
const picture = await openPicture(document.querySelector('canvas') as HTMLCanvasElement, await openAssets())
await picture.prepare(level)

const rounds: { step: number; both: number }[] = []
for (let round = 0; round < ROUNDS; round++) {
  // the graphics card works through what it got
  await new Promise(requestAnimationFrame)
  let step = 0
  const start = performance.now()
  for (let i = 0; i < FRAMES; i++) {
    for (const bar of level.all(BarraSprite)) bar.width = 480
    next()
    picture.draw(level, 0.5)
  }
  const both = (performance.now() - start) / FRAMES
  const alone = performance.now()
  for (let i = 0; i < FRAMES; i++) {
    for (const bar of level.all(BarraSprite)) bar.width = 480
    next()
  }
  step = (performance.now() - alone) / FRAMES
  rounds.push({ step, both })
}

const median = (times: number[]) => times.sort((a, b) => a - b)[Math.floor(times.length / 2)]
Object.assign(globalThis, {
  result: { step: median(rounds.map(({ step }) => step)), both: median(rounds.map(({ both }) => both)) },
  ready: true,
})
