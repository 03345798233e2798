// Rules that several menus share.
import { Key } from '../engine/input.ts'
import type { Rule } from '../engine/world.ts'
import { RewardedVideoAdUnitId } from '../settings.ts'
import { flec, videodd } from './kinds.ts'

export const playMenuTune: Rule = (world) => {
  if (world.isStart) world.device.loop('happy-8bit-loop-01.mp3', 25, 'music3')
}

/** Leaves the menu when the pointer is on the arrow back, or when Escape is pressed. */
export const goBack: Rule = (world) => {
  const isAsked = world.key(Key.Pause) && world.once() && !world.isStart
  if (isAsked || world.over(flec).length) world.nextScene = 'Start Menu'
}

export const offerVideo: Rule = (world) => {
  if (world.isStart) for (const button of world.all(videodd)) button.visible = RewardedVideoAdUnitId !== ''
  if (world.over(videodd).length && world.once()) world.device.ads.showRewardedVideo()
}
