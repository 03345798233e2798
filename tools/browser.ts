// Opens a tool's page in a browser without a window.
import { execFileSync } from 'node:child_process'
import { existsSync, mkdtempSync, renameSync, rmSync, writeFileSync } from 'node:fs'
import { resolve } from 'node:path'
import { type BrowserContextOptions, chromium, type Page } from 'playwright-core'
import { createServer } from 'vite'

/** The unpacked browser lies inside its package, so that it goes when the package is updated. */
const UNPACKED = resolve('node_modules/@sparticuz/chromium/unpacked')

/** Starts the browser that CHROMIUM names, or the one that comes with the packages; where that can't run, an installed Chrome. */
export async function openBrowser() {
  const { env, platform, arch } = process
  if (env.CHROMIUM) return chromium.launch({ executablePath: env.CHROMIUM })
  if (`${platform} ${arch}` !== 'linux x64') return chromium.launch({ channel: 'chrome' })
  if (!existsSync(UNPACKED)) unpackBrowser()
  const home = { LD_LIBRARY_PATH: `${UNPACKED}/al2023/lib`, FONTCONFIG_FILE: `${UNPACKED}/fonts.conf` }
  return chromium.launch({ executablePath: `${UNPACKED}/chromium`, env: { ...env, ...home } })
}

/**
 * Unpacks the browser, with the libraries and the font that a bare machine lacks. It moves to its place only when it is
 * complete, so that no other process starts half of it.
 */
function unpackBrowser() {
  const aside = mkdtempSync(`${UNPACKED}-`)
  const unpack = "import('@sparticuz/chromium').then((packed) => packed.default.executablePath())"
  const env = { ...process.env, TMPDIR: aside, AWS_LAMBDA_JS_RUNTIME: 'nodejs20.x' } // has it unpack its libraries, too
  execFileSync(process.execPath, ['-e', unpack], { env })
  writeFileSync(`${aside}/fonts.conf`, `<fontconfig><dir>${UNPACKED}/fonts</dir></fontconfig>`)
  try {
    renameSync(aside, UNPACKED)
  } catch {
    rmSync(aside, { recursive: true }) // another process was faster
  }
}

/** Runs `work` with the page of `tools/<tool>-page.ts`, as soon as that has set `ready`. */
export async function inBrowser<T>(
  tool: string,
  parameters: string[],
  work: (page: Page) => Promise<T>,
  screen: BrowserContextOptions = { viewport: { width: 1280, height: 720 } },
): Promise<T> {
  process.env.NODE_ENV = 'development' // as the server below expects
  const server = await createServer({ logLevel: 'error', server: { port: 0, hmr: false, watch: null } })
  await server.listen()
  const browser = await openBrowser()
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

/** The browser's screen: a small one, a phone's, or one of the given size, such as "1720x720". */
export function screenOf(phone = false, size = phone ? '844x390' : '640x360'): BrowserContextOptions {
  const [width = 0, height = 0] = size.split('x').map(Number)
  return { viewport: { width, height }, hasTouch: phone, isMobile: phone }
}
