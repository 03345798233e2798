// Plays a level's recorded run and puts pictures of it on sheets, to be looked at:
//
//   npm run film -- 3                        one picture every two seconds
//   npm run film -- 3 --from 10 --to 16 --every 0.5
//   npm run film -- 3 --keys my-run.txt      plays other keys, written like a run
//   npm run film -- 3 --phone                as on a phone, with its buttons
import { mkdirSync, readFileSync } from 'node:fs'
import { parseArgs } from 'node:util'
import sharp from 'sharp'
import { inBrowser } from './browser.ts'

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    from: { type: 'string', default: '1' },
    to: { type: 'string', default: '600' },
    every: { type: 'string', default: '2' },
    keys: { type: 'string' },
    phone: { type: 'boolean' },
  },
})
const [number, another] = positionals
if (!number || another) throw new Error('Which level? npm run film -- 3')
const [from, to, every] = [values.from, values.to, values.every].map(Number) as [number, number, number]

const COLUMNS = 3
const ROWS = 4
const WIDTH = 520
const GAP = 4

interface Shot {
  image: Buffer
  said: string
}

async function shoot(image: Buffer, said: string): Promise<Shot> {
  const title = `<svg width="${WIDTH}" height="18"><rect width="100%" height="100%" opacity="0.6"/>
    <text x="6" y="13" font-family="sans-serif" font-size="12" fill="white">${said}</text></svg>`
  const small = await sharp(image).resize(WIDTH).png().toBuffer()
  const titled = sharp(small).composite([{ input: Buffer.from(title), gravity: 'southwest' }])
  return { image: await titled.png().toBuffer(), said }
}

async function writeSheet(file: string, shots: readonly Shot[]) {
  const { height = 0 } = await sharp(shots[0]?.image).metadata()
  const place = (count: number, size: number) => count * (size + GAP)
  const sheet = sharp({
    create: {
      width: place(Math.min(COLUMNS, shots.length), WIDTH),
      height: place(Math.ceil(shots.length / COLUMNS), height),
      channels: 3,
      background: 'black',
    },
  })
  const placed = shots.map(({ image }, i) => ({
    input: image,
    left: place(i % COLUMNS, WIDTH),
    top: place(Math.floor(i / COLUMNS), height),
  }))
  await sheet.composite(placed).png().toFile(file)
}

const screen = values.phone
  ? { viewport: { width: 844, height: 390 }, hasTouch: true, isMobile: true }
  : { viewport: { width: 640, height: 360 } }
const shots = await inBrowser(
  'film',
  [`level=${number}`, ...(values.phone ? ['phone'] : [])],
  async (page) => {
    const shots: Shot[] = []
    if (values.keys) await page.evaluate(`take(${JSON.stringify(readFileSync(values.keys, 'utf8'))})`)
    for (let time = from; time <= to; time += every) {
      const { said, ended } = (await page.evaluate(`playTo(${Math.round(time * 60)})`)) as {
        said: string
        ended: boolean
      }
      shots.push(await shoot(await page.screenshot(), said))
      if (ended) break
    }
    return shots
  },
  screen,
)

mkdirSync('.generated/films', { recursive: true })
for (let i = 0; i < shots.length; i += COLUMNS * ROWS) {
  const sheet = shots.slice(i, i + COLUMNS * ROWS)
  const file = `.generated/films/${number}-${1 + i / (COLUMNS * ROWS)}.png`
  await writeSheet(file, sheet)
  console.log([file, ...sheet.map(({ said }) => `  ${said}`)].join('\n'))
}
