// Balls that lie about.
import { type Thing, touch } from '../../engine/thing.ts'
import { BaseballBall, BaseballBallCharge, bosslife, Player, PlayerHitBox } from '../../kinds/index.ts'
import type { Level, LevelRule } from '../level.ts'
import { isMoving, isOnFloor } from '../player/player-body.ts'
import { showAmmo } from '../player/player-shot.ts'

export const takeAmmo: LevelRule = (level) => {
  const hit = level.contact(Player, BaseballBallCharge)
  if (!hit) return
  level.Ammo += hit.b.length
  level.remove(hit.b)
  showAmmo(level)
}

/** So far beside her balls come back: near, and yet she has to move. */
const BESIDE = 90
/** How much room one takes. */
const ROOM = 30
/** Seconds since she had a ball, or one was in the air. Whoever never had any misses none. */
const EMPTY = 'empty hand'
const PATIENCE = 8

/**
 * In front of a boss nobody runs out of balls: when the last one has flown and none lies about, they come back beside her.
 * And whatever the place looks like: whoever has had an empty hand for long has a ball in it with her next step.
 */
export const ballsComeBack: LevelRule = (level) => {
  if (level.Ammo || level.first(BaseballBall)) level.timers[EMPTY] = 0
  const since = level.timers[EMPTY]
  const [hero] = level.which(PlayerHitBox, isOnFloor)
  if (!since || !hero || !level.which(bosslife, ({ width }) => width > 0).length) return
  const isSeen = (thing: Thing) => level.away(thing) < 1
  const boss = level.things.find((thing) => thing.is.role === 'boss' && isSeen(thing))
  // nor does she get them while he walks over her
  if (!boss || touch(boss, hero)) return
  // of who never moves, only her side counts
  const isNear = (ball: Thing) => isSeen(ball) && (!!boss.body || ball.x < boss.x === hero.x < boss.x)
  const lying = level.which(BaseballBallCharge, isNear)
  const isLate = since > PATIENCE && isMoving(hero)
  if (lying.length && !isLate) return
  // it is the one that came last: that may lie out of her reach
  if (isLate) level.remove(lying.slice(-1))
  const middle = (hero.left + hero.right) / 2
  const beside = [middle - BESIDE, middle + BESIDE]
  for (const x of isLate ? [middle] : beside.filter((x) => isFree(level, hero, x))) {
    const ball = level.create(BaseballBallCharge, x, hero.y)
    ball.z = ball.is.z
  }
}

/** Is there ground on a level with her, and nothing in the way to it? */
function isFree({ things }: Level, { x: from, top, bottom }: Thing, x: number) {
  const ground = { left: x - ROOM, right: x + ROOM, top: bottom, bottom }
  const way = { left: Math.min(x - ROOM, from), right: Math.max(x + ROOM, from), top, bottom: bottom - 1 }
  const isFloor = (thing: Thing) => thing.solid && !thing.loose && touch(thing, ground)
  const isInTheWay = (thing: Thing) =>
    (thing.solid === 'all' || thing.is.role === 'foe' || thing.is.role === 'fire') && touch(thing, way)
  return things.some(isFloor) && !things.some(isInTheWay)
}
