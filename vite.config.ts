import { defineConfig } from 'vite'
import { assets } from './tools/assets/plugin.ts'

export default defineConfig({
  base: './', // the game can lie in any folder
  plugins: [assets()],
})
