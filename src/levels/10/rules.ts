// The king of the fish takes balls to his bar, and spits where he looks. Each hit drives him further out of his basin.
import { BaseballBallCharge, boundfish, GoLeft, piranhaboss, TiledGrassPlatform } from '../../kinds/index.ts'
import { Z } from '../../kinds/shape.ts'
import { isBossBeaten, shotHurtsBoss } from '../../rules/foes/boss-fight.ts'
import { fire, SHOT_SPEED } from '../../rules/foes/fire.ts'
import type { LevelRule } from '../../rules/level.ts'
import { hurts } from '../../rules/player/life-bar-damage.ts'
import { vanishesAt } from '../../rules/vanishes.ts'
import { mud, smith } from './kinds.ts'

const MOUTH = 50

/** How he glows, by the number of hits. */
const GLOW = [0xffffff, 0xffdfd0, 0xffc4ac, 0xffaa88, 0xff9064]
/** Where the rails end that he leaps under, how much further he comes with every hit, and how much faster. */
const OUT = 1258
const FURTHER = 55
const FASTER = 15

/** The thistle's last size, and how much it grows in a step. */
const GROWN = 0.72
const GROWTH = 1.015
/** It spits as its jaws snap shut. */
const SNAP = 6

/** So many seconds after the last throw new balls lie where she dived in. */
const SUPPLY = 1
const SHORE = [1320, 1430, 1540]
const THROWN = 'thrown'
/** The right end of his basin: what lies beyond is far away. */
const BASIN = 1720

export const shotHitsKing = shotHurtsBoss(boundfish)

const kingSpits: LevelRule = (level) => {
  const [king] = level.which(boundfish, ({ frame }) => frame === 0)
  if (!king || !level.once()) return
  level.scale(fire(level, king, mud, king.flip ? SHOT_SPEED : -SHOT_SPEED, MOUTH), 1 / 10)
}

const kingComesOut: LevelRule = (level) => {
  for (const king of level.all(boundfish)) {
    king.tint = GLOW[level.bossHits] ?? king.tint
    if (king.body) king.body.maxSpeed = king.body.values.maxSpeed + level.bossHits * FASTER
  }
  // his is the last one of the layout
  const end = level.all(GoLeft).at(-1)
  if (end) level.place(end, OUT + level.bossHits * FURTHER, end.y)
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

/** Over the heads of all who stand: the king wants to be jumped, his heir wants patience. */
const heirSpits: LevelRule = (level) => {
  const [heir] = level.which(piranhaboss, ({ frame, scaleX }) => frame === SNAP && scaleX >= GROWN)
  if (heir && level.once()) level.scale(fire(level, heir, mud, -SHOT_SPEED, -20), 1 / 10)
}

/** Whoever has thrown her last ball needn't go for others. */
const ballsComeBack: LevelRule = (level) => {
  if (level.Ammo) level.timers[THROWN] = 0
  const isSpent = (level.timers[THROWN] ?? 0) > SUPPLY && level.all(BaseballBallCharge).every(({ x }) => x > BASIN)
  if (isSpent) for (const x of SHORE) level.create(BaseballBallCharge, x, 590).z = Z.pickup
}

const smithStrikes: LevelRule = (level) => {
  if (isBossBeaten(level)) for (const giant of level.all(smith)) giant.animation = 1
}

export const rules: readonly LevelRule[] = [
  kingSpits,
  kingComesOut,
  thistleInherits,
  heirSpits,
  ballsComeBack,
  smithStrikes,
  vanishesAt(mud, TiledGrassPlatform),
  hurts(mud),
]
