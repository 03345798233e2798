// "Start Menu": the title and its buttons, over a level that plays on behind them.
import type { Scene } from '../../engine/game.ts'
import type { Kind } from '../../engine/kind.ts'
import { readLayout } from '../../engine/layout.ts'
import { loadInterstitial, showInterstitial } from '../../frame/interstitial-ad.ts'
import { PlayerHitBox } from '../../frame/kinds.ts'
import { legend } from '../../frame/legend.ts'
import type { Level, LevelRule } from '../../frame/level.ts'
import { startLevel } from '../../frame/level-scene.ts'
import { placeSprite } from '../../frame/player-body.ts'
import { loadProgress } from '../../frame/progress-store.ts'
import { playRules } from '../../frame/rules.ts'
import { levelName, settingsOf } from '../../frame/settings.ts'
import { DonationPageAddress, RewardedVideoAdUnitId } from '../../settings.ts'
import { donations, playbtn, QUIT, tutorial, videodd } from './kinds.ts'
import buttonsText from './start-menu.txt?raw'
import { playMenuTune } from './tutorial.ts'

const settings = settingsOf(1, {
  LevelName: 'Start Menu',
  RestartLevelName: levelName(1),
  InterstitialOnCompletion: true,
  NextLevelName: 'LEVELS',
  MusicTrack: undefined,
  ResumeTrack: undefined,
  TouchAsMouse: true,
  CameraMode: 'Fixed',
})

const startUp: LevelRule = (level) => {
  if (!level.isStart) return
  for (const body of level.all(PlayerHitBox)) body.visible = false
  level.device.resize(1280, 720)
  level.touchIsMouse = true
  level.device.ads.loadRewardedVideo()
  // a button without its setting would lead nowhere
  for (const button of level.all(videodd)) button.visible = RewardedVideoAdUnitId !== ''
  for (const button of level.all(donations)) button.visible = DonationPageAddress !== ''
}

const readProgress: LevelRule = (level) => {
  if (level.isStart) loadProgress(level)
}

const pressed =
  (button: Kind, act: (level: Level) => void): LevelRule =>
  (level) => {
    if (level.over(button).length && level.mouse && level.once()) act(level)
  }

const showVideo: LevelRule = (level) => {
  if (level.over(videodd).length && level.once()) level.device.ads.showRewardedVideo()
}

const rules: readonly LevelRule[] = [
  startUp,
  readProgress,
  pressed(playbtn, (level) => {
    level.nextScene = 'LEVELS'
  }),
  loadInterstitial,
  showInterstitial,
  showVideo,
  placeSprite,
  playMenuTune,
  pressed(tutorial, (level) => {
    level.nextScene = 'Tutorial'
  }),
  pressed(QUIT, ({ device }) => device.quit()),
  // browsers open a page on a press only
  pressed(donations, ({ device }) => device.openPage(DonationPageAddress)),
  ...playRules,
]

const layout = readLayout(buttonsText, 'src/scenes/menu/start-menu.txt', legend)

export const startMenu: Scene<Level> = {
  name: 'Start Menu',
  rules,
  start: () => startLevel(settings, layout, { theme: 'world-1', from: 500, zoom: 2 }),
}
