// A drawing module becomes frames in pixels.
import { basename } from 'node:path'
import { serialize } from 'node:v8'
import { load } from '../load.js'
import { documentOf, raster } from '../raster.js'

export default async function drawing({ source, save }) {
  const { sheet, pictures } = await load(source)
  const frames = []
  for (const [name, { box, slice, terrain, frames: drawn }] of Object.entries(pictures))
    for (const [id, svg] of Object.entries(drawn))
      try {
        frames.push({ name, id, ...(await raster(documentOf(svg, box), box, slice || terrain)) })
      } catch (error) {
        throw new Error(`${basename(source)}: ${name} ${id} ${error.message}`)
      }
  const about = ([name, { frames, ...rest }]) => [name, rest]
  return {
    sheet,
    pictures: Object.fromEntries(Object.entries(pictures).map(about)),
    frames: frames.map(({ name, id }) => `${name} ${id}`),
    pixels: save(basename(source, '.js'), 'frames', serialize(frames)),
  }
}
