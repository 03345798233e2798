// Which pictures a scene takes, from how many sheets, and what happens if they don't come.
import { existsSync, readFileSync } from 'node:fs'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { Game } from '../src/engine/game.ts'
import { noInput } from '../src/engine/input.ts'
import { keysOf, readRun } from '../src/engine/run.ts'
import { step } from '../src/engine/step.ts'
import { scenery } from '../src/kinds/index.ts'
import { levels } from '../src/levels/index.ts'
import { levelFolder } from '../src/levels/themes.ts'
import { openAhead } from '../src/platform/ahead.ts'
import type { Assets } from '../src/platform/assets.ts'
import { scenes, scenesAfter } from '../src/scenes.ts'
import type { Canvas, Image } from '../src/view/graphics/brush.ts'
import { Gallery, SHEETS } from '../src/view/graphics/gallery.ts'
import { Stage } from '../src/view/stage.ts'

const loaded: string[] = []
const brush = {
  put() {},
  load(image: Image & { file: string }) {
    image.slot = 0
    loaded.push(image.file)
  },
}
const canvas = { addBrush: () => brush } as unknown as Canvas
const open = (assets: Partial<Assets>, finger = false) =>
  new Gallery({ sheets: {}, backdrops: {}, sounds: {}, ...assets }, canvas, { matches: finger })

const assets: Assets = JSON.parse(readFileSync('.generated/assets/assets.json', 'utf8'))
const sheets = Object.values(assets.sheets).map(({ file }) => file)

test.each([...levels.values()])('all that $name shows is on no more sheets than fit at once', (scene) => {
  const file = `${levelFolder(scene.number)}/run.txt`
  const run = existsSync(file) ? [...keysOf(readRun(readFileSync(file, 'utf8')))] : []
  const gallery = open(assets)
  const files = gallery.missing(() => {
    const level = scene.start()
    const stage = new Stage(level, gallery)
    for (const keys of run) {
      step(level, scene.rules, { ...noInput, keys })
      if (level.time % 10 === 0) stage.draw(1, 0, 0)
    }
  })
  const needed = files.filter((file) => sheets.includes(file))
  expect(needed.length).toBeGreaterThan(4)
  expect(needed.length).toBeLessThanOrEqual(SHEETS)
})

test('all scenery of a level has a frame in its picture', () => {
  const gallery = open(assets)
  const lacking: string[] = []
  gallery.missing(() => {
    for (const { name, start } of levels.values())
      for (const { thing, picture } of new Stage(start(), gallery).cast.actors)
        if (thing.kind === scenery && !picture?.frames[0]?.[thing.frame]) lacking.push(`${name}: frame=${thing.frame}`)
  })
  expect(lacking).toEqual([])
})

const sheet = (file: string, ...names: string[]) => {
  const picture: Assets['sheets'][string]['pictures'][string] = { box: [0, 0, 8, 8], density: 1, frames: {} }
  return { file, pictures: Object.fromEntries(names.map((name) => [name, picture])) }
}

test("a scene takes its own world's pictures, then those that all share, and none of another world", () => {
  const gallery = open({
    sheets: {
      'worlds/2': sheet('second', 'bush', 'robot'),
      things: sheet('shared', 'Coin', 'bush'),
      'worlds/1/places': sheet('first', 'bush'),
      'worlds/10': sheet('tenth', 'Coin'),
    },
  })
  const find = (name: string, theme?: string) => gallery.missing(() => gallery.find(name, theme))
  expect(['bush', 'Coin', 'robot'].map((name) => find(name, 'worlds/1'))).toEqual([['first'], ['shared'], []])
  expect(find('bush')).toEqual(['shared'])
})

test('signs show the key or the touch button, whichever is there to be pressed', () => {
  const sheets = { things: sheet('keys', 'SHOOT', 'godoor'), 'things/touch': sheet('buttons', 'SHOOT touch') }
  for (const [finger, ...shown] of [
    [false, 'keys', 'keys'],
    [true, 'buttons', 'keys'],
  ] as const) {
    const gallery = open({ sheets }, finger)
    expect(['SHOOT', 'godoor'].flatMap((name) => gallery.missing(() => gallery.find(name)))).toEqual(shown)
  }
})

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})

test('during a scene, only what the next ones begin with is fetched', async () => {
  const fetched: string[] = []
  vi.stubGlobal('document', { baseURI: 'http://localhost/' })
  vi.stubGlobal('fetch', async (address: string) => {
    fetched.push(address.replace('http://localhost/assets/', ''))
    return new Response('')
  })
  const gallery = open(assets)
  const fetchAhead = openAhead(assets.sounds, (world) => gallery.missing(() => new Stage(world, gallery)))
  const game = new Game(scenes, 'Start Menu', 'LEVELS')
  game.progress.LevelsUnlocked = 1
  await fetchAhead(scenesAfter(game), 'pictures')
  await fetchAhead(scenesAfter(game), 'tunes')
  const fileOf = (folder: string) => assets.sheets[folder]?.file
  const expected = [fileOf('menu/map'), fileOf('worlds/1/meadow'), assets.sounds['mountain-trials.mp3']?.file]
  expect(fetched).toEqual(expect.arrayContaining(expected))
  expect(fetched).not.toContain(fileOf('things/later'))
  expect(fetched).not.toContain(fileOf('worlds/2'))

  fetched.length = 0
  game.open('level 2')
  await fetchAhead(scenesAfter(game), 'pictures')
  // besides the backdrop, which each level has of its own
  expect(fetched.filter((file) => !file.startsWith('backdrop'))).toEqual(
    ['worlds/1/later', 'things/later', 'worlds/1/places'].map(fileOf),
  )
})

test('a scene says that a picture is missing, and begins once it can be had', async () => {
  let isHanging = true
  vi.stubGlobal('document', { baseURI: 'http://localhost/' })
  vi.stubGlobal('createImageBitmap', async () => ({}))
  vi.stubGlobal('fetch', async (address: string, { signal }: { signal: AbortSignal }) => {
    if (isHanging && address.includes('late'))
      return new Promise((_, fail) => signal.addEventListener('abort', () => fail(signal.reason)))
    return new Response('picture')
  })
  const complaint = vi.spyOn(console, 'error').mockReturnValue()

  const gallery = open({ sheets: { things: sheet('early', 'Coin'), screen: sheet('late', 'heart') } })
  let hasBegun = false
  const lack = vi.fn()
  const look = () => ['Coin', 'heart'].map((name) => gallery.find(name))
  gallery
    .change(look, () => {}, lack)
    .then(() => {
      hasBegun = true
    })
  await vi.advanceTimersByTimeAsync(5000)
  expect([lack.mock.calls.length, loaded]).toEqual([0, ['early']])
  await vi.advanceTimersByTimeAsync(60_000)
  expect(lack).toHaveBeenCalled()
  expect([hasBegun, complaint.mock.calls.length]).toEqual([false, lack.mock.calls.length])
  isHanging = false
  await vi.advanceTimersByTimeAsync(60_000)
  expect([hasBegun, loaded]).toEqual([true, ['early', 'late']])
})
