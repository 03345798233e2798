// The king of the fish spits where he looks. Every hit makes him glow more, walk faster and hop higher.
import { boundfish, TiledGrassPlatform } from '../../kinds/index.ts'
import { isBossBeaten, shotHurtsBoss } from '../../rules/foes/boss-fight.ts'
import { fire, SHOT_SPEED } from '../../rules/foes/fire.ts'
import type { LevelRule } from '../../rules/level.ts'
import { hurts } from '../../rules/player/life-bar-damage.ts'
import { vanishesAt } from '../../rules/vanishes.ts'
import { mud, smith } from './kinds.ts'

/** Pixels from the king's origin down to his mouth. */
const MOUTH = 50

/** The king's tint, by the number of hits. */
const GLOW = [0xffffff, 0xffe8dd, 0xffd4c2, 0xffc0a6, 0xffae8d, 0xff9e78]
/** Pixels a second that he gets faster with every hit. */
const FASTER = 15
/** Part of his first hop's height that he hops higher with every hit. */
const HIGHER = 0.4

export const shotHitsKing = shotHurtsBoss(boundfish)

const kingSpits: LevelRule = (level) => {
  const [king] = level.which(boundfish, ({ frame }) => frame === 0)
  if (!king || !level.once()) return
  level.scale(fire(level, king, mud, king.flip ? SHOT_SPEED : -SHOT_SPEED, MOUTH), 1 / 10)
}

const kingRages: LevelRule = (level) => {
  for (const king of level.all(boundfish)) {
    king.tint = GLOW[level.bossHits] ?? king.tint
    const { body } = king
    if (!body) continue
    body.maxSpeed = body.values.maxSpeed + level.bossHits * FASTER
    // not within a hop: each has to last as long as his animation
    if (body.state !== 'floor') continue
    const higher = 1 + level.bossHits * HIGHER
    body.jumpSpeed = body.values.jumpSpeed * higher
    body.gravity = body.values.gravity * higher
  }
}

const smithStrikes: LevelRule = (level) => {
  if (isBossBeaten(level)) for (const giant of level.all(smith)) giant.animation = 1
}

export const rules: readonly LevelRule[] = [
  kingSpits,
  kingRages,
  smithStrikes,
  hurts(mud),
  vanishesAt(mud, TiledGrassPlatform),
]
