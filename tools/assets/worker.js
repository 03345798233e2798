// Does steps of the build in a process of its own: node worker.js <cache>
import { basename, dirname, join } from 'node:path'
import { pathToFileURL } from 'node:url'
import { shortHash, writeWhole } from './workshop.js'

const folder = process.argv[2]

process.on('message', async ({ code, source, input }) => {
  const files = []
  /** Writes a file with a hash of its content in the name, so that browsers may keep it for ever. */
  const save = (name, type, content) => {
    const file = `${name.replaceAll('/', '-')}-${shortHash(content)}.${type}`
    writeWhole(join(folder, file), content)
    files.push(file)
    return file
  }
  try {
    const { default: step } = await import(pathToFileURL(code))
    const result = await step({ source, input, save, folder })
    process.send({ result: { ...result, files } })
  } catch (error) {
    const named = !source || error.message.includes(basename(source))
    process.send({
      error: named ? error.message : `${basename(dirname(source))}/${basename(source)}: ${error.message}`,
    })
  }
})
