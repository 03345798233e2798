// A backdrop's layers become images.
import sharp from 'sharp'
import { load } from '../load.js'
import { usedPart } from '../raster.js'

export default async function backdrop({ source, save }) {
  const layers = []
  for (const [i, { svg, speed, density = 1, quality = 75 }] of (await load(source)).layers.entries()) {
    const image = sharp(Buffer.from(svg), { density: 72 * density }).ensureAlpha()
    const { data, info } = await image.raw().toBuffer({ resolveWithObject: true })
    const { y, height } = usedPart(data, info)
    const rows = { left: 0, width: info.width, top: y, height }
    const file = await sharp(data, { raw: info }).extract(rows).webp({ quality, alphaQuality: quality }).toBuffer()
    layers.push({ file: save(`backdrop-${i + 1}`, 'webp', file), y: y / density, height: height / density, speed })
  }
  return { layers }
}
