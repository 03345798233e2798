// What a scene needs from the machine on which it runs. Without a browser, a silent device stands in and does nothing.

import type { SoundName } from '../resources.ts'

/** Sound channels and music channels have separate numbers. */
export type Channel = `sound${number}` | `music${number}`

export interface Device {
  /** Plays a sound once, to its end. Volumes go from 0 to 100. */
  play(sound: SoundName, volume: number): void
  /** Repeats a sound until its channel gets another one or the scene ends. */
  loop(sound: SoundName, volume: number, channel?: Channel): void
  pause(channel: Channel): void
  stop(channel: Channel): void
  /** Ends all loops. Sounds that play once go on to their end. */
  endScene(): void
  /** The stored count of unlocked levels, if there is one. */
  load(): number | undefined
  store(count: number): void
  resize(width: number, height: number): void
  openPage(address: string): void
  quit(): void
  ads: {
    loadInterstitial(): void
    showInterstitial(): void
    loadRewardedVideo(): void
    showRewardedVideo(): void
  }
}

const nothing = () => {}

export const silentDevice: Device = {
  play: nothing,
  loop: nothing,
  pause: nothing,
  stop: nothing,
  endScene: nothing,
  load: nothing as () => undefined,
  store: nothing,
  resize: nothing,
  openPage: nothing,
  quit: nothing,
  ads: { loadInterstitial: nothing, showInterstitial: nothing, loadRewardedVideo: nothing, showRewardedVideo: nothing },
}
