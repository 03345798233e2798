// Finds what would spoil the game before it is built or tested: a fault in a layout, a picture or a sound that nobody
// makes.
import { pathToFileURL } from 'node:url'
import { allKinds } from '../src/engine/kind.ts'
import { checkLevel, checkPictures } from '../src/levels/check.ts'
import { levels } from '../src/levels/index.ts'
import { sounds } from '../src/resources.ts'
import { scenes } from '../src/scenes.ts'

// imported while this runs: it starts workers by their files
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
