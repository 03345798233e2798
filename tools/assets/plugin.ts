// Keeps the assets up to date: makes them before the game is served, built or tested, and again after every edit.
import { readFileSync, renameSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Plugin, ViteDevServer } from 'vite'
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
      await buildAssets({ out: join(dir, 'assets') })
      nameTable(dir)
    },
  }
}

/** Puts a hash of its content into the name of assets.json, as all other files have one: browsers keep old files. */
function nameTable(dir: string) {
  const table = join(dir, 'assets/assets.json')
  const name = `assets-${shortHash(readFileSync(table))}.json`
  const page = join(dir, 'index.html')
  renameSync(table, join(dir, 'assets', name))
  writeFileSync(page, readFileSync(page, 'utf8').replace('assets/assets.json', `assets/${name}`))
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
