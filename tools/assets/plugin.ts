// Keeps the assets up to date: makes them before the game is served, built or tested, and again after every edit.
import { readFileSync, renameSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Plugin, ViteDevServer } from 'vite'
import type { Assets } from '../../src/platform/assets.ts'
import { buildAssets, shortHash } from './build.js'

export function assets(): Plugin {
  return {
    name: 'assets',
    config: () => ({ publicDir: '.generated', build: { copyPublicDir: false } }),
    // in this hook, since the server lists the files in publicDir right after it
    async configResolved({ command, publicDir }) {
      if (command === 'serve') await buildAssets({ out: join(publicDir, 'assets') })
    },
    configureServer(server) {
      remakeAfterEdits(server, () => buildAssets({ out: join(server.config.publicDir, 'assets') }))
    },
    async writeBundle({ dir }) {
      if (!dir) return
      const { assets } = await buildAssets({ out: join(dir, 'assets') })
      nameFiles(dir, assets)
    },
  }
}

/** The sheets and the backdrop that the title shows. */
const TITLE = { sheets: ['player', 'screen', 'menu', 'worlds/1'], backdrop: 'worlds/1' }

/**
 * Puts a hash of its content into the name of assets.json, as all other files have one: browsers keep old files.
 * The page names the title's pictures, too, so that they come while the game's code is still on its way.
 */
function nameFiles(dir: string, { sheets, backdrops }: Assets) {
  const table = join(dir, 'assets/assets.json')
  const name = `assets-${shortHash(readFileSync(table))}.json`
  const page = join(dir, 'index.html')
  const pictures = [...(backdrops[TITLE.backdrop] ?? []), ...TITLE.sheets.map((folder) => sheets[folder])]
  const links = pictures.map(
    (picture) => `<link rel="later" href="assets/${picture?.file}" as="fetch" crossorigin fetchpriority="low" />`,
  )
  renameSync(table, join(dir, 'assets', name))
  const text = readFileSync(page, 'utf8').replace('assets/assets.json', `assets/${name}`)
  writeFileSync(page, text.replace('</head>', `${links.join('\n')}</head>`))
}

function remakeAfterEdits(server: ViteDevServer, update: () => Promise<unknown>) {
  const sources = join(server.config.root, 'assets')
  let last = Promise.resolve()
  server.watcher.on('all', (_event, file) => {
    if (!file.startsWith(sources)) return
    last = last.then(update).then(
      () => server.ws.send({ type: 'full-reload' }),
      (error: Error) => {
        server.config.logger.error(error.message)
        server.ws.send({ type: 'error', err: { message: error.message, stack: '' } })
      },
    )
  })
}
