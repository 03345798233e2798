// Balls to pick up, and those that come back to a player who needs them for a boss.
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

/** Pixels from the player at which balls come back: near, but she has to move. */
const BESIDE = 90
/** Pixels to either side that a ball needs on the ground. */
const ROOM = 30
/** The timer of seconds without a ball in the player's hand or in the air. It starts after her first ball. */
const EMPTY = 'empty hand'
/** Seconds after which she gets a ball wherever others lie. */
const PATIENCE = 8

/**
 * Two balls come back beside a player who has thrown her last one at a boss, if no other lies near. One that lies near
 * may still be out of reach. So after a while without a ball she has one in her hand with her next step.
 */
export const ballsComeBack: LevelRule = (level) => {
  if (level.Ammo || level.first(BaseballBall)) level.timers[EMPTY] = 0
  const since = level.timers[EMPTY]
  const [hero] = level.which(PlayerHitBox, isOnFloor)
  if (!since || !hero || !level.which(bosslife, ({ width }) => width > 0).length) return
  const isSeen = (thing: Thing) => level.away(thing) < 1
  const boss = level.things.find((thing) => thing.is.role === 'boss' && isSeen(thing))
  // none while he walks over her
  if (!boss || touch(boss, hero)) return
  // of a boss without a body, who never moves, only balls on her side count
  const isNear = (ball: Thing) => isSeen(ball) && (!!boss.body || ball.x < boss.x === hero.x < boss.x)
  const lying = level.which(BaseballBallCharge, isNear)
  const isLate = since > PATIENCE && isMoving(hero)
  if (lying.length && !isLate) return
  // the new ball replaces the one that came last
  if (isLate) level.remove(lying.slice(-1))
  const middle = (hero.left + hero.right) / 2
  const beside = [middle - BESIDE, middle + BESIDE]
  for (const x of isLate ? [middle] : beside.filter((x) => isFree(level, hero, x))) {
    const ball = level.create(BaseballBallCharge, x, hero.y)
    ball.z = ball.is.z
  }
}

/** Whether there is ground at x on which the player can walk to a ball. */
function isFree({ things }: Level, { x: from, top, bottom }: Thing, x: number) {
  const ground = { left: x - ROOM, right: x + ROOM, top: bottom, bottom }
  const way = { left: Math.min(x - ROOM, from), right: Math.max(x + ROOM, from), top, bottom: bottom - 1 }
  const isFloor = (thing: Thing) => thing.solid && !thing.loose && touch(thing, ground)
  const isInTheWay = (thing: Thing) =>
    (thing.solid === 'all' || thing.is.role === 'foe' || thing.is.role === 'fire') && touch(thing, way)
  return things.some(isFloor) && !things.some(isInTheWay)
}
