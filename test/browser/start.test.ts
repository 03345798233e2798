// The finished game starts, also if requests fail now and then. Where it can't, the page says why.
import { readdirSync } from 'node:fs'
import type { Browser } from 'playwright-core'
import { build, type PreviewServer, preview } from 'vite'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { openBrowser } from '../../tools/browser.ts'

const outDir = '.generated/finished'
let server: PreviewServer
let browser: Browser

// long, since the browser draws without a graphics card
vi.setConfig({ testTimeout: 60_000 })

beforeAll(async () => {
  vi.stubEnv('NODE_ENV', 'production')
  await build({ logLevel: 'error', build: { outDir, emptyOutDir: true } })
  server = await preview({ logLevel: 'error', build: { outDir }, preview: { port: 0 } })
  browser = await openBrowser()
}, 120_000)

afterAll(async () => {
  await browser?.close()
  await server?.close()
})

test('every file but the page changes its name with its content: browsers keep old ones', () => {
  const names = readdirSync(`${outDir}/assets`)
  expect(names.filter((name) => !/-[\w-]{8,10}\.\w+$/.test(name))).toEqual([])
})

const CODE = '**/index-*.js*'
const TABLE = '**/assets-*.json*'
const PICTURE = '**/player-*.webp*'

test.each([
  ['every request fails once', { [CODE]: 1, [TABLE]: 1, [PICTURE]: 1 }, 'done'],
  ['its code never comes', { [CODE]: 9 }, 'trouble connection'],
  ['its table of pictures never comes', { [TABLE]: 9 }, 'trouble connection'],
  ['a picture never comes', { [PICTURE]: 9 }, 'trouble connection'],
  ['there is no WebGL 2', {}, 'trouble drawing'],
])('%s', async (_, failures, end) => {
  const page = await browser.newPage({ viewport: { width: 640, height: 360 } })
  for (const [file, times] of Object.entries(failures)) await page.route(file, (route) => route.abort(), { times })
  if (end.includes('drawing'))
    await page.addInitScript(() => {
      HTMLCanvasElement.prototype.getContext = () => null
    })
  await page.goto(server.resolvedUrls?.local[0] ?? '')
  const loading = page.locator('#loading:is(.done, .trouble)')
  await loading.waitFor({ state: 'attached' })
  expect(await loading.getAttribute('class')).toBe(end)
  expect(await page.getByRole('button', { name: 'Try again' }).isVisible()).toBe(end !== 'done')
  await page.close()
})

test("the page asks for all of the title's pictures before the code does", async () => {
  const page = await browser.newPage({ viewport: { width: 640, height: 360 } })
  await page.route('**/menu-map-*.webp*', () => {}) // the first of the next scene's, which come later
  await page.goto(server.resolvedUrls?.local[0] ?? '')
  await page.locator('#loading.done').waitFor({ state: 'attached' })
  const late = await page.evaluate(() =>
    (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(({ name, initiatorType }) => name.endsWith('.webp') && initiatorType !== 'link')
      .map(({ name }) => name),
  )
  expect(late).toEqual([])
  await page.close()
})

test('once the game runs, the page never says that something is missing', async () => {
  const page = await browser.newPage({ viewport: { width: 640, height: 360 } })
  await page.clock.install()
  await page.goto(server.resolvedUrls?.local[0] ?? '')
  const loading = page.locator('#loading.done')
  await loading.waitFor({ state: 'attached' })
  await page.clock.fastForward(60_000)
  expect(await loading.getAttribute('class')).toBe('done')
  await page.close()
})

test('"Try again" answers keys, too, and keeps the page as long as there is no connection', async () => {
  const page = await browser.newPage({ viewport: { width: 640, height: 360 } })
  await page.route('**/menu-map-*.webp*', (route) => route.abort())
  await page.goto(server.resolvedUrls?.local[0] ?? '')
  await page.locator('#loading.done').waitFor({ state: 'attached' })
  await page.keyboard.press('Enter')
  const button = page.getByRole('button', { name: 'Try again' })
  await button.waitFor()
  await page.context().setOffline(true)
  const refused = page.waitForEvent('requestfailed', (request) => request.url() === page.url())
  await page.keyboard.press('Space')
  await refused
  await page.waitForTimeout(200)
  expect(await button.isVisible()).toBe(true)
  await page.context().setOffline(false)
  const reloaded = page.waitForEvent('load')
  await page.keyboard.press('Enter')
  await reloaded
  await page.close()
})
