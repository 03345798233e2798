// Balls that lie about.
import { type Thing, touch } from '../../engine/thing.ts'
import { BaseballBall, BaseballBallCharge, bosslife, Player, PlayerHitBox } from '../../kinds/index.ts'
import type { Level, LevelRule } from '../level.ts'
import { isClimbing, isOnFloor } from '../player/player-body.ts'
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

/** In front of a boss nobody runs out of balls: when the last one has flown and none lies about, they come back to her. */
export const ballsComeBack: LevelRule = (level) => {
  if (level.Ammo || level.first(BaseballBall) || !level.which(bosslife, ({ width }) => width > 0).length) return
  const [hero] = level.which(PlayerHitBox, (body) => isOnFloor(body) || isClimbing(body))
  if (!hero || liesAbout(level, hero)) return
  // nor does she get them while he walks over her
  if (level.things.some((thing) => thing.is.role === 'boss' && touch(thing, hero))) return
  const middle = (hero.left + hero.right) / 2
  const drop = floorBelow(level, hero) - hero.bottom
  if (drop > level.height) return
  const landed = { top: hero.top + drop, bottom: hero.bottom + drop, body: hero.body }
  const places = [middle - BESIDE, middle + BESIDE].filter((x) => isFree(level, landed, x))
  for (const x of places.length ? places : [middle]) {
    const ball = level.create(BaseballBallCharge, x, hero.y + drop)
    ball.z = ball.is.z
  }
}

/** While he is in the picture, only what lies there counts, and on her side of who never moves. */
function liesAbout(level: Level, { x }: Thing) {
  const isSeen = (thing: Thing) => level.away(thing) < 1
  const boss = level.things.find((thing) => thing.is.role === 'boss' && isSeen(thing))
  if (!boss) return !!level.first(BaseballBallCharge)
  const isNear = (ball: Thing) => isSeen(ball) && (!!boss.body || ball.x < boss.x === x < boss.x)
  return level.which(BaseballBallCharge, isNear).length > 0
}

/** What she stands on, or would if she let go of a rope. */
function floorBelow({ things }: Level, { left, right, bottom }: Thing) {
  const below = things.filter(
    (thing) => thing.solid && thing.left < right && thing.right > left && thing.top > bottom - 1,
  )
  return Math.min(...below.map(({ top }) => top))
}

/** Is there ground on a level with her, and nothing in the way? */
function isFree(level: Level, { top, bottom, body }: Pick<Thing, 'top' | 'bottom' | 'body'>, x: number) {
  const near = level.things.filter(({ left, right }) => left < x + ROOM && right > x - ROOM)
  const isFloor = ({ solid, loose, ...floor }: Thing) => solid && !loose && Math.abs(floor.top - bottom) < 1
  const isInTheWay = ({ solid, is, ...other }: Thing) =>
    (solid === 'all' || is.role === 'foe' || is.role === 'fire') && other.top < bottom - 1 && other.bottom > top
  return !body?.ground?.loose && near.some(isFloor) && !near.some(isInTheWay)
}
