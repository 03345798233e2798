// Draws levels into pictures:
//
//   npm run draw -- 3                  the whole level; or several: 3 4 8
//   npm run draw -- 3 --at 1200        one view at full size, as a player sees it there; or --at 1200,300
//   npm run draw -- 3 --boxes          with hit boxes
import { mkdirSync } from 'node:fs'
import { parseArgs } from 'node:util'
import type { Page } from 'playwright-core'
import sharp from 'sharp'
import { inBrowser } from './browser.ts'

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { at: { type: 'string' }, boxes: { type: 'boolean' } },
})
if (!positionals.length) throw new Error('Which level? npm run draw -- 3')
const { at, boxes } = values

async function drawWhole(page: Page, file: string) {
  const [width, height] = (await page.evaluate('[width, height]')) as [number, number]
  const views = []
  for (let top = 0; top < height; top += 720)
    for (let left = 0; left < width; left += 1280) {
      await page.evaluate(`new Promise((done) => requestAnimationFrame(() => { show(${left}, ${top}); done() }))`)
      views.push({ input: await page.screenshot(), left, top })
    }
  const size = { width: Math.ceil(width / 1280) * 1280, height: Math.ceil(height / 720) * 720 }
  const whole = sharp({ create: { ...size, channels: 3, background: 'black' } })
  const joined = await whole.composite(views).png().toBuffer()
  await sharp(joined).extract({ left: 0, top: 0, width, height }).toFile(file)
}

mkdirSync('.generated/levels', { recursive: true })
for (const number of positionals) {
  const file = `.generated/levels/${number}${at ? `-at-${at}` : ''}.png`
  const parameters = [`level=${number}`, ...(at ? [`at=${at}`] : []), ...(boxes ? ['boxes'] : [])]
  await inBrowser('draw', parameters, async (page) => {
    if (at) await page.screenshot({ path: file })
    else await drawWhole(page, file)
  })
  console.log(file)
}
