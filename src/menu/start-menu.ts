// "Start Menu": the title and its buttons, over a level that plays on behind them.
import type { Scene } from '../engine/game.ts'
import type { Kind } from '../engine/kind.ts'
import { readLayout } from '../engine/layout.ts'
import { legend } from '../levels/legend.ts'
import { furnishLevel } from '../levels/scene.ts'
import { levelName, settingsOf } from '../levels/themes.ts'
import { playRules } from '../rules/index.ts'
import { loadInterstitial, showInterstitial } from '../rules/level/interstitial-ad.ts'
import { levelStart } from '../rules/level/level-start.ts'
import { loadProgress } from '../rules/level/progress-store.ts'
import { always, Level, type LevelRule } from '../rules/level.ts'
import { placeSprite } from '../rules/player/player-body.ts'
import { DonationPageAddress } from '../settings.ts'
import { offerVideo, playMenuTune } from './common.ts'
import { donations, playbtn, QUIT, tutorial } from './kinds.ts'
import layoutText from './start-menu.txt?raw'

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
  level.device.ads.loadRewardedVideo()
  for (const button of level.all(donations)) button.visible = DonationPageAddress !== ''
}

const pressed = (button: Kind, act: (level: Level) => void) =>
  always((level) => {
    if (level.over(button).length && level.mouse && level.once()) act(level)
  })

const openMap: LevelRule = (level) => {
  level.nextScene = 'LEVELS'
}

const openMapByKey = always((level) => {
  if (level.input.confirm) openMap(level)
})

const rules: readonly LevelRule[] = [
  levelStart,
  startUp,
  loadProgress,
  pressed(playbtn, openMap),
  openMapByKey,
  loadInterstitial,
  showInterstitial,
  always(offerVideo),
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

const layout = readLayout(layoutText, 'src/menu/start-menu.txt', legend)

export const startMenu: Scene<Level> = {
  name: 'Start Menu',
  rules,
  start() {
    const level = new Level(settings)
    furnishLevel(level, layout)
    level.look = { theme: 'worlds/1', from: -1440, zoom: 2 }
    return level
  },
}
