// Ads, where an app around the page can show them. In a plain browser none ever loads, and play goes on.
import type { Device } from '../engine/device.ts'
import { InterstitialAdUnitId, RewardedVideoAdUnitId } from '../settings.ts'

/** An app provides this as `window.brincoAds`. Each promise keeps its word when the ad is loaded, or closed again. */
export interface AdBridge {
  loadInterstitial(unit: string): Promise<unknown>
  showInterstitial(): Promise<unknown>
  loadRewardedVideo(unit: string): Promise<unknown>
  showRewardedVideo(): Promise<unknown>
}

declare global {
  var brincoAds: AdBridge | undefined
}

/** Seconds in plain sight after which the game is covered by no ad, whatever the app has forgotten to say. */
const PATIENCE = 5

interface Ad {
  state: 'none' | 'loading' | 'loaded'
}

/** `isOpen`: an ad covers the game. */
export type Ads = Device['ads'] & { readonly isOpen: boolean }

/** `opened` is called whenever an ad opens, with a promise that it keeps once the ad is closed. */
export function openAds(opened: (ad: Promise<void>) => void): Ads {
  const interstitial: Ad = { state: 'none' }
  const video: Ad = { state: 'none' }
  /** There was no interstitial when the goal was reached: one that comes now waits for the next. */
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
    /** Asked for on every frame of the panel at the goal, where somebody is soon about to press. */
    showInterstitial() {
      isLate ||= interstitial.state !== 'loaded'
      if (!isLate) show(interstitial, (bridge) => bridge.showInterstitial())
    },
    loadRewardedVideo: () =>
      load(video, RewardedVideoAdUnitId, (bridge) => bridge.loadRewardedVideo(RewardedVideoAdUnitId)),
    showRewardedVideo: () => show(video, (bridge) => bridge.showRewardedVideo()),
  }
}

/** Behind an ad the page is hidden, or another window has the focus. */
async function plainSight() {
  for (let seconds = 0; seconds < PATIENCE; seconds++) {
    await new Promise((wait) => setTimeout(wait, 1000))
    if (document.hidden || !document.hasFocus()) seconds = -1
  }
}
