// Ads, which only an app around the page can show. In a plain browser none ever loads, and the game works without them.
import type { Device } from '../engine/device.ts'
import { InterstitialAdUnitId, RewardedVideoAdUnitId } from '../settings.ts'

/** What an app provides as `window.brincoAds`. The promises resolve when the ad is loaded, or closed again. */
export interface AdBridge {
  loadInterstitial(unit: string): Promise<unknown>
  showInterstitial(): Promise<unknown>
  loadRewardedVideo(unit: string): Promise<unknown>
  showRewardedVideo(): Promise<unknown>
}

declare global {
  var brincoAds: AdBridge | undefined
}

/** Once the page has been visible and focused for so many seconds, the ad counts as closed, whatever the app says. */
const PATIENCE = 5

interface Ad {
  state: 'none' | 'loading' | 'loaded'
}

/** `isOpen`: an ad covers the game. */
export type Ads = Device['ads'] & { readonly isOpen: boolean }

/** `opened` is called whenever an ad opens, with a promise that resolves once the ad is closed. */
export function openAds(opened: (ad: Promise<void>) => void): Ads {
  const interstitial: Ad = { state: 'none' }
  const video: Ad = { state: 'none' }
  /** No interstitial was loaded when the goal was reached. One that is loaded later is kept for the next goal. */
  let isLate = false
  let isOpen = false

  async function load(ad: Ad, unit: string, fetch: (bridge: AdBridge) => Promise<unknown>) {
    if (!globalThis.brincoAds || !unit || ad.state !== 'none') return
    ad.state = 'loading'
    try {
      await fetch(brincoAds as AdBridge)
      ad.state = 'loaded'
    } catch {
      ad.state = 'none'
    }
  }

  function show(ad: Ad, open: (bridge: AdBridge) => Promise<unknown>) {
    if (!globalThis.brincoAds || isOpen || ad.state !== 'loaded') return
    ad.state = 'none'
    isOpen = true
    opened(untilClosed(open))
  }

  async function untilClosed(open: (bridge: AdBridge) => Promise<unknown>) {
    try {
      await Promise.race([open(brincoAds as AdBridge), plainSight()])
    } catch {}
    isOpen = false
  }

  return {
    get isOpen() {
      return isOpen
    },
    loadInterstitial() {
      isLate = false
      load(interstitial, InterstitialAdUnitId, (bridge) => bridge.loadInterstitial(InterstitialAdUnitId))
    },
    /** Called on every step of the panel at the goal. An ad that opened late would catch a press on its buttons. */
    showInterstitial() {
      isLate ||= interstitial.state !== 'loaded'
      if (!isLate) show(interstitial, (bridge) => bridge.showInterstitial())
    },
    loadRewardedVideo: () =>
      load(video, RewardedVideoAdUnitId, (bridge) => bridge.loadRewardedVideo(RewardedVideoAdUnitId)),
    showRewardedVideo: () => show(video, (bridge) => bridge.showRewardedVideo()),
  }
}

/** Waits until the page has been visible and focused for a while: behind an ad it is hidden, or not focused. */
async function plainSight() {
  for (let seconds = 0; seconds < PATIENCE; seconds++) {
    await new Promise((wait) => setTimeout(wait, 1000))
    if (document.hidden || !document.hasFocus()) seconds = -1
  }
}
