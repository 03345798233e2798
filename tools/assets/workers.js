// Workers for the steps of the build, one a core, started when there is work for them.
import { availableParallelism } from 'node:os'
import { Worker } from 'node:worker_threads'

export function openWorkers(folder) {
  const all = []
  const free = []
  const waiting = []
  let closed = false

  function next() {
    if (closed) return
    if (waiting.length && !free.length && all.length < availableParallelism()) {
      all.push(new Worker(new URL('worker.js', import.meta.url), { workerData: folder }))
      free.push(all.at(-1))
    }
    if (!waiting.length || !free.length) return
    const worker = free.pop()
    const { task, resolve, reject } = waiting.shift()
    worker.once('message', ({ result, error }) => {
      free.push(worker)
      if (error) reject(new Error(error))
      else resolve(result)
      next()
    })
    worker.postMessage(task)
  }

  return {
    run: (task) =>
      new Promise((resolve, reject) => {
        waiting.push({ task, resolve, reject })
        next()
      }),
    close() {
      closed = true
      for (const worker of all) worker.terminate()
    },
  }
}
