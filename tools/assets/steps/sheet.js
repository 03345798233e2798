// Frames become one atlas.
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { deserialize } from 'node:v8'
import sharp from 'sharp'
import { raster } from '../raster.js'

const LARGEST = 4096
const GAP = 4 // between frames, so that none bleeds into the next where the atlas is shown smaller
const STEP = 32 // the atlas's sides are multiples of this, so that many smaller sizes of it have whole pixels, too

export default async function sheet({ input: { name: sheet, drawings, paintings }, save, folder }) {
  const pictures = {}
  for (const [name, about] of drawings.flatMap((drawing) => Object.entries(drawing.pictures)))
    pictures[name] = { ...about, frames: {} }
  const frames = drawings.flatMap(({ pixels }) => deserialize(readFileSync(join(folder, pixels))))
  for (const { frame: replaced, image } of paintings) {
    const frame = frames.find(({ name, id }) => `${name} ${id}` === replaced)
    Object.assign(frame, await raster(join(folder, image), pictures[frame.name]))
  }

  const size = pack(frames)
  if (size.height > LARGEST) throw new Error(`Sheet '${sheet}' is full: move drawings to a folder of their own`)
  const atlas = Buffer.alloc(size.width * size.height * 4)
  for (const frame of frames) {
    const { name, id, x, y, width, height, left, top } = frame
    const { box, density } = pictures[name]
    const full = width === box[2] * density && height === box[3] * density
    blit(frame, atlas, size.width, full ? GAP / 2 : 0)
    pictures[name].frames[id] = [x, y, width, height, left, top]
  }
  // The drawings have few colours: a palette keeps their edges crisper than lossy WebP does, at half the size.
  const flat = await sharp(atlas, { raw: { ...size, channels: 4 } })
    .png({ palette: true, dither: 0, quality: 90 }) // one tone for those that look the same
    .toBuffer()
  const image = await sharp(flat).webp({ lossless: true, effort: 6 }).toBuffer()
  return { file: save(sheet, 'webp', image), pictures }
}

/** Gives every frame its place, in the width that makes the atlas smallest. */
function pack(frames) {
  const tallFirst = frames.toSorted((a, b) => b.height - a.height)
  const widest = Math.max(...frames.map((frame) => frame.width)) + 2 * GAP
  let best = { width: LARGEST, height: Infinity }
  for (let width = whole(widest); width <= LARGEST; width += STEP) {
    const height = whole(placeInRows(tallFirst, width))
    if (height <= LARGEST && width * height < best.width * best.height) best = { width, height }
  }
  placeInRows(tallFirst, best.width)
  return best
}

const whole = (length) => Math.ceil(length / STEP) * STEP

function placeInRows(frames, width) {
  let [x, y, next] = [GAP, GAP, GAP]
  for (const frame of frames) {
    if (x + frame.width + GAP > width) [x, y] = [GAP, next]
    Object.assign(frame, { x, y })
    x += frame.width + GAP
    next = Math.max(next, y + frame.height + GAP)
  }
  return next
}

/** Copies a frame into the atlas, with its border repeated `edge` pixels around it: it may be stretched or joined. */
function blit({ pixels, x, y, width, height }, atlas, rowWidth, edge) {
  for (let row = -edge; row < height + edge; row++) {
    const from = Math.max(0, Math.min(height - 1, row)) * width * 4
    const to = ((y + row) * rowWidth + x) * 4
    pixels.copy(atlas, to, from, from + width * 4)
    for (let i = 1; i <= edge; i++) {
      pixels.copy(atlas, to - i * 4, from, from + 4)
      pixels.copy(atlas, to + (width - 1 + i) * 4, from + (width - 1) * 4, from + width * 4)
    }
  }
}
