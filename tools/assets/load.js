// Imports a module that draws.
import { dirname } from 'node:path'
import { pathToFileURL } from 'node:url'

export async function load(source) {
  try {
    return await import(pathToFileURL(source))
  } catch (error) {
    // Of all lines in the stack, the one where a drawing went wrong says most: not the kit's, not Node's.
    const places = error.stack.split(`${dirname(source)}/`).map((rest) => rest.match(/^[^/\s:]+:\d+/)?.[0])
    throw new Error([places.find(Boolean), error.message].filter(Boolean).join(': '))
  }
}
