// Plays a level for somebody who sees only pictures of it and has time to think: keys go in, pictures come out.
//
//   npm run play -- 12                                       a small server; --phone, --screen 667x375, --port 7703
//   curl -d 'R 60; RJ 25; R 40; - 30' localhost:7702
//
// R L U D J X are keys, - is none, the number says for how many steps of a sixtieth of a second. Every 30 steps, or as
// `every 10` says, a picture is taken. `at 5000,300` puts the player's feet there. The level begins anew after a death,
// after the goal, and at `anew`.
import { createServer } from 'node:http'
import { parseArgs } from 'node:util'
import { Key } from '../src/engine/input.ts'
import { inBrowser, screenOf } from './browser.ts'
import { type Shot, takeShot, writeSheets } from './sheets.ts'

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { phone: { type: 'boolean' }, screen: { type: 'string' }, port: { type: 'string', default: '7702' } },
})
const [number] = positionals
if (!number) throw new Error('Which level? npm run play -- 3')

const { Left, Right, Up, Down, Ladder, Jump, Shoot } = Key
const KEYS: Record<string, number> = { L: Left, R: Right, U: Up | Ladder, D: Down | Ladder, J: Jump, X: Shoot }
const WIDTH = 640

await inBrowser(
  'film',
  [`level=${number}`, ...(values.phone ? ['phone'] : [])],
  async (page) => {
    let every = 30
    let asked = 0

    async function begin() {
      await page.reload()
      await page.waitForFunction('globalThis.ready', undefined, { timeout: 120_000 })
    }

    async function play(commands: string) {
      const shots: Shot[] = []
      let end = ''
      for (const [word = '', count] of commands.split(/[;\n]+/).map((part) => part.trim().split(/\s+/))) {
        if (word === 'every') every = Number(count)
        if (word === 'anew') await begin()
        if (word === 'at') await page.evaluate(`put(${count})`)
        if (!word || ['every', 'anew', 'at'].includes(word)) continue
        const keys = [...word].reduce((all, key) => all | (KEYS[key] ?? 0), 0)
        for (let left = Number(count); left > 0 && !end; left -= every) {
          const { said, isOver } = (await page.evaluate(`hold(${keys}, ${Math.min(left, every)})`)) as {
            said: string
            isOver: boolean
          }
          shots.push(await takeShot(page, `${said} (${word})`, WIDTH))
          if (isOver) end = said.includes('goal') ? 'The goal is reached.' : 'Lost: the level begins anew.'
        }
        if (end) break
      }
      if (end) await begin()
      return `${await writeSheets(`play-${number}-${++asked}`, shots, 2, 3)}\n${end}\n`
    }

    let last: Promise<unknown> = Promise.resolve()
    const server = createServer((request, answer) => {
      let body = ''
      request.on('data', (data) => {
        body += data
      })
      request.on('end', () => {
        last = last
          .then(() => play(body))
          .then(
            (text) => answer.end(text),
            (error) => answer.end(`${error}\n`),
          )
      })
    })
    server.listen(Number(values.port), () => console.log(`Level ${number} waits at localhost:${values.port}`))
    await new Promise((_, fail) => server.on('error', fail))
  },
  screenOf(values.phone, values.screen),
)
