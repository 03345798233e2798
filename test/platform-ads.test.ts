// Ads that an app around the page shows.
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { openAds } from '../src/platform/ads.ts'

vi.mock(import('../src/settings.ts'), async (original) => ({ ...(await original()), InterstitialAdUnitId: 'unit' }))

const page = { hidden: false, hasFocus: () => true }
beforeEach(() => {
  vi.useFakeTimers()
  vi.stubGlobal('document', page)
})
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

test('the game goes on a few seconds after an ad, even if the app never says that the ad is closed', async () => {
  vi.stubGlobal('brincoAds', { loadInterstitial: async () => {}, showInterstitial: () => new Promise(() => {}) })
  const goOn = vi.fn()
  const ads = openAds((ad) => ad.then(goOn))
  ads.loadInterstitial()
  await vi.advanceTimersByTimeAsync(0)
  ads.showInterstitial()
  page.hidden = true
  await vi.advanceTimersByTimeAsync(60_000)
  expect([ads.isOpen, goOn.mock.calls.length]).toEqual([true, 0])
  page.hidden = false
  await vi.advanceTimersByTimeAsync(6000)
  expect([ads.isOpen, goOn.mock.calls.length]).toEqual([false, 1])
})

test('an ad that is loaded only after the goal was reached waits for the next goal', async () => {
  const showInterstitial = vi.fn()
  const loadInterstitial = () => new Promise((loaded) => setTimeout(loaded, 3000))
  vi.stubGlobal('brincoAds', { loadInterstitial, showInterstitial })
  const ads = openAds(() => {})
  ads.loadInterstitial()
  for (let frame = 0; frame < 5; frame++) {
    ads.showInterstitial()
    await vi.advanceTimersByTimeAsync(1000)
  }
  expect(showInterstitial).not.toHaveBeenCalled()
  ads.loadInterstitial()
  ads.showInterstitial()
  expect(showInterstitial).toHaveBeenCalledOnce()
})
