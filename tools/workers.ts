import { availableParallelism } from 'node:os'
import { Worker } from 'node:worker_threads'

/** Runs a tool's file once more on every processor, each with a part of the work, and collects what they post. */
export function onAllProcessors<Result>(file: string, part: (index: number, count: number) => unknown) {
  const count = availableParallelism()
  return Promise.all(
    Array.from({ length: count }, (_, index) => {
      const worker = new Worker(new URL(file), { workerData: part(index, count) })
      return new Promise<Result>((resolve, reject) => worker.on('message', resolve).on('error', reject))
    }),
  )
}
