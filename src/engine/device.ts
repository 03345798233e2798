// What a scene asks of the machine that it runs on. Without a browser nothing answers, and play goes on.

import type { SoundName } from '../resources.ts'

/** Sound and music channels are numbered apart. */
export type Channel = `sound${number}` | `music${number}`

export interface Device {
  /** Plays a sound once, to its end. Volumes go from 0 to 100. */
  play(sound: SoundName, volume: number): void
  /** Repeats until its channel gets another sound or the scene ends. */
  loop(sound: SoundName, volume: number, channel?: Channel): void
  pause(channel: Channel): void
  stop(channel: Channel): void
  /** What loops ends with its scene; what plays once plays out. */
  endScene(): void
  /** The count of unlocked levels; nothing if none is stored. */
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
