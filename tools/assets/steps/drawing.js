// A drawing module becomes frames in pixels.
import { basename } from 'node:path'
import { serialize } from 'node:v8'
import { load } from '../load.js'
import { documentOf, raster } from '../raster.js'

const DENSITY = 2 // pixels in the atlas for each in the game: sharp on most screens

export default async function drawing({ source, save }) {
  const { pictures } = await load(source)
  const frames = []
  const about = {}
  for (const [kind, { frames: drawn, ...rest }] of Object.entries(pictures))
    for (const [key, svg] of Object.entries(drawn)) {
      // a frame that has a name is a picture of its own
      const [name, id] = /^\d/.test(key) ? [kind, key] : [`${kind} ${key}`, '0.0']
      about[name] = { density: DENSITY, ...rest }
      try {
        frames.push({ name, id, ...(await raster(documentOf(svg, about[name]), about[name])) })
      } catch (error) {
        throw new Error(`${name} ${id} ${error.message}`)
      }
    }
  const pixels = save(basename(source, '.js'), 'frames', serialize(frames))
  return { pictures: about, pixels, frames: frames.map(({ name, id }) => `${name} ${id}`) }
}
