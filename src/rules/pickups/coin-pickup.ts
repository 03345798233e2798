// A coin that is taken rises and fades. It counts as taken as soon as its opacity is less than 255.
import { Coin, PlayerHitBox, Score } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'

export const takeCoins: LevelRule = (level) => {
  const coins = level.contact(PlayerHitBox, Coin)?.b.filter(({ opacity }) => opacity === 255)
  if (!coins?.length) return
  for (const coin of coins) coin.opacity = 254
  level.device.play('coin.wav', 100)
  level.Score += 100
}

export const fadeCoins: LevelRule = (level) => {
  for (const coin of level.all(Coin)) {
    if (coin.opacity === 255) continue
    level.fade(coin, -255 * level.seconds)
    level.push(coin, 0, -30)
  }
}

export const removeCoins: LevelRule = (level) => {
  level.remove(level.which(Coin, ({ opacity }) => opacity === 0))
}

export const showScore: LevelRule = (level) => {
  for (const text of level.all(Score)) text.text = `x ${level.Score}`
}
