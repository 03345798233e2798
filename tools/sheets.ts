// Pictures of the game with a line of text each, side by side on sheets that are easy to look at.
import { mkdirSync } from 'node:fs'
import type { Page } from 'playwright-core'
import sharp from 'sharp'

const FOLDER = '.generated/films'
const GAP = 4

export interface Shot {
  image: Buffer
  said: string
}

export async function takeShot(page: Page, said: string, width: number): Promise<Shot> {
  const title = `<svg width="${width}" height="18"><rect width="100%" height="100%" opacity="0.6"/>
    <text x="6" y="13" font-family="sans-serif" font-size="12" fill="white">${said}</text></svg>`
  const small = await sharp(await page.screenshot())
    .resize(width)
    .png()
    .toBuffer()
  const titled = sharp(small).composite([{ input: Buffer.from(title), gravity: 'southwest' }])
  return { image: await titled.png().toBuffer(), said }
}

/** Writes the shots on as many sheets as they need, and returns what is on each. */
export async function writeSheets(name: string, shots: readonly Shot[], columns: number, rows: number) {
  mkdirSync(FOLDER, { recursive: true })
  const said: string[] = []
  for (let i = 0; i < shots.length; i += columns * rows) {
    const sheet = shots.slice(i, i + columns * rows)
    const file = `${FOLDER}/${name}-${1 + i / (columns * rows)}.png`
    await writeSheet(file, sheet, columns)
    said.push(file, ...sheet.map((shot) => `  ${shot.said}`))
  }
  return said.join('\n')
}

async function writeSheet(file: string, shots: readonly Shot[], columns: number) {
  const { width = 0, height = 0 } = await sharp(shots[0]?.image).metadata()
  const place = (count: number, size: number) => count * (size + GAP)
  const sheet = sharp({
    create: {
      width: place(Math.min(columns, shots.length), width),
      height: place(Math.ceil(shots.length / columns), height),
      channels: 3,
      background: 'black',
    },
  })
  const placed = shots.map(({ image }, i) => ({
    input: image,
    left: place(i % columns, width),
    top: place(Math.floor(i / columns), height),
  }))
  await sheet.composite(placed).png().toFile(file)
}
