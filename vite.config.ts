import { defineConfig } from 'vite'
import { allKinds } from './src/engine/kind.ts'
import './src/kinds/index.ts'
import { sounds } from './src/resources.ts'
import './src/menu/kinds.ts'
import { assets } from './tools/assets/plugin.ts'

const pictures = allKinds()
  .map(({ name, picture = name }) => picture)
  .filter(Boolean)

export default defineConfig({
  base: './', // the game can lie in any folder
  plugins: [assets({ pictures: [...new Set(pictures)], sounds: [...sounds] })],
})
