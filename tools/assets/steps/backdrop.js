// A backdrop's layers become images.
import sharp from 'sharp'
import { load } from '../load.js'
import { usedPart } from '../raster.js'

export default async function backdrop({ source, save }) {
  const layers = []
  for (const [i, { svg, density = 1, quality = 75, ...moves }] of (await load(source)).layers.entries()) {
    const image = sharp(Buffer.from(svg), { density: 72 * density }).ensureAlpha()
    const { data, info } = await image.raw().toBuffer({ resolveWithObject: true })
    const { x, y, width, height } = usedPart(data, info)
    const part = sharp(data, { raw: info }).extract({ left: x, top: y, width, height })
    const file = save(`backdrop-${i + 1}`, 'webp', await part.webp({ quality, alphaQuality: quality }).toBuffer())
    const box = [x, y, width, height].map((pixels) => pixels / density)
    layers.push({ file, box, every: info.width / density, ...moves })
  }
  return { layers }
}
