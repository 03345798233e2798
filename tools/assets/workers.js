// Runs the steps of the build in processes of their own: one a core, or fewer where memory is short.
import { fork } from 'node:child_process'
import { availableParallelism, totalmem } from 'node:os'

/** Bytes of the machine's memory for each worker. A worker takes up to 300 MB; the rest is for other programs. */
const ROOM = 2 ** 31
const MOST = Math.min(availableParallelism(), Math.ceil(totalmem() / ROOM))
// makes Linux take back large pieces of memory as soon as they are free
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
