// The level's tune.
import type { LevelRule } from '../level.ts'

export const startMusic: LevelRule = (level) => {
  const { MusicTrack, MusicVolume } = level.settings
  if (level.isStart && MusicTrack) level.device.loop(MusicTrack, MusicVolume, 'sound1')
}
