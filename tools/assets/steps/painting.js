// Somebody's own picture takes the place of a drawn frame: replace/Coin/0.0.png
import { readFileSync } from 'node:fs'
import { basename, dirname, extname } from 'node:path'
import sharp from 'sharp'

export default async function painting({ source, save }) {
  const name = basename(dirname(source))
  const id = basename(source, extname(source))
  try {
    await sharp(source).stats()
  } catch (error) {
    throw new Error(`${source}: ${error.message}`)
  }
  return { frame: `${name} ${id}`, image: save(name, extname(source).slice(1), readFileSync(source)) }
}
