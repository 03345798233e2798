// Files of the game, over lines that fail now and then.

const TRIES = 3

interface Options {
  priority?: RequestPriority
  /** Milliseconds without a sign of life after which a request has failed; each try has more patience. */
  limit?: number
}

/** Asks for a file and reads it. Asks again when that fails; gives up after the third time. */
export async function fetchFile<T>(
  address: string,
  read: (answer: Response) => Promise<T>,
  { priority = 'auto', limit = 10_000 }: Options = {},
): Promise<T> {
  for (let attempt = 1; ; attempt++)
    try {
      return await read(await ask(address, priority, limit * attempt))
    } catch (error) {
      if (attempt === TRIES) throw error
      await new Promise((wait) => setTimeout(wait, attempt * 500))
    }
}

/** A slow line may take its time, as long as something comes. */
async function ask(address: string, priority: RequestPriority, limit: number): Promise<Response> {
  const silence = new AbortController()
  const listen = () => setTimeout(() => silence.abort(), limit)
  let timer = listen()
  const answer = await fetch(address, { priority, signal: silence.signal })
  if (!answer.ok) throw new Error(`${answer.status}`)
  const parts = new TransformStream<Uint8Array, Uint8Array>({
    transform(part, rest) {
      clearTimeout(timer)
      timer = listen()
      rest.enqueue(part)
    },
  })
  return new Response(answer.body?.pipeThrough(parts), answer)
}
