// Plays a level's recorded run and puts pictures of it on sheets, to be looked at:
//
//   npm run film -- 3                        one picture every two seconds
//   npm run film -- 3 --from 10 --to 16 --every 0.5
//   npm run film -- 3 --keys my-run.txt      plays other keys, written like a run
//   npm run film -- 3 --phone                as on a phone, with its buttons
//   npm run film -- 3 --screen 860x360       as on a screen of these proportions, also with --phone
import { readFileSync } from 'node:fs'
import { parseArgs } from 'node:util'
import { inBrowser, screenOf } from './browser.ts'
import { type Shot, takeShot, writeSheets } from './sheets.ts'

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    from: { type: 'string', default: '1' },
    to: { type: 'string', default: '600' },
    every: { type: 'string', default: '2' },
    keys: { type: 'string' },
    phone: { type: 'boolean' },
    screen: { type: 'string' },
  },
})
const [number, another] = positionals
if (!number || another) throw new Error('Which level? npm run film -- 3')
const [from, to, every] = [values.from, values.to, values.every].map(Number) as [number, number, number]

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
      shots.push(await takeShot(page, said, 520))
      if (ended) break
    }
    return shots
  },
  screenOf(values.phone, values.screen),
)

console.log(await writeSheets(number, shots, 3, 4))
