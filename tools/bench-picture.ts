// Prints how long a step and its picture take, run back to back: node tools/run.js bench-picture
import { inBrowser } from './browser.ts'

const ROUNDS = 60
const FRAMES = 50

// In a tiny window: the script is measured, and without a graphics card the browser would spend its time on pixels.
const times = await inBrowser(
  'bench',
  [],
  async (page) => {
    const measure = (drawn: boolean) => page.evaluate(`frames(${FRAMES}, ${drawn})`) as Promise<number>
    const times = { step: [] as number[], both: [] as number[] }
    for (let round = -ROUNDS; round < ROUNDS; round++) {
      const [step, both] = [await measure(false), await measure(true)]
      if (round < 0) continue // the browser is still compiling the script
      times.step.push(step)
      times.both.push(both)
    }
    return times
  },
  { viewport: { width: 64, height: 36 } },
)
const median = (list: number[]) => list.sort((a, b) => a - b)[list.length / 2]?.toFixed(4)
console.log(`a step and its picture take ${median(times.both)} ms, the step alone ${median(times.step)} ms`)
