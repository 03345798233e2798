// Turns SVG and images into pixels.
import sharp from 'sharp'

/** Makes a fragment of SVG a document that shows the picture's box. */
export function documentOf(svg, { box: [left, top, width, height], density }) {
  if (typeof svg !== 'string') throw new Error('is not SVG text')
  const [wrong] = svg.match(/NaN|undefined|Infinity/) ?? []
  if (wrong) throw new Error(`has '${wrong}' among its numbers`)
  const size = `width="${width * density}" height="${height * density}" viewBox="${left} ${top} ${width} ${height}"`
  return Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" ${size}>${svg}</svg>`)
}

/**
 * The pixels of an image that fills a picture's box, their size, and where their upper left corner lies from the
 * origin. Empty borders are cut off, but not from pictures that are stretched (`slice`) or joined (`terrain`).
 */
export async function raster(image, { box: [left, top, width, height], density, slice, terrain }) {
  const size = { width: Math.round(width * density), height: Math.round(height * density) }
  const pixels = await sharp(image)
    .resize({ ...size, fit: 'fill' })
    .ensureAlpha()
    .raw()
    .toBuffer()
  const used = slice || terrain ? { x: 0, y: 0, ...size } : usedPart(pixels, size)
  return {
    pixels: cut(pixels, size.width, used),
    width: used.width,
    height: used.height,
    left: left + used.x / density,
    top: top + used.y / density,
  }
}

export function usedPart(pixels, { width, height }) {
  let [x, y, right, bottom] = [width, height, 0, 0]
  for (let row = 0; row < height; row++)
    for (let column = 0; column < width; column++)
      if (pixels[(row * width + column) * 4 + 3]) {
        x = Math.min(x, column)
        y = Math.min(y, row)
        right = Math.max(right, column + 1)
        bottom = Math.max(bottom, row + 1)
      }
  if (!bottom) throw new Error('is empty')
  return { x, y, width: right - x, height: bottom - y }
}

function cut(pixels, rowWidth, { x, y, width, height }) {
  const part = Buffer.alloc(width * height * 4)
  for (let row = 0; row < height; row++) {
    const from = ((y + row) * rowWidth + x) * 4
    pixels.copy(part, row * width * 4, from, from + width * 4)
  }
  return part
}
