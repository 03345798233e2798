// Prints what 500 restarts leave in memory, and how much is downloaded until the title can be played.
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { gzipSync } from 'node:zlib'
import { build, createServer, preview } from 'vite'
import type { Game } from '../src/engine/game.ts'
import { openBrowser } from './browser.ts'

declare const game: Game
declare let playable: number

const RESTARTS = 500
const outDir = '.generated/weight'
const browser = await openBrowser()
const page = await browser.newPage({ viewport: { width: 320, height: 180 } })

const server = await createServer({ logLevel: 'error', server: { port: 0, hmr: false, watch: null } })
await server.listen()
await page.goto(server.resolvedUrls?.local[0] ?? '')
await page.waitForFunction(() => 'game' in globalThis && game.world.time > 5)
const session = await page.context().newCDPSession(page)
const memory = async () => {
  await session.send('HeapProfiler.collectGarbage')
  return (await session.send('Runtime.getHeapUsage')).usedSize / 1e6
}
const restart = (times: number) =>
  page.evaluate(async (times) => {
    for (let i = 0; i < times; i++) {
      game.open('Nivel 1')
      while (game.world.time < 2) await new Promise(requestAnimationFrame)
    }
  }, times)
await restart(20)
const before = await memory()
await restart(RESTARTS)
console.log(`memory before ${RESTARTS} restarts ${before.toFixed(1)} MB, after them ${(await memory()).toFixed(1)} MB`)
await server.close()

process.env.NODE_ENV = 'production'
await build({ logLevel: 'error', build: { outDir, emptyOutDir: true } })
const finished = await preview({ logLevel: 'error', build: { outDir }, preview: { port: 0 } })
await page.addInitScript(() => {
  new MutationObserver((_, observer) => {
    if (!document.querySelector('#loading.done')) return
    playable = performance.now()
    observer.disconnect()
  }).observe(document, { subtree: true, attributes: true })
})
await page.goto(finished.resolvedUrls?.local[0] ?? '')
await page.waitForFunction(() => 'playable' in globalThis)
const needed = await page.evaluate(() =>
  performance
    .getEntries()
    .filter((entry) => 'responseEnd' in entry && entry.startTime < playable)
    .map(({ name }) => name),
)
const sizes = needed.map((address) => {
  const file = readFileSync(join(outDir, new URL(address).pathname.replace(/\/$/, '/index.html')))
  // pictures are compressed already
  return (/\.(html|js|json)$/.test(address) || address.endsWith('/') ? gzipSync(file) : file).length
})
console.log(`the title can be played after ${Math.round(sizes.reduce((sum, size) => sum + size, 0) / 1000)} KB`)
await finished.close()
await browser.close()
