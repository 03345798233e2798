// Files of the game, over lines that fail now and then.

const TRIES = 3

interface Options {
  priority?: RequestPriority
  /** Milliseconds after which a request counts as failed; each try gets more of them, for slow lines. */
  limit?: number
}

/** Asks for a file and reads it. Asks again when that fails; gives up after the third time. */
export async function fetchFile<T>(
  address: string,
  read: (answer: Response) => Promise<T>,
  { priority = 'auto', limit }: Options = {},
): Promise<T> {
  for (let attempt = 1; ; attempt++)
    try {
      const answer = await fetch(address, { priority, signal: limit ? AbortSignal.timeout(limit * attempt) : null })
      if (!answer.ok) throw new Error(`${answer.status}`)
      return await read(answer)
    } catch (error) {
      if (attempt === TRIES) throw error
      await new Promise((wait) => setTimeout(wait, attempt * 500))
    }
}
