// Workers for the steps of the build: processes, started when there is work for them. One a core, where there is memory.
import { fork } from 'node:child_process'
import { availableParallelism, totalmem } from 'node:os'

/** Bytes of the machine's memory for each worker. It takes up to 300 MB: others are at work, too. */
const ROOM = 2 ** 31
const MOST = Math.min(availableParallelism(), Math.ceil(totalmem() / ROOM))
// on Linux, large pieces of memory are given back as soon as they are free
const env = { ...process.env, MALLOC_MMAP_THRESHOLD_: '500000' }

export function openWorkers(folder) {
  const all = []
  const free = []
  const waiting = []
  let closed = false

  function next() {
    if (closed) return
    if (waiting.length && !free.length && all.length < MOST) {
      all.push(fork(new URL('worker.js', import.meta.url), [folder], { env }))
      free.push(all.at(-1))
    }
    if (!waiting.length || !free.length) return
    const worker = free.pop()
    const { task, resolve, reject } = waiting.shift()
    const lose = (code, signal) =>
      reject(new Error(`A worker of the build is gone, perhaps for lack of memory: ${signal ?? code}`))
    worker.once('exit', lose)
    worker.once('message', ({ result, error }) => {
      worker.off('exit', lose)
      free.push(worker)
      if (error) reject(new Error(error))
      else resolve(result)
      next()
    })
    worker.send(task)
  }

  return {
    run: (task) =>
      new Promise((resolve, reject) => {
        waiting.push({ task, resolve, reject })
        next()
      }),
    close() {
      closed = true
      for (const worker of all) worker.kill()
    },
  }
}
