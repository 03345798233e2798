// Finds what would spoil the game before it is built or tested: a fault in a layout, a picture or a sound that nobody
// makes.
import { pathToFileURL } from 'node:url'
import { allKinds } from '../src/engine/kind.ts'
import { checkLevel } from '../src/levels/check.ts'
import { levels } from '../src/levels/index.ts'
import { sounds } from '../src/resources.ts'
import '../src/scenes.ts'
import { pictureName } from '../src/view/cast.ts'
import { worldOf } from '../src/view/gallery.ts'

// imported while this runs: it starts threads by their files
const builder = pathToFileURL('tools/assets/build.js').href
const { buildAssets } = (await import(/* @vite-ignore */ builder)) as typeof import('./assets/build.js')

const pictures = allKinds().flatMap(({ name, picture = name }) => picture || [])
const needs = { pictures: [...new Set(pictures)], sounds: [...sounds] }
const { assets } = await buildAssets({ out: '.generated/assets', needs })

const isDrawn = (name: string, theme = '') =>
  Object.entries(assets.sheets).some(
    ([folder, { pictures }]) => name in pictures && ['', theme].includes(worldOf(folder)),
  )

for (const { layout, start } of levels.values()) {
  const level = start()
  checkLevel(level, layout)
  for (const name of new Set(level.things.map((thing) => pictureName(thing, level.look))))
    if (name && !isDrawn(name, level.look.theme))
      throw new Error(`${layout.file}: nothing draws ${name} for ${level.look.theme}`)
}
