// For the pages of tools: the level that the address names, and its recorded run.
import { keysOf, readRun } from '../src/engine/run.ts'
import { levels } from '../src/levels/index.ts'
import { levelFolder } from '../src/levels/themes.ts'

const runs = import.meta.glob<string>('../src/levels/*/run.txt', { query: '?raw', import: 'default', eager: true })

export const parameters = new URLSearchParams(location.search)
const number = Number(parameters.get('level'))
const found = levels.get(number)
if (!found) throw new Error(`There is no level ${number}`)

export const scene = found
export const run = [...keysOf(readRun(runs[`../${levelFolder(number)}/run.txt`] ?? ''))]
