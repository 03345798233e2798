// Fetches the game's files, over connections that fail now and then.

const TRIES = 3
/** Milliseconds without any data after which the first try has failed. The second one has twice as long, and so on. */
const PATIENCE = 5000

/** The time at which data of any file last came: on a slow connection one file waits for others. */
let heard = 0

/** Fetches a file and reads it. Tries again when that fails, three times in all. */
export async function fetchFile<T>(
  address: string,
  read: (answer: Response) => Promise<T>,
  priority: RequestPriority = 'auto',
): Promise<T> {
  for (let attempt = 1; ; attempt++)
    try {
      // a new address for each new try: for the same one, browsers wait for the first answer, which may never come
      return await read(await ask(attempt > 1 ? `${address}?${attempt}` : address, priority, PATIENCE * attempt))
    } catch (error) {
      if (attempt === TRIES) throw error
      await new Promise((wait) => setTimeout(wait, attempt * 500))
    }
}

/** Requests a file. It may take any time, as long as data keeps coming. */
async function ask(address: string, priority: RequestPriority, patience: number): Promise<Response> {
  const silence = new AbortController()
  const begin = performance.now()
  const listen = () => {
    const left = Math.max(begin, heard) + patience - performance.now()
    if (left > 0) setTimeout(listen, left)
    else silence.abort()
  }
  listen()
  const answer = await fetch(address, { priority, signal: silence.signal })
  if (!answer.ok) throw new Error(`${answer.status}`)
  const parts = new TransformStream<Uint8Array, Uint8Array>({
    transform(part, rest) {
      heard = performance.now()
      rest.enqueue(part)
    },
  })
  return new Response(answer.body?.pipeThrough(parts), answer)
}
