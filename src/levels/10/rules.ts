// The king of the fish takes balls to his bar, and spits where he looks.
import { bosslife, boundfish } from '../../kinds/index.ts'
import { shotHurtsBoss } from '../../rules/foes/boss-fight.ts'
import { fire } from '../../rules/foes/fire.ts'
import type { LevelRule } from '../../rules/level.ts'
import { hurts } from '../../rules/player/life-bar-damage.ts'
import { NewObject10, smith } from './kinds.ts'

const SPEED = 690
const MOUTH = 50

export const shotHitsKing = shotHurtsBoss(boundfish)

const kingSpits: LevelRule = (level) => {
  const [king] = level.which(boundfish, ({ frame }) => frame === 0)
  if (!king || !level.once()) return
  level.scale(fire(level, king, NewObject10, king.flip ? SPEED : -SPEED, MOUTH), 1 / 10)
}

const smithStrikes: LevelRule = (level) => {
  if (level.all(bosslife).some(({ width }) => width <= 0)) for (const giant of level.all(smith)) giant.animation = 1
}

export const rules: readonly LevelRule[] = [kingSpits, smithStrikes, hurts(NewObject10)]
