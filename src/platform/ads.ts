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

/** Milliseconds after which an ad is over, whatever the app has forgotten to say. */
const LONGEST = 90_000

interface Ad {
  state: 'none' | 'loading' | 'loaded'
}

/** `isOpen`: an ad covers the game. */
export type Ads = Device['ads'] & { readonly isOpen: boolean }

/** `opened` is called whenever an ad opens, with a promise that it keeps once the ad is closed. */
export function openAds(opened: (ad: Promise<void>) => void): Ads {
  const interstitial: Ad = { state: 'none' }
  const video: Ad = { state: 'none' }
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

  /** Asked for on every frame of a finished level. */
  function show(ad: Ad, open: (bridge: AdBridge) => Promise<unknown>) {
    if (!globalThis.brincoAds || isOpen || ad.state !== 'loaded') return
    ad.state = 'none'
    isOpen = true
    opened(untilClosed(open))
  }

  async function untilClosed(open: (bridge: AdBridge) => Promise<unknown>) {
    try {
      await Promise.race([open(brincoAds as AdBridge), new Promise((end) => setTimeout(end, LONGEST))])
    } catch {}
    isOpen = false
  }

  return {
    get isOpen() {
      return isOpen
    },
    loadInterstitial: () =>
      load(interstitial, InterstitialAdUnitId, (bridge) => bridge.loadInterstitial(InterstitialAdUnitId)),
    showInterstitial: () => show(interstitial, (bridge) => bridge.showInterstitial()),
    loadRewardedVideo: () =>
      load(video, RewardedVideoAdUnitId, (bridge) => bridge.loadRewardedVideo(RewardedVideoAdUnitId)),
    showRewardedVideo: () => show(video, (bridge) => bridge.showRewardedVideo()),
  }
}
