// Progress, whatever the browser gives back.
import { afterEach, expect, test, vi } from 'vitest'
import { openStorage } from '../src/platform/storage.ts'

afterEach(() => vi.unstubAllGlobals())

function browserWith(stored: string | null) {
  const items: Record<string, string | null> = { 'Save2/Levels2': stored }
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => items[key] ?? null,
    setItem: (key: string, value: string) => {
      items[key] = value
    },
  })
}

test.each([
  [null, undefined],
  ['', undefined],
  ['many', undefined],
  ['-3', undefined],
  ['0', undefined],
  ['0.5', undefined],
  ['NaN', undefined],
  ['7.9', 7],
  ['12', 12],
  ['41', 41],
  ['1e300', 41],
])('reads %j as %j', (stored, count) => {
  browserWith(stored)
  expect(openStorage().load()).toBe(count)
})

test('the next visit finds what was stored', () => {
  browserWith('3')
  openStorage().store(4)
  expect(openStorage().load()).toBe(4)
})

test('a page that was left open takes back nothing that another has stored since', () => {
  browserWith('1')
  const here = openStorage()
  here.load()
  openStorage().store(5)
  here.store(1)
  expect(here.load()).toBe(5)
  expect(openStorage().load()).toBe(5)
})

test.each(['switched off', 'full'])('plays on in memory while storage is %s', (trouble) => {
  const refuse = () => {
    throw new Error(trouble)
  }
  vi.stubGlobal('localStorage', { getItem: trouble === 'full' ? () => '3' : refuse, setItem: refuse })
  const storage = openStorage()
  storage.store(9)
  expect(storage.load()).toBe(9)
})
