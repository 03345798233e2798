// Remembers what the steps of the build have made: a step runs again only when its own code or what it works on has
// changed.
import { createHash } from 'node:crypto'
import {
  copyFileSync,
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs'
import { createRequire } from 'node:module'
import { join, relative } from 'node:path'
import { openWorkers } from './workers.js'

const HOUR = 3_600_000
const root = join(import.meta.dirname, '../..')

export function openWorkshop(folder) {
  const workers = openWorkers(folder)
  const texts = new Map()
  const used = new Set()
  let made = 0
  let done = 0
  mkdirSync(folder, { recursive: true })

  /** The text of a file and of all that it imports. */
  function textOf(file, seen = new Set()) {
    if (seen.has(file)) return ''
    seen.add(file)
    if (!texts.has(file)) texts.set(file, readFileSync(file, 'latin1'))
    const text = texts.get(file)
    const imports = file.endsWith('.js') ? text.matchAll(/from '([.#][^']+)'/g) : []
    return text + [...imports].map(([, path]) => textOf(createRequire(file).resolve(path), seen)).join('')
  }

  return {
    /** A step's result: plain data, and `files` in the folder. It works on a source file, on an input, or on both. */
    async make(step, source, input = null) {
      const code = join(import.meta.dirname, 'steps', `${step}.js`)
      const key = shortHash(
        [textOf(code), source && textOf(source), source && relative(root, source), JSON.stringify(input)].join('\0'),
      )
      const note = `${step}-${key}.json`
      if (!existsSync(join(folder, note))) {
        writeWhole(join(folder, note), JSON.stringify(await workers.run({ code, source, input })))
        made++
      }
      const result = JSON.parse(readFileSync(join(folder, note), 'utf8'))
      for (const file of [note, ...result.files]) used.add(file)
      done++
      return result
    },

    /** Copies the files of the results to `out`, where the game finds them, and writes the table, assets.json. */
    deliver(results, table, out) {
      const files = new Set(results.flatMap((result) => result.files))
      mkdirSync(out, { recursive: true })
      for (const file of files) if (!existsSync(join(out, file))) copyFileSync(join(folder, file), join(out, file))
      writeWhole(join(out, 'assets.json'), JSON.stringify(table))
      tidy(out, files.add('assets.json'))
      tidy(folder, used)
    },
    /** How many pieces were made anew. */
    made: () => made,
    /** How many pieces are ready, whether made anew or kept from before. */
    done: () => done,
    close: () => workers.close(),
  }
}

export const shortHash = (content) => createHash('sha256').update(content).digest('hex').slice(0, 10)

/** Writes a file in one go, so that another process never reads half of it. */
export function writeWhole(file, content) {
  const draft = `${file}.${process.pid}-${Math.random()}`
  writeFileSync(draft, content)
  renameSync(draft, file)
}

/** Removes the files that this build doesn't use, but none of the last hour: another build may be using them. */
function tidy(folder, used) {
  for (const name of readdirSync(folder)) {
    const file = join(folder, name)
    if (!used.has(name) && Date.now() - statSync(file).mtimeMs > HOUR) rmSync(file, { recursive: true, force: true })
  }
}
