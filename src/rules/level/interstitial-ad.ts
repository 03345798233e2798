// One ad a level, fetched at its start and shown once it is complete.
import type { LevelRule } from '../level.ts'

export const loadInterstitial: LevelRule = (level) => {
  if (level.isStart) level.device.ads.loadInterstitial()
}

export const showInterstitial: LevelRule = (level) => {
  if (level.layers.Complete) level.device.ads.showInterstitial()
}
