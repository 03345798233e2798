// Every level can be finished: its layout has no fault, and its recorded run completes it.
import { existsSync, readFileSync } from 'node:fs'
import { describe, expect, test } from 'vitest'
import { noInput } from '../src/engine/input.ts'
import { keysOf, readRun } from '../src/engine/run.ts'
import { step } from '../src/engine/step.ts'
import { checkLevel } from '../src/frame/check.ts'
import { levels } from '../src/levels/index.ts'

describe.each(levels.map((scene, i) => ({ scene, name: scene.name, folder: String(i + 1).padStart(2, '0') })))(
  '$name',
  ({ scene, folder }) => {
    test('has a sound layout', () => checkLevel(scene.start(), scene.layout))

    test('is completed by its run, with keys that a person could press', () => {
      const file = `src/levels/${folder}/run.txt`
      expect(existsSync(file), `${file} is missing: npm run search -- ${Number(folder)}`).toBe(true)
      const presses = readRun(readFileSync(file, 'utf8'))
      expect(Math.min(...presses.slice(0, -1).map(({ steps }) => steps))).toBeGreaterThanOrEqual(6)
      const level = scene.start()
      for (const keys of keysOf(presses)) {
        step(level, scene.rules, { ...noInput, keys })
        expect(level.nextScene, `the run ends in a restart after ${level.time} steps`).toBeUndefined()
      }
      expect(level.layers.Complete, 'the level or the engine has changed: search a new run').toBe(true)
      expect(level.progress.LevelsUnlocked).toBeGreaterThan(1 - Number(folder !== '01'))
    })
  },
)
