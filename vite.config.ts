import { defineConfig } from 'vitest/config'
import { assets } from './tools/assets/plugin.ts'

// where there is no desktop, `npm start` has nothing to open the page with
if (process.platform === 'linux' && !process.env.DISPLAY && !process.env.WAYLAND_DISPLAY) process.env.BROWSER ??= 'none'

export default defineConfig({
  base: './', // the game can lie in any folder
  plugins: [assets()],
  test: { testTimeout: 60_000 }, // for machines that are busy
})
