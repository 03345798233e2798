// The game in a real browser: with mouse and keyboard, on a phone and on a tablet.
import { createHash } from 'node:crypto'
import { readFileSync } from 'node:fs'
import type { Browser, BrowserContextOptions, CDPSession, Page } from 'playwright-core'
import { createServer, type ViteDevServer } from 'vite'
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest'
import type { Game } from '../../src/engine/game.ts'
import { keysOf, readRun } from '../../src/engine/run.ts'
import type { View } from '../../src/view/index.ts'
import { openBrowser } from '../../tools/browser.ts'

declare const game: Game
declare const view: View
declare global {
  var closeAd: () => void
  var absences: number
}

let server: ViteDevServer
let browser: Browser
let page: Page
let screen: CDPSession
let complaints: string[]

// long, since the browser draws without a graphics card
vi.setConfig({ testTimeout: 60_000 })

beforeAll(async () => {
  server = await createServer({ logLevel: 'error', server: { port: 0, hmr: false, watch: null } })
  await server.listen()
  browser = await openBrowser()
}, 120_000)

afterEach(() => page.context().close())
afterAll(async () => {
  await browser?.close()
  await server?.close()
})

async function open(parameters = '', options: BrowserContextOptions = {}, prepare = async () => {}) {
  page = await (await browser.newContext({ viewport: { width: 1280, height: 720 }, ...options })).newPage()
  await prepare()
  screen = await page.context().newCDPSession(page)
  complaints = []
  const broken = new Promise((_, fail) => page.on('pageerror', fail))
  page.on('pageerror', (error) => complaints.push(`${error}`))
  page.on('console', (message) => {
    if (message.type() === 'error') complaints.push(message.text())
  })
  await page.goto(`${server.resolvedUrls?.local[0]}${parameters}`)
  await Promise.race([broken, begins()])
}

const begins = () => page.waitForFunction(() => 'game' in globalThis && game.world.time > 5)

/** Where on the page the first thing of a kind is. */
const find = (name: string) =>
  page.evaluate((name) => {
    const { world } = game
    const thing = world.things.find(({ kind }) => kind.name === name)
    if (!thing) throw new Error(`No ${name} in ${game.scene.name}`)
    const { left, top, width, height } = (document.querySelector('canvas') as HTMLCanvasElement).getBoundingClientRect()
    const { margin, below } = world.input
    const scale = Math.min(width / 1280, height / (720 + below))
    const x = thing.x + (thing.layer ? thing.anchor * margin : 640 - world.cameraX)
    const y = thing.y + thing.foot * below - below / 2
    return { x: left + width / 2 + (x - 640) * scale, y: top + height / 2 + (y - 360) * scale }
  }, name)

const sceneIs = (name: string) => page.waitForFunction((name) => game.scene.name === name && game.world.time > 2, name)
const heroX = () => page.evaluate(() => game.world.things.find(({ kind }) => kind.name === 'Player')?.x ?? 0)

async function press(name: string) {
  const { x, y } = await find(name)
  await page.mouse.move(x + 5, y)
  await page.mouse.move(x, y)
  await page.mouse.down()
  await page.waitForTimeout(50)
  await page.mouse.up()
}

/** Puts a finger on each of these things. */
async function touch(...names: string[]) {
  const touchPoints = []
  for (const name of names) touchPoints.push({ id: touchPoints.length, ...(await find(name)) })
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints })
}
const lift = () => screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })

/** Plays the recorded run, as fast as the machine can, until the panel has been seen. */
async function completeLevel1() {
  const run = readRun(readFileSync('src/levels/01/run.txt', 'utf8'))
  await page.evaluate(
    (run) => {
      const { input } = game.world
      game.open('Nivel 1')
      for (const keys of run) game.step({ ...input, keys })
    },
    [...keysOf(run), ...Array(75).fill(0)],
  )
}

test('from the title to the end of the first level, and the second is open ever after', async () => {
  await open()
  await press('playbtn')
  await sceneIs('LEVELS')
  await press('UNO')
  await sceneIs('Nivel 1')

  const start = await heroX()
  await page.keyboard.down('ArrowRight')
  await page.waitForFunction((start) => game.world.cameraX > start + 60, start)
  await page.keyboard.press('Escape')
  await page.waitForFunction(() => game.world.layers.Menu)
  const paused = await heroX()
  await page.waitForTimeout(200)
  expect(await heroX()).toBe(paused)
  await press('Continuar')
  await page.waitForFunction((paused) => game.world.cameraX > paused + 60, paused)
  await page.keyboard.up('ArrowRight')

  await completeLevel1()
  await press('BACKMENUC')
  await sceneIs('Start Menu')
  await page.reload()
  await begins()
  await page.keyboard.press('Enter')
  await sceneIs('LEVELS')
  await press('TRES')
  await page.waitForTimeout(200)
  await press('DOS')
  await sceneIs('level 2')
  expect(complaints).toEqual([])
})

