// A backdrop's layers become images.
import { basename } from 'node:path'
import sharp from 'sharp'
import { load } from '../load.js'
import { usedPart } from '../raster.js'

export default async function backdrop({ source, save }) {
  const name = basename(source, '.js')
  const layers = []
  for (const [i, { svg, speed, density = 1 }] of (await load(source)).layers.entries()) {
    const image = sharp(Buffer.from(svg), { density: 72 * density })
    const { data, info } = await image.ensureAlpha().raw().toBuffer({ resolveWithObject: true })
    // cut to the rows in use, at whole game pixels
    const used = usedPart(data, info)
    const y = Math.floor(used.y / density)
    const height = Math.ceil((used.y + used.height) / density) - y
    const part = { left: 0, top: y * density, width: info.width, height: height * density }
    const file = await sharp(data, { raw: info }).extract(part).webp({ quality: 80 }).toBuffer()
    layers.push({ file: save(`${name}-${i + 1}`, 'webp', file), y, height, speed })
  }
  return { name, layers }
}
