// Looks along the recorded runs for faults that players meet:
//
//   npm run probe -- missed           boards that a full jump misses by a hair, in every level
//   npm run probe -- boards 7         the same in level 7 from wherever the player can stand, also off the run
//   npm run probe -- asleep 14 18     keys that reach the goal of levels 14 and 18 if they are only held
//   npm run probe -- trapped 7        places without a way on once all balls are thrown, or all slabs behind are gone
//   npm run probe -- trapped 7 3000000
//
// The last number says for how many steps it looks for a way on. It may find one in 3,000,000 that it doesn't find in
// 400,000, the default. So look at each place that it names yourself.
import { readFileSync } from 'node:fs'
import { isMainThread, parentPort, workerData } from 'node:worker_threads'
import { readRun } from '../src/engine/run.ts'
import { levels } from '../src/levels/index.ts'
import { levelFolder } from '../src/levels/themes.ts'
import { missedAnywhere, missedBoards, sleepers, traps } from './faults.ts'
import { onAllProcessors } from './workers.ts'

const EFFORT = 400_000

const searches: Record<string, typeof traps> = {
  missed: missedBoards,
  boards: missedAnywhere,
  asleep: (...of) => sleepers(of[0], of[1]),
  trapped: traps,
}

if (isMainThread) {
  const [what = '', ...words] = process.argv.slice(2)
  if (!(what in searches)) throw new Error(`What for? ${Object.keys(searches).join(', ')}`)
  const [effort = EFFORT] = words.map(Number).filter((word) => word >= 1000)
  const wanted = words.map(Number).filter((word) => word < 1000)
  const numbers = wanted.length ? wanted : [...levels.keys()].sort((a, b) => a - b)
  await onAllProcessors(import.meta.url, (index, count) => ({
    what,
    effort,
    numbers: numbers.filter((_, i) => i % count === index),
  }))
} else {
  const { what, effort, numbers } = workerData as { what: string; effort: number; numbers: number[] }
  for (const number of numbers) {
    const scene = levels.get(number)
    if (!scene) throw new Error(`There is no level ${number}`)
    const run = readRun(readFileSync(`${levelFolder(number)}/run.txt`, 'utf8'))
    const found = searches[what]?.(scene, run, effort) ?? []
    console.log([`level ${number}: ${found.length || 'nothing'}`, ...found].join('\n  '))
  }
  parentPort?.postMessage('done')
}
