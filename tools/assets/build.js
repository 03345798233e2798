// Turns drawings and songs into what the game loads: atlases, backdrops, sounds, and assets.json, the table of them all
// (described in src/platform/assets.ts). Only what has changed is made anew.
// node tools/assets/build.js    fills .generated/assets
import { readdirSync } from 'node:fs'
import { dirname, join, sep } from 'node:path'
import { openWorkshop } from './workshop.js'

export { shortHash } from './workshop.js'

const root = join(import.meta.dirname, '../..')

/** What each step works on. */
const SOURCES = {
  drawing: /^pictures\/(?!kit\/)(?!.*\/backdrop\.js$).+\.js$/,
  painting: /^replace\/[^/]+\/[^/]+\.(svg|png)$/,
  backdrop: /^pictures\/.+\/backdrop\.js$/,
  song: /^sound\/songs\/[^/]+\.txt$/,
  effects: /^sound\/effects\.js$/,
  recording: /^replace\/[^/]+\.(wav|mp3|ogg|flac)$/,
}

export async function buildAssets({
  out,
  from = join(root, 'assets'),
  cache = join(root, '.generated/cache'),
  needs = {},
}) {
  const shop = openWorkshop(cache)
  const sources = readdirSync(from, { recursive: true }).map((file) => file.replaceAll(sep, '/'))
  const progress = setInterval(tell, 5000, shop, sources)
  const each = (step) =>
    Promise.all(
      sources
        .filter((file) => SOURCES[step].test(file))
        .map(async (file) => {
          const made = await shop.make(step, join(from, file))
          return { ...made, folder: dirname(file).replace('pictures/', '') }
        }),
    )
  try {
    const [pictures, backdrops, ...sounds] = await Promise.all([
      Promise.all([each('drawing'), each('painting')]).then((frames) => makeSheets(shop, ...frames)),
      each('backdrop'),
      each('song'),
      each('effects'),
      each('recording'),
    ])
    const assets = {
      sheets: Object.fromEntries(pictures.map(({ folder, file, pictures }) => [folder, { file, pictures }])),
      backdrops: Object.fromEntries(backdrops.map(({ folder, layers }) => [folder, layers])),
      sounds: Object.assign({}, ...sounds.flat().map((made) => made.sounds)), // a recording wins, being last
    }
    checkNeeds(needs, assets)
    shop.deliver([...pictures, ...backdrops, ...sounds.flat()], assets, out)
    return { assets, made: shop.made() }
  } finally {
    clearInterval(progress)
    shop.close()
  }
}

/** Prints how far the build is, since making everything takes minutes. */
function tell(shop, sources) {
  const files = sources.filter((file) => Object.values(SOURCES).some((source) => source.test(file)))
  const sheets = new Set(files.filter((file) => SOURCES.drawing.test(file)).map(dirname))
  const part = shop.done() / (files.length + sheets.size)
  console.log(`Drawing pictures and composing music, all of them only the first time: ${Math.floor(part * 100)} %`)
}

/** All drawings of a folder become one sheet. */
function makeSheets(shop, drawings, paintings) {
  checkNames(drawings)
  const stray = paintings.find(({ frame }) => !drawings.some(({ frames }) => frames.includes(frame)))
  if (stray) throw new Error(`assets/replace: there is no frame ${stray.frame} to replace`)
  return Promise.all(
    [...new Set(drawings.map(({ folder }) => folder))].map(async (folder) => {
      const mine = drawings.filter((drawing) => drawing.folder === folder)
      const replaced = paintings.filter(({ frame }) => mine.some(({ frames }) => frames.includes(frame)))
      return { folder, ...(await shop.make('sheet', null, { name: folder, drawings: mine, paintings: replaced })) }
    }),
  )
}

/** A scene finds a picture by its name, first in the sheets of its own world, then in those outside `worlds/`. */
function checkNames(drawings) {
  const places = new Map()
  for (const { folder, pictures } of drawings)
    for (const name of Object.keys(pictures)) {
      const place = `${folder.match(/^worlds\/\d+/) ?? ''}:${name}`
      if (places.has(place)) throw new Error(`There are two pictures '${name}': in ${places.get(place)} and ${folder}`)
      places.set(place, folder)
    }
}

function checkNeeds({ pictures = [], sounds = [] }, assets) {
  const names = Object.values(assets.sheets).flatMap((sheet) => Object.keys(sheet.pictures))
  const drawn = new Set(names.flatMap((name) => [name, name.split(' ')[0]]))
  const missing = [...pictures.filter((name) => !drawn.has(name)), ...sounds.filter((name) => !(name in assets.sounds))]
  if (missing.length) throw new Error(`Nothing draws or composes ${missing.join(', ')}`)
}

if (import.meta.filename === process.argv[1])
  try {
    const { made } = await buildAssets({ out: join(root, '.generated/assets') })
    console.log(`${made} pieces made anew in ${(performance.now() / 1000).toFixed(1)} s`)
  } catch (error) {
    console.error(error.message)
    process.exitCode = 1
  }
