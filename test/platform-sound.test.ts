// Which sounds play, in a stand-in for the browser that only lists them.
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { openSound, type Sound } from '../src/platform/sound.ts'

let running: Set<{ buffer: string; gain: number }>
let sound: Sound

class Context {
  state = 'running'
  currentTime = 0
  destination = {}
  createGain() {
    const node = {
      gain: {
        value: 1,
        setTargetAtTime(value: number) {
          this.value = value
        },
      },
      connect: () => {},
    }
    return node
  }
  createBufferSource() {
    let heard: { gain: { value: number } }
    const source = {
      buffer: '',
      connect: (gain: typeof heard) => {
        heard = gain
        return gain
      },
      start: () => running.add(voice),
      stop: () => running.delete(voice),
    }
    const voice = {
      get buffer() {
        return source.buffer
      },
      get gain() {
        return heard.gain.value
      },
    }
    return source
  }
  decodeAudioData = async (data: ArrayBuffer) => new TextDecoder().decode(data)
}

const heard = async () => {
  await vi.advanceTimersByTimeAsync(0)
  return [...running].filter(({ gain }) => gain > 0).map(({ buffer }) => buffer)
}

beforeEach(() => {
  vi.useFakeTimers()
  running = new Set()
  vi.stubGlobal('navigator', {})
  vi.stubGlobal('document', { baseURI: 'http://localhost/' })
  vi.stubGlobal('AudioContext', Context)
  vi.stubGlobal('OfflineAudioContext', Context)
  vi.stubGlobal('fetch', async (file: string) => new Response(file.split('/').at(-1)))
  sound = openSound({
    'mountain-trials.mp3': { file: 'tune', loopEnd: 9 },
    'happy-8bit-loop-01.mp3': { file: 'other', loopEnd: 9 },
    'jump.wav': { file: 'hop' },
  })
})
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

test('before the first press loops wait and single sounds are forgotten', async () => {
  sound.play('jump.wav', 100)
  sound.loop('mountain-trials.mp3', 25, 'music3')
  expect(await heard()).toEqual([])
  sound.wake()
  await vi.advanceTimersByTimeAsync(150)
  expect(await heard()).toEqual(['tune'])
})

test('a first press that opens the next scene fetches no tune for the old one', async () => {
  const fetch = vi.spyOn(globalThis, 'fetch')
  sound.loop('mountain-trials.mp3', 25, 'music3')
  sound.wake()
  sound.endScene()
  await vi.advanceTimersByTimeAsync(150)
  expect(fetch).not.toHaveBeenCalled()
})

test('no press wakes the sound behind an ad', async () => {
  sound.loop('mountain-trials.mp3', 25, 'music3')
  sound.hush(true)
  sound.wake()
  expect(await heard()).toEqual([])
  sound.hush(false)
  sound.wake()
  await vi.advanceTimersByTimeAsync(150)
  expect(await heard()).toEqual(['tune'])
})

test('a browser without Web Audio plays silently', () => {
  vi.stubGlobal('OfflineAudioContext', undefined)
  const silent = openSound({})
  silent.wake()
  silent.play('jump.wav', 100)
  silent.endScene()
})

test('a channel plays one sound at a time, and plays on when it is asked for the same one on every step', async () => {
  sound.wake()
  sound.loop('happy-8bit-loop-01.mp3', 25, 'sound1')
  sound.loop('mountain-trials.mp3', 25, 'music1')
  expect(await heard()).toEqual(['other', 'tune'])
  const voices = []
  for (let i = 0; i < 60; i++) {
    sound.loop('mountain-trials.mp3', 25, 'sound1')
    await vi.advanceTimersByTimeAsync(17)
    voices.push([...running].at(-1))
  }
  expect(await heard()).toEqual(['tune', 'tune'])
  expect(new Set(voices).size).toBe(1)
})

test('a pause is silent until the channel plays again, from the beginning', async () => {
  sound.wake()
  sound.loop('mountain-trials.mp3', 25, 'sound1')
  await heard()
  const [first] = running
  await vi.advanceTimersByTimeAsync(1000)
  sound.pause('sound1')
  expect(await heard()).toEqual([])
  sound.loop('mountain-trials.mp3', 25, 'sound1')
  expect(await heard()).toEqual(['tune'])
  expect(running.has(first as never)).toBe(false)
})

test('loops end with their scene, also those that were still on their way; single sounds play out', async () => {
  sound.wake()
  sound.loop('mountain-trials.mp3', 25, 'sound1')
  await heard()
  sound.loop('happy-8bit-loop-01.mp3', 80)
  sound.play('jump.wav', 100)
  sound.endScene()
  expect(await heard()).toEqual(['hop'])
})

test('the same sound at once is heard once', async () => {
  sound.wake()
  for (let i = 0; i < 6; i++) {
    sound.play('jump.wav', 100)
    await vi.advanceTimersByTimeAsync(17)
  }
  expect(await heard()).toEqual(['hop', 'hop'])
})

test('the same sound at once is heard again if it is louder', async () => {
  sound.wake()
  for (const volume of [10, 30, 20]) sound.play('jump.wav', volume)
  await heard()
  expect([...running].map(({ gain }) => gain)).toEqual([0.1, 0.3])
})
