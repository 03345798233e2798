// Imports a module that draws.
import { dirname } from 'node:path'
import { pathToFileURL } from 'node:url'

export async function load(source) {
  try {
    return await import(pathToFileURL(source))
  } catch (error) {
    // names the line of the drawing: the first lines of the stack are often the kit's or Node's
    const places = error.stack.split(`${dirname(source)}/`).map((rest) => rest.match(/^[^/\s:]+:\d+/)?.[0])
    throw new Error([places.find(Boolean), error.message].filter(Boolean).join(': '))
  }
}
