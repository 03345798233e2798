// Faults that players meet and a layout doesn't show. `npm run probe` looks closer, and for more of them.
import { readFileSync } from 'node:fs'
import { expect, test, vi } from 'vitest'
import { readRun } from '../src/engine/run.ts'
import { levels } from '../src/levels/index.ts'
import { levelFolder } from '../src/levels/themes.ts'
import { missedBoards, sleepers } from '../tools/faults.ts'

// each test plays on from many moments of a run
vi.setConfig({ testTimeout: 60_000 })

test.each([...levels])(
  'level %i: no full jump misses a board by a hair, and no key reaches the goal by being held',
  (number, scene) => {
    const run = readRun(readFileSync(`${levelFolder(number)}/run.txt`, 'utf8'))
    expect([...missedBoards(scene, run), ...sleepers(scene, run, 15 * 60)]).toEqual([])
  },
)
