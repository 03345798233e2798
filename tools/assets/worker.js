// Does steps of the build in a thread of its own.
import { basename, dirname, join } from 'node:path'
import { pathToFileURL } from 'node:url'
import { workerData as folder, parentPort } from 'node:worker_threads'
import { shortHash, writeWhole } from './workshop.js'

parentPort.on('message', async ({ code, source, input }) => {
  const files = []
  /** Keeps a file under a name that tells its content, so that browsers may keep it for ever. */
  const save = (name, type, content) => {
    const file = `${name.replaceAll('/', '-')}-${shortHash(content)}.${type}`
    writeWhole(join(folder, file), content)
    files.push(file)
    return file
  }
  try {
    const { default: step } = await import(pathToFileURL(code))
    const result = await step({ source, input, save, folder })
    parentPort.postMessage({ result: { ...result, files } })
  } catch (error) {
    const named = !source || error.message.includes(basename(source))
    parentPort.postMessage({
      error: named ? error.message : `${basename(dirname(source))}/${basename(source)}: ${error.message}`,
    })
  }
})
