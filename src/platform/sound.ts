// Sound: plays effects once, and repeats tunes on channels. Browsers allow neither before the player's first press.
import { type Channel, type Device, silentDevice } from '../engine/device.ts'
import { type Assets, assetAddress } from './assets.ts'
import { fetchFile } from './fetch.ts'

/** Samples a second of all sound files. A context with another rate would convert them, less well than the output. */
const RATE = 44100
/** Milliseconds in which a second request doesn't start the same sound again, unless it is louder. */
const AGAIN = 50
/** Milliseconds after which a sound that had to be loaded first comes too late, and isn't played. */
const LATE = 200
/** Milliseconds between the first press and the tune: a press that opens the next scene doesn't fetch the old one's. */
const SETTLE = 150
/** Seconds in which a loop fades out. A sudden end would click. */
const FADE = 0.02

interface Loop {
  sound: string
  volume: number
  /** The time of the last request, in milliseconds. */
  asked: number
  ended: boolean
  source?: AudioBufferSourceNode
  gain?: GainNode
}

export interface Sound extends Pick<Device, 'play' | 'loop' | 'pause' | 'stop' | 'endScene'> {
  /** To be called on every press: browsers let a page play sounds only after one. */
  wake(): void
  /** Pauses all sound, or goes on with it where it was. */
  hush(quiet: boolean): void
  /** Loads all sounds that play once. Music is loaded when it is needed. */
  fetchEffects(): Promise<unknown>
}

export function openSound(files: Assets['sounds']): Sound {
  if (!globalThis.OfflineAudioContext) return { ...silentDevice, wake() {}, hush() {}, async fetchEffects() {} }
  const decoder = new OfflineAudioContext(1, 1, RATE)
  const buffers = new Map<string, Promise<AudioBuffer | undefined>>()
  const started = new Map<string, { now: number; volume: number }>()
  const loops = new Map<Channel | symbol, Loop>()
  let context: AudioContext | undefined
  let isQuiet = false

  function load(sound: string) {
    let buffer = buffers.get(sound)
    if (!buffer) {
      buffer = fetchSound(sound, files[sound]?.file ?? sound, decoder)
      buffers.set(sound, buffer)
    }
    return buffer
  }

  function begin(context: AudioContext, buffer: AudioBuffer, volume: number) {
    const source = context.createBufferSource()
    source.buffer = buffer
    const gain = context.createGain()
    gain.gain.value = volume / 100
    source.connect(gain).connect(context.destination)
    return { source, gain }
  }

  /** Starts a loop when its sound is loaded and the page may play it, unless the loop has ended by then. */
  async function beginLoop(loop: Loop) {
    if (!context) return // the page may not play sounds yet: wake() starts the loop later
    const buffer = await load(loop.sound)
    if (!buffer || !context || loop.ended || loop.source) return
    const { source, gain } = begin(context, buffer, loop.volume)
    const { loopStart = 0, loopEnd = 0 } = files[loop.sound] ?? {}
    Object.assign(source, { loop: true, loopStart, loopEnd }).start()
    Object.assign(loop, { source, gain })
  }

  function setVolume(loop: Loop, volume: number) {
    if (loop.volume === volume) return
    loop.volume = volume
    if (context) loop.gain?.gain.setTargetAtTime(volume / 100, context.currentTime, FADE / 3)
  }

  function end(key: Channel | symbol) {
    const loop = loops.get(key)
    if (!loop) return
    setVolume(loop, 0)
    if (context) loop.source?.stop(context.currentTime + FADE)
    loop.ended = true
    loops.delete(key)
  }

  return {
    async play(sound, volume) {
      const now = performance.now()
      const last = started.get(sound)
      const isDrowned = last && now - last.now < AGAIN && volume <= last.volume
      if (context?.state !== 'running' || isDrowned) return
      started.set(sound, { now, volume })
      const buffer = await load(sound)
      if (buffer && performance.now() - now < LATE) begin(context, buffer, volume).source.start()
    },

    loop(sound, volume, channel) {
      const asked = performance.now()
      const held = channel && loops.get(channel)
      if (held?.sound === sound && asked - held.asked < AGAIN) {
        // a rule asks on every step as long as the pointer rests on its button
        held.asked = asked
        setVolume(held, volume)
        return
      }
      if (channel) end(channel)
      const loop = { sound, volume, asked, ended: false }
      loops.set(channel ?? Symbol(), loop)
      beginLoop(loop)
    },

    pause(channel) {
      const loop = loops.get(channel)
      if (loop) setVolume(loop, 0)
    },

    stop: end,

    endScene() {
      // Decoded music takes much memory. Only that of the ending scene is kept: mostly the same scene begins anew.
      const played = new Set([...loops.values()].map(({ sound }) => sound))
      for (const sound of buffers.keys()) if (files[sound]?.loopEnd && !played.has(sound)) buffers.delete(sound)
      for (const key of loops.keys()) end(key)
    },

    wake() {
      // browsers don't count every key as a press
      if (isQuiet || navigator.userActivation?.hasBeenActive === false) return
      if (!context) {
        context = new AudioContext({ sampleRate: RATE })
        setTimeout(() => loops.forEach(beginLoop), SETTLE)
      }
      if (context.state !== 'running') context.resume()
    },

    hush(quiet) {
      isQuiet = quiet
      if (quiet) context?.suspend()
      else context?.resume()
    },

    fetchEffects() {
      return Promise.all(Object.keys(files).map((sound) => !files[sound]?.loopEnd && load(sound)))
    },
  }
}

/** Loads and decodes a sound. If that fails, the game goes on without it. */
async function fetchSound(sound: string, file: string, decoder: BaseAudioContext) {
  const decode = async (answer: Response) => decoder.decodeAudioData(await answer.arrayBuffer())
  try {
    return await fetchFile(assetAddress(file), decode, 'low') // pictures go first
  } catch (error) {
    console.warn(`The game goes on without the sound "${sound}"`, error)
    return undefined
  }
}
