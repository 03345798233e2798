// The build of pictures and sounds, on small sets of its own.
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { dirname, join } from 'node:path'
import sharp from 'sharp'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { buildAssets, type Options } from '../tools/assets/build.js'

// a build starts workers, and other tests keep the machine busy
vi.setConfig({ testTimeout: 30_000 })

let folder: string
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'assets-'))
})
afterEach(() => rmSync(folder, { recursive: true }))

function write(file: string, text: string) {
  const path = join(folder, 'from', file)
  mkdirSync(dirname(path), { recursive: true })
  writeFileSync(path, text)
}

const drawing = (name: string, path: string) =>
  `export const pictures = { ${name}: { box: [-8, -8, 16, 16], frames: { '0.0': '<path d="${path}" fill="#123456"/>' } } }`

const build = (needs: Options['needs'] = {}) =>
  buildAssets({ out: join(folder, 'out'), from: join(folder, 'from'), cache: join(folder, 'cache'), needs })

test('only what has changed is made anew', async () => {
  write('pictures/things/coin.js', drawing('Coin', 'M-4 -6H4V6H-4Z'))
  write('pictures/things/heart.js', drawing('Heart', 'M-2 -2H2V2H-2Z'))
  const { assets, made } = await build()
  expect(made).toBe(3) // two drawings and their sheet
  const coin = assets.sheets.things?.pictures.Coin
  expect(coin?.density).toBe(2)
  expect(coin?.frames['0.0']?.slice(2)).toEqual([16, 24, -4, -6])

  expect((await build()).made).toBe(0)
  write('pictures/things/coin.js', drawing('Coin', 'M-5 -6H4V6H-4Z'))
  expect((await build()).made).toBe(2)
})

test('the sides of a sheet are multiples of 32 px, so that smaller sizes of it have whole pixels', async () => {
  write('pictures/things/coin.js', drawing('Coin', 'M-4 -6H5V6H-4Z'))
  const { assets } = await build()
  const { width = 1, height = 1 } = await sharp(join(folder, 'out', assets.sheets.things?.file ?? '')).metadata()
  expect([width % 32, height % 32]).toEqual([0, 0])
})

test('a drawing that fails is named', async () => {
  write('pictures/things/coin.js', drawing('Coin', 'M0 0H4V4Z'))
  write('pictures/things/later/foes.js', drawing('Moth', 'M0 0L4 NaNZ'))
  await expect(build()).rejects.toThrow(/foes\.js: Moth 0\.0 .*NaN/)
  write('pictures/things/later/foes.js', `const wing = () => missing.x\n\nexport const pictures = { Moth: wing() }`)
  await expect(build()).rejects.toThrow(/foes\.js:1: missing is not defined/)
})

test('two pictures of one world with the same name are named, with their folders', async () => {
  write('pictures/worlds/1/coin.js', drawing('Coin', 'M0 0H4V4Z'))
  write('pictures/worlds/2/coin.js', drawing('Coin', 'M0 0H4V4Z'))
  write('pictures/things/coin.js', drawing('Coin', 'M0 0H4V4Z'))
  expect(Object.keys((await build()).assets.sheets).sort()).toEqual(['things', 'worlds/1', 'worlds/2'])
  write('pictures/worlds/2/places/gold.js', drawing('Coin', 'M0 0H4V4Z'))
  await expect(build()).rejects.toThrow("two pictures 'Coin': in worlds/2 and worlds/2/places")
})

test('a wrong note is named by file and line', async () => {
  write('sound/songs/waltz.txt', 'order A\npart tune whistle\n\nbars A\nchords | D |\ntune | D5 H5 |\n')
  await expect(build()).rejects.toThrow(/waltz\.txt:6: .*'H5'/)
})

test('pictures and sounds that the game needs and nothing makes are named', async () => {
  write('pictures/things/coin.js', drawing('Coin', 'M0 0H4V4Z'))
  await expect(build({ pictures: ['Coin', 'Moth'], sounds: ['jump.wav'] })).rejects.toThrow(/Moth, jump\.wav$/)
})

test('pictures and sounds in the folder `replace` take the place of ours', async () => {
  write('pictures/things/coin.js', drawing('Coin', 'M-4 -6H4V6H-4Z'))
  write(
    'replace/Coin/0.0.svg',
    '<svg xmlns="http://www.w3.org/2000/svg" width="16" height="16"><path d="M0 0H16V2H0Z"/></svg>',
  )
  write('replace/jump.wav.ogg', 'OggS...')
  const { assets } = await build()
  expect(assets.sheets.things?.pictures.Coin?.frames['0.0']?.slice(2)).toEqual([32, 4, -8, -8])
  expect(assets.sounds['jump.wav']?.file).toMatch(/\.ogg$/)
  write('replace/jump.wav.ogg', 'nothing of the kind')
  await expect(build()).rejects.toThrow(/jump\.wav\.ogg/)
})
