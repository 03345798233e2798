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

interface Ad {
  state: 'none' | 'loading' | 'loaded'
}

export function openAds(): Device['ads'] {
  const interstitial: Ad = { state: 'none' }
  const video: Ad = { state: 'none' }
  let onScreen = false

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
  async function show(ad: Ad, open: (bridge: AdBridge) => Promise<unknown>) {
    if (!globalThis.brincoAds || onScreen || ad.state !== 'loaded') return
    ad.state = 'none'
    onScreen = true
    try {
      await open(brincoAds as AdBridge)
    } catch {}
    onScreen = false
  }

  return {
    loadInterstitial: () =>
      load(interstitial, InterstitialAdUnitId, (bridge) => bridge.loadInterstitial(InterstitialAdUnitId)),
    showInterstitial: () => show(interstitial, (bridge) => bridge.showInterstitial()),
    loadRewardedVideo: () =>
      load(video, RewardedVideoAdUnitId, (bridge) => bridge.loadRewardedVideo(RewardedVideoAdUnitId)),
    showRewardedVideo: () => show(video, (bridge) => bridge.showRewardedVideo()),
  }
}