test('the picture comes back after the browser has taken the graphics card away, also while a scene begins', async () => {
  await open('?scene=LEVELS', small)
  await page.evaluate(() => {
    const card = document.querySelector('canvas')?.getContext('webgl2')?.getExtension('WEBGL_lose_context')
    const step = game.step.bind(game)
    // every scene stops after its third step, so that two pictures of it are the same, and no panel appears
    game.step = (input) => (game.world.time < 3 || game.world.nextScene ? step({ ...input, away: false }) : false)
    const { draw } = view
    view.draw = (world) => draw(world, 1)
    Object.assign(globalThis, { card })
  })
  const go = (scene: string) => page.evaluate(`game.world.nextScene = '${scene}'`)
  /** A hash of what the screen shows, once all pictures are loaded and the scene has faded in. */
  const look = async () => {
    await page.evaluate(async () => {
      await view.loadRest()
      await Promise.all(document.getAnimations().map(({ finished }) => finished))
      for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame)
    })
    return createHash('md5')
      .update(await page.screenshot())
      .digest('hex')
  }
  await go('Nivel 1')
  await sceneIs('Nivel 1')
  const whole = await look()
  await page.evaluate('card.loseContext()')
  await expect.poll(look).not.toBe(whole)
  await page.evaluate('card.restoreContext()')
  await expect.poll(look, { timeout: 50_000 }).toBe(whole)

  await go('LEVELS')
  await sceneIs('LEVELS')
  await go('Nivel 1')
  await page.waitForFunction(() => game.scene.name === 'Nivel 1')
  await page.evaluate('card.loseContext()')
  await sceneIs('Nivel 1')
  await page.evaluate('card.restoreContext()')
  await expect.poll(look, { timeout: 50_000 }).toBe(whole)
  expect(complaints).toEqual([])
})

test('a player who quits can come back', async () => {
  await open()
  await press('QUIT')
  await page.waitForSelector('#farewell', { state: 'visible' })
  const time = await page.evaluate(() => game.world.time)
  await page.waitForTimeout(200)
  expect(await page.evaluate(() => game.world.time)).toBe(time)
  await page.click('#farewell')
  await page.waitForSelector('#farewell', { state: 'hidden' })
  await sceneIs('Start Menu')
  expect(complaints).toEqual([])
})

test.each([
  ['phone', { width: 844, height: 390 }],
  ['tablet', { width: 1024, height: 768 }],
])('touch on a %s: one press opens one scene, and two fingers play', async (_, viewport) => {
  await open('', { viewport, hasTouch: true, isMobile: true })
  await touch('playbtn')
  await sceneIs('LEVELS')
  await page.waitForTimeout(300)
  await sceneIs('LEVELS')
  await lift()
  await touch('UNO')
  await sceneIs('Nivel 1')
  await lift()

  const start = await heroX()
  await touch('RightButton', 'JumpButton')
  await page.waitForFunction(() => game.world.characters.some(({ body }) => body?.values.played && body.vy < -100))
  await page.waitForFunction((start) => game.world.cameraX > start + 60, start)
  await lift()
  expect(complaints).toEqual([])
})

// a small page takes less time to draw
const small = { viewport: { width: 640, height: 360 } }

test('the game rests behind an ad and takes no press from it', async () => {
  await open('', small, async () => {
    await page.route('**/src/settings.ts*', async (route) => {
      const settings = await (await route.fetch()).text()
      const body = settings.replace(/(?<=InterstitialAdUnitId = )../, "'unit'")
      await route.fulfill({ contentType: 'text/javascript', body })
    })
    await page.addInitScript(() => {
      const showInterstitial = () => {
        document.hasFocus = () => false
        return new Promise((close) => Object.assign(globalThis, { closeAd: close }))
      }
      Object.assign(globalThis, { brincoAds: { loadInterstitial: async () => {}, showInterstitial } })
    })
  })
  await completeLevel1()
  await page.waitForFunction(() => 'closeAd' in globalThis)
  const time = await page.evaluate(() => game.world.time)
  await press('NEXTLEVEL')
  expect(await page.evaluate(() => game.world.time)).toBe(time)
  await page.evaluate(() => closeAd())
  await page.waitForFunction((time) => game.world.time > time + 5, time)
  expect(await page.evaluate(() => game.scene.name)).toBe('Nivel 1')
  expect(complaints).toEqual([])
})

test('the game is told once of each thing that keeps the player from playing', async () => {
  await open('?scene=Nivel%201', small)
  await page.evaluate(() => {
    const step = game.step.bind(game)
    globalThis.absences = 0
    game.step = (input) => {
      if (input.away) absences++
      return step(input)
    }
  })
  const loseFocus = () => {
    dispatchEvent(new Event('blur'))
  }
  const loseGraphics = () => {
    document.querySelector('canvas')?.getContext('webgl2')?.getExtension('WEBGL_lose_context')?.loseContext()
  }
  for (const [i, happens] of [loseFocus, loseGraphics].entries()) {
    await page.evaluate(happens)
    await page.waitForFunction((i) => absences > i, i)
    const time = await page.evaluate(() => game.world.time)
    await page.waitForFunction((time) => game.world.time > time + 9, time)
    expect(await page.evaluate(() => absences)).toBe(i + 1)
  }
})

test('a screen with more pixels gets a sharper picture', async () => {
  await open('', small)
  const metrics = { ...small.viewport, deviceScaleFactor: 2, mobile: false }
  await screen.send('Emulation.setDeviceMetricsOverride', metrics)
  await page.waitForFunction(() => document.querySelector('canvas')?.width === 1280)
})

test('the page asks before it closes only while Control throws', async () => {
  await open('', small)
  await page.keyboard.down('ControlRight')
  const asks = page.waitForEvent('dialog')
  await page.close({ runBeforeUnload: true })
  await (await asks).dismiss()
  await page.keyboard.up('ControlRight')
  const questions: string[] = []
  page.on('dialog', (dialog) => {
    questions.push(dialog.type())
    dialog.dismiss()
  })
  // more than once: a busy browser can miss a request right after the first question
  const close = () => page.close({ runBeforeUnload: true }).then(() => false)
  await vi.waitUntil(() => page.isClosed() || close(), { timeout: 30_000, interval: 500 })
  expect(questions).toEqual([])
})
