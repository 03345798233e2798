// The king of the fish takes balls to his bar, and spits where he looks.
import { bosslife, boundfish, piranhaboss } from '../../kinds/index.ts'
import { shotHurtsBoss } from '../../rules/foes/boss-fight.ts'
import { fire } from '../../rules/foes/fire.ts'
import type { LevelRule } from '../../rules/level.ts'
import { hurts } from '../../rules/player/life-bar-damage.ts'
import { NewObject10, smith } from './kinds.ts'

const SPEED = 690
const MOUTH = 50

/** The thistle's last size, and how much it grows in a step. */
const GROWN = 0.85
const GROWTH = 1.015

export const shotHitsKing = shotHurtsBoss(boundfish)

const kingSpits: LevelRule = (level) => {
  const [king] = level.which(boundfish, ({ frame }) => frame === 0)
  if (!king || !level.once()) return
  level.scale(fire(level, king, NewObject10, king.flip ? SPEED : -SPEED, MOUTH), 1 / 10)
}

/** Who stomps the king has not won yet: the thistle, who shares his bar, grows into his place. */
const thistleInherits: LevelRule = (level) => {
  if (level.first(boundfish)) return
  for (const thistle of level.all(piranhaboss)) {
    if (thistle.scaleX >= GROWN) continue
    const { x, y, bottom } = thistle
    level.scale(thistle, GROWTH)
    level.place(thistle, x, y + bottom - thistle.bottom)
  }
}

const smithStrikes: LevelRule = (level) => {
  if (level.all(bosslife).some(({ width }) => width <= 0)) for (const giant of level.all(smith)) giant.animation = 1
}

export const rules: readonly LevelRule[] = [kingSpits, thistleInherits, smithStrikes, hurts(NewObject10)]
