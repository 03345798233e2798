// Opens a tool's page in a browser without a window.
import { accessSync, constants } from 'node:fs'
import { delimiter, join } from 'node:path'
import { type BrowserContextOptions, chromium, type Page } from 'playwright-core'
import { createServer } from 'vite'

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome']

export function findBrowser(): string {
  const places = (process.env.PATH ?? '').split(delimiter).flatMap((folder) => NAMES.map((name) => join(folder, name)))
  const found = process.env.CHROMIUM ?? places.find(isProgram)
  if (!found) throw new Error('This needs Chromium or Chrome: install one, or set CHROMIUM to where it is')
  return found
}

function isProgram(file: string) {
  try {
    accessSync(file, constants.X_OK)
    return true
  } catch {
    return false
  }
}

/** Runs `work` with the page of `tools/<tool>-page.ts`, as soon as that has set `ready`. */
export async function inBrowser<T>(
  tool: string,
  parameters: string[],
  work: (page: Page) => Promise<T>,
  screen: BrowserContextOptions = { viewport: { width: 1280, height: 720 } },
): Promise<T> {
  const executablePath = findBrowser()
  process.env.NODE_ENV = 'development' // building this tool has changed it
  const server = await createServer({ logLevel: 'error', server: { port: 0, hmr: false, watch: null } })
  await server.listen()
  const browser = await chromium.launch({ executablePath })
  try {
    const page = await browser.newPage(screen)
    const failed = new Promise<never>((_, fail) => page.on('pageerror', fail))
    await page.goto(`${server.resolvedUrls?.local[0]}tools/page.html?${[tool, ...parameters].join('&')}`)
    await Promise.race([failed, page.waitForFunction('globalThis.ready', undefined, { timeout: 120_000 })])
    return await Promise.race([failed, work(page)])
  } finally {
    await browser.close()
    await server.close()
  }
}

/** A small picture, or a phone's, or one of the proportions asked for: "1720x720". */
export function screenOf(phone = false, size = phone ? '844x390' : '640x360'): BrowserContextOptions {
  const [width = 0, height = 0] = size.split('x').map(Number)
  return { viewport: { width, height }, hasTouch: phone, isMobile: phone }
}
