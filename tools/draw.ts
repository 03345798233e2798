// Draws a whole level into one picture: npm run draw -- 3 [--boxes]
import { mkdirSync } from 'node:fs'
import sharp from 'sharp'
import { levelName } from '../src/levels/worlds.ts'
import { inBrowser } from './browser.ts'

const [, , ...words] = process.argv
const number = Number(words.find((word) => !word.startsWith('--')))
if (!number) throw new Error('Which level? npm run draw -- 3')
const file = `.generated/levels/${number}.png`
const boxes = words.includes('--boxes') ? ['boxes'] : []

const { width, views } = await inBrowser('draw', [`scene=${levelName(number)}`, ...boxes], async (page) => {
  const width = (await page.evaluate('width')) as number
  const views = []
  for (let left = 0; left < width; left += 1280) {
    await page.evaluate(`new Promise((done) => requestAnimationFrame(() => { show(${left}); done() }))`)
    views.push({ input: await page.screenshot(), left, top: 0 })
  }
  return { width, views }
})
mkdirSync('.generated/levels', { recursive: true })
const whole = sharp({ create: { width: views.length * 1280, height: 720, channels: 3, background: 'black' } })
const joined = await whole.composite(views).png().toBuffer()
await sharp(joined).extract({ left: 0, top: 0, width, height: 720 }).toFile(file)
console.log(file)
