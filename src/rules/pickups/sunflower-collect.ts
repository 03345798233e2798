// Sunflowers are eaten and counted.
import { Player, SUNFLOWERCOUNT, sunflower } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'

export const eatSunflower: LevelRule = (level) => {
  const hit = level.contact(Player, sunflower)
  if (!hit || !level.once()) return
  level.remove(hit.b)
  level.Sunflowers++
  level.Score += 50
  level.device.play('bite-cartoon-style.mp3', 40)
}

export const showSunflowers: LevelRule = (level) => {
  for (const text of level.all(SUNFLOWERCOUNT)) text.text = `${level.Sunflowers}`
}
