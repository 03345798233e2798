// A picture in assets/replace/ takes the place of a drawn frame: Coin/0.0.png that of frame 0.0 of Coin.
import { readFileSync } from 'node:fs'
import { basename, dirname, extname } from 'node:path'
import sharp from 'sharp'

export default async function painting({ source, save }) {
  const name = basename(dirname(source))
  const id = basename(source, extname(source))
  await sharp(source).stats() // fails if it can't be read
  return { frame: `${name} ${id}`, image: save(name, extname(source).slice(1), readFileSync(source)) }
}
