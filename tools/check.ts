// Finds faults before the game is built or tested: mistakes in layouts, pictures and sounds that are missing.
import { pathToFileURL } from 'node:url'
import { allKinds } from '../src/engine/kind.ts'
import { checkLevel, checkPictures } from '../src/levels/check.ts'
import { levels } from '../src/levels/index.ts'
import { sounds } from '../src/resources.ts'
import { scenes } from '../src/scenes.ts'

// imported at run time instead of bundled, since it starts its workers by the paths of their files
const builder = pathToFileURL('tools/assets/build.js').href
const { buildAssets } = (await import(/* @vite-ignore */ builder)) as typeof import('./assets/build.js')

const pictures = allKinds().flatMap(({ name, picture = name }) => picture || [])
const needs = { pictures: [...new Set(pictures)], sounds: [...sounds] }
const { assets } = await buildAssets({ out: '.generated/assets', needs })

for (const level of levels.values()) checkLevel(level, assets)
for (const { name, start } of scenes)
  checkPictures(start(), assets, (message) => {
    throw new Error(`${name}: ${message}`)
  })
