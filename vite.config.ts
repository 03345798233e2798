import { readFileSync } from 'node:fs'
import type { Plugin } from 'vite'
import { defineConfig } from 'vitest/config'
import { assets } from './tools/assets/plugin.ts'

// where there is no desktop, `npm start` has nothing to open the page with
if (process.platform === 'linux' && !process.env.DISPLAY && !process.env.WAYLAND_DISPLAY) process.env.BROWSER ??= 'none'

/** The finished game has the layouts without their comments, which would be a sixth of its code. Lines keep their numbers. */
const layouts: Plugin = {
  name: 'layouts',
  apply: 'build',
  enforce: 'pre',
  load(id) {
    if (!id.endsWith('.txt?raw')) return
    const text = readFileSync(id.replace('?raw', ''), 'utf8').replace(/^#(?! = ).*/gm, '')
    return { code: `export default ${JSON.stringify(text)}`, moduleType: 'js' }
  },
}

export default defineConfig({
  base: './', // the game can lie in any folder
  plugins: [assets(), layouts],
  test: { testTimeout: 60_000 }, // for machines that are busy
})
