// Sound: what plays once, what repeats on a channel, and the silence that browsers keep until the first press.
import { type Channel, type Device, silentDevice } from '../engine/device.ts'
import { type Assets, assetAddress } from './assets.ts'
import { fetchFile } from './fetch.ts'

/** That of all our sounds: a context at another one would stretch them, with less care than the browser's output does. */
const RATE = 44100
/** Milliseconds in which asking for a sound once more changes nothing, unless it is louder now. */
const AGAIN = 50
/** A sound that comes later than this after what it belongs to is left out. */
const LATE = 200
/** Seconds in which a loop falls silent; at once would be a click. */
const FADE = 0.02

interface Loop {
  sound: string
  volume: number
  /** When it was last asked for. */
  asked: number
  ended: boolean
  source?: AudioBufferSourceNode
  gain?: GainNode
}

export interface Sound extends Pick<Device, 'play' | 'loop' | 'pause' | 'stop' | 'endScene'> {
  /** To be called on a press: only then may a page begin to sound. */
  wake(): void
  /** Sound rests, or goes on where it was. */
  hush(quiet: boolean): void
  /** Loads all sounds but the music. */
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

  /** Starts a loop once it has come and the page may sound, if it is still wanted then. */
  async function beginLoop(loop: Loop) {
    if (!context) return // it can't sound yet: wake() comes back to it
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
        // a button under a resting pointer asks on every step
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
      // Music is large once it is decoded. What the last scene played is kept: mostly it begins anew.
      const played = new Set([...loops.values()].map(({ sound }) => sound))
      for (const sound of buffers.keys()) if (files[sound]?.loopEnd && !played.has(sound)) buffers.delete(sound)
      for (const key of loops.keys()) end(key)
    },

    wake() {
      // some keys are no press in the browser's eyes
      if (isQuiet || navigator.userActivation?.hasBeenActive === false) return
      if (!context) {
        context = new AudioContext({ sampleRate: RATE })
        for (const loop of loops.values()) beginLoop(loop)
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

/** The game goes on without a sound that can't be had. */
async function fetchSound(sound: string, file: string, decoder: BaseAudioContext) {
  const decode = async (answer: Response) => decoder.decodeAudioData(await answer.arrayBuffer())
  try {
    return await fetchFile(assetAddress(file), decode, 'low') // pictures go first
  } catch (error) {
    console.warn(`The game goes on without the sound "${sound}"`, error)
    return undefined
  }
}
