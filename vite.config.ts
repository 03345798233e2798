import { defineConfig } from 'vitest/config'
import { assets } from './tools/assets/plugin.ts'

export default defineConfig({
  base: './', // the game can lie in any folder
  plugins: [assets()],
  test: { testTimeout: 60_000 }, // for machines that are busy
})
