// node tools/assets/look.js <picture or drawing module> [zoom]
// Draws a sheet of frames into .generated/look/: as large as in play on a mid-tone, enlarged on the backdrop's colour.
// Of a backdrop it draws the first view, all layers over each other.
import { existsSync, mkdirSync, readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import sharp from 'sharp'
import { words } from '../../assets/pictures/kit/text.js'

const WIDTH = 1500
const folder = join(import.meta.dirname, '../../assets/pictures')
const [name, zoom = 3] = process.argv.slice(2)

async function find() {
  if (existsSync(join(folder, `${name}.js`))) return import(join(folder, `${name}.js`))
  const files = readdirSync(folder, { recursive: true }).filter((entry) => entry.endsWith('.js'))
  // files that have the name as a key come first: they most likely draw it, and to load all drawings takes long
  const draws = new RegExp(`\\b${name}['"]?:`)
  const isLikely = (file) => draws.test(readFileSync(join(folder, file), 'utf8'))
  for (const file of [...files.filter(isLikely), ...files]) {
    const { pictures } = await import(join(folder, file))
    if (pictures?.[name]) return { pictures: { [name]: pictures[name] } }
  }
  throw new Error(`No picture and no drawing module is called '${name}'`)
}

const text = (label, x, y, size) => `<path d="${words(label, x, y, size)}" fill="#2B5566"/>`

/** A block of frames in their boxes, side by side in as many rows as they need. */
function block({ frames, box: [left, top, width, height] }, y, scale, colour) {
  const w = width * scale
  const h = height * scale
  let x = 10
  let below = y + 6
  let svg = ''
  for (const [id, frame] of Object.entries(frames)) {
    if (x > 10 && x + w > WIDTH - 10) {
      x = 10
      below += h + 20
    }
    svg += `<svg x="${x}" y="${below}" width="${w}" height="${h}" viewBox="${left} ${top} ${width} ${height}">${frame}</svg>`
    svg += `<path d="M${x} ${below}h${w}v${h}h${-w}Z" fill="none" stroke="#2B5566" stroke-width=".5" opacity=".5"/>`
    svg += text(id, x + 2, below + h + 11, 10)
    x += Math.max(w, 18) + 10
  }
  const bottom = below + h + 18
  return { svg: `<path d="M0 ${y}H${WIDTH}V${bottom}H0Z" fill="${colour}"/>${svg}`, bottom }
}

function sheet(pictures) {
  let y = 0
  let svg = ''
  for (const [label, picture] of Object.entries(pictures)) {
    svg += text(label, 10, y + 20, 18)
    const small = block(picture, y + 28, 1, '#93A89C')
    const large = block(picture, small.bottom, Number(zoom), '#CFE3DA')
    svg += small.svg + large.svg
    y = large.bottom + 8
  }
  const page = `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${Math.ceil(y)}"><path d="M0 0H${WIDTH}V${y}H0Z" fill="#fff"/>${svg}</svg>`
  return sharp(Buffer.from(page), { unlimited: true })
}

async function backdrop(layers) {
  const parts = layers.map(async ({ svg }) => {
    const layer = sharp(Buffer.from(svg))
    const { width, height } = await layer.metadata()
    const seen = layer.extract({ left: 0, top: 0, width: Math.min(width, 1280), height })
    return { input: await seen.png().toBuffer(), tile: true, gravity: 'northwest' }
  })
  const page = { width: 1280, height: 720, channels: 4, background: '#fff' }
  return sharp({ create: page }).composite(await Promise.all(parts))
}

const { pictures, layers } = await find()
const file = name.replaceAll('/', '-')
const out = join(import.meta.dirname, '../../.generated/look')
mkdirSync(out, { recursive: true })
const image = layers ? await backdrop(layers) : sheet(pictures)
await image.png().toFile(join(out, `${file}.png`))
console.log(`.generated/look/${file}.png`)
