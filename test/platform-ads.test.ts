// Ads that an app around the page shows.
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { openAds } from '../src/platform/ads.ts'

vi.mock(import('../src/settings.ts'), async (original) => ({ ...(await original()), InterstitialAdUnitId: 'unit' }))

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

test('the game goes on after an ad of which the app never says that it is closed', async () => {
  vi.stubGlobal('brincoAds', { loadInterstitial: async () => {}, showInterstitial: () => new Promise(() => {}) })
  const goOn = vi.fn()
  const ads = openAds((ad) => ad.then(goOn))
  ads.loadInterstitial()
  await vi.advanceTimersByTimeAsync(0)
  ads.showInterstitial()
  await vi.advanceTimersByTimeAsync(60_000)
  expect([ads.isOpen, goOn.mock.calls.length]).toEqual([true, 0])
  await vi.advanceTimersByTimeAsync(60_000)
  expect([ads.isOpen, goOn.mock.calls.length]).toEqual([false, 1])
})
