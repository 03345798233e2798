// Files of the game, over lines that fail now and then.

const TRIES = 3
/** Milliseconds without a sign of life after which a request has failed; each try has more patience. */
const PATIENCE = 5000

/** When anything last came: on a slow line a file waits for others. */
let heard = 0

/** Asks for a file and reads it. Asks again when that fails; gives up after the third time. */
export async function fetchFile<T>(
  address: string,
  read: (answer: Response) => Promise<T>,
  priority: RequestPriority = 'auto',
): Promise<T> {
  for (let attempt = 1; ; attempt++)
    try {
      // browsers let who asks for the same wait behind an answer that never comes
      return await read(await ask(attempt > 1 ? `${address}?${attempt}` : address, priority, PATIENCE * attempt))
    } catch (error) {
      if (attempt === TRIES) throw error
      await new Promise((wait) => setTimeout(wait, attempt * 500))
    }
}

/** A slow line may take its time, as long as something comes. */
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
