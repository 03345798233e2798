// What players stumble over and no layout shows: `npm run probe` looks closer, and for more.
import { readFileSync } from 'node:fs'
import { expect, test, vi } from 'vitest'
import { readRun } from '../src/engine/run.ts'
import { levels } from '../src/levels/index.ts'
import { levelFolder } from '../src/levels/themes.ts'
import { missedBoards, sleepers } from '../tools/faults.ts'

// each looks at a minute of play from many sides
vi.setConfig({ testTimeout: 60_000 })

test.each([...levels])(
  'level %i: no board is missed by a hair, and nobody comes home with a key held down',
  (number, scene) => {
    const run = readRun(readFileSync(`${levelFolder(number)}/run.txt`, 'utf8'))
    expect([...missedBoards(scene, run), ...sleepers(scene, run, 15 * 60)]).toEqual([])
  },
)
