// The last boss holds a piece of every world. When he has fallen they are the bridge to the portal, and then they fly home.
import {
  BaseballBallCharge,
  bosslife,
  bosslifeBack,
  Coin,
  chain,
  enterbackground,
  eyes,
  Fly,
  godoor,
  Jumpthru,
  killgground,
  LifeHeart,
  MovingPlatform,
  PlayerHitBox,
  portal,
  ROPE,
  SlimeWalk,
  scenery,
  TiledCastlePlatform2,
  TiledGrassPlatform2,
} from '../../kinds/index.ts'
import { TITLE_TUNE } from '../../resources.ts'
import { isBossBeaten } from '../../rules/foes/boss-fight.ts'
import { always, encore, type Level, type LevelRule } from '../../rules/level.ts'
import { breach, bridge, dummy, hurdle, lookout, morning, net, piece, rack, scaffold, shadow } from './kinds.ts'

const KEGS = 3
/** How light the hall is, by the number of kegs that have burst. */
const LIGHT = [0xb4bfdc, 0xcdd4e6, 0xe6e9f2, 0xffffff]
/** Pixels a second from one lookout to the other, and how far from the middle of the view she is at most. */
const GLIDE = 160
const ASIDE = 580
/** So far to the left of it she can only be as long as he lives. */
const LEFT = 220

/** What hangs on a chain has lost its colours. */
const STOLEN = 0x8794b4
const FREE = 0xffffff
/** Of each piece, once it lies in the bridge. */
const LENGTH = 2 * piece.box[2]
/** How the pieces come down, soon after he has begun to suffer: one after the other, slower and slower. */
const PAUSE = 0.12
const HASTE = 6
const SLOWEST = 60
const FALL = 'fall'
/** Seconds that he suffers before he bursts, and what then leaves with his hull. */
const AGONY = 0.65
const HULL = [
  ...[TiledCastlePlatform2, TiledGrassPlatform2, Jumpthru, MovingPlatform, net, hurdle, rack, scaffold, breach],
  ...[shadow, dummy, scenery, eyes, enterbackground, godoor, ROPE, SlimeWalk, Fly, Coin, LifeHeart, BaseballBallCharge],
]

/** Opacity a step with which the hull opens. */
const DAWN = 3
/** Steps between two pieces that fly home; how each gathers speed, up to so many pixels a step, and how steeply it climbs. */
const FAREWELL = 9
const LIFT = 0.06
const FASTEST = 4
const STEEP = 0.6

/** Seconds since he was beaten, and since the hull has begun to open. */
const sinceFall = (level: Level) => (isBossBeaten(level) ? level.timer(FALL) : 0)
const sinceDawn = (level: Level) => sinceFall(level) - AGONY

/** Each keg tears holes into the hull, wherever she is, and snaps some of the chains. */
const hallTrembles: LevelRule = (level) => {
  const burst = level.bossHits
  level.look.tint = LIGHT[burst] ?? FREE
  // one half of them with the first keg, one with the second
  level.all(breach).forEach((crack, i) => {
    if (i % 2 < burst) crack.animation = 1
  })
  const kept = Math.ceil(level.all(piece).length * (1 - burst / KEGS))
  level.remove(level.all(chain).slice(0, -kept || undefined))
}

/** In his hall the view stands still, and all of it is in the picture. When it opens, the view looks ahead to the portal. */
const seeWholeHall: LevelRule = (level) => {
  const [hall, way] = level.all(lookout)
  if (!hall || !way) return
  const glided = Math.max(0, sinceDawn(level)) * GLIDE
  const aside = Math.max(way.x, hall.x - glided) - level.cameraX
  const isThere = aside < ASIDE
  level.look.aside = isThere ? Math.max(-ASIDE, Math.min(aside, Math.max(0, LEFT - glided))) : 0
}

const hullOpens: LevelRule = (level) => {
  if (sinceDawn(level) < 0) return
  for (const kind of HULL) level.remove(level.all(kind))
  for (const bar of [...level.all(bosslife), ...level.all(bosslifeBack)]) level.fade(bar, -DAWN)
  const { cameraX, cameraY, look } = level
  level.all(morning).forEach((sky, i) => {
    if (!sky.visible) sky.opacity = 0
    sky.visible = true
    level.fade(sky, DAWN)
    level.place(sky, cameraX + (look.aside ?? 0) + (i - 1) * (sky.right - sky.left), cameraY)
  })
}

/** Whoever runs ahead of the pieces doesn't fall either, nor does a winner fall anywhere else. */
const bridgeStands: LevelRule = (level) => {
  const [goal] = level.all(portal)
  if (!goal || !isBossBeaten(level) || !level.once()) return
  for (const floor of level.all(bridge)) level.place(floor, floor.x, goal.bottom + floor.height / 2)
  for (const storm of level.all(killgground)) storm.visible = false
}

const piecesComeDown: LevelRule = (level) => {
  const [floor] = level.all(bridge)
  if (!floor) return
  level.all(piece).forEach((one, i) => {
    const way = floor.top - one.y
    if (way <= 0 || sinceFall(level) <= (i + 3) * PAUSE) return
    // of its way aside and to its full size each makes the same part as of its way down
    const part = Math.min(60, Math.max(SLOWEST / way, HASTE))
    level.push(one, (floor.right - (i + 0.5) * LENGTH - one.x) * part, way * part)
    level.scale(one, 1 + ((1 / one.scaleX - 1) * part) / 60)
  })
}

/** Her steps give each piece its colours back. */
const piecesWake: LevelRule = (level) => {
  const hero = level.first(PlayerHitBox)
  if (!hero) return
  for (const [i, one] of level.all(piece).entries()) {
    if (level.isStart) one.tint = STOLEN
    const note = TITLE_TUNE[i]
    const isUnderHer =
      isBossBeaten(level) && hero.x > one.left && hero.x < one.right && Math.abs(hero.bottom - one.top) < 1
    if (!isUnderHer || one.tint === FREE || !note) continue
    one.tint = FREE
    level.device.play(note, 100)
  }
}

/** Up and past whoever stands at the portal, the nearest first. */
const piecesFlyHome = encore((level) => {
  if (level.once()) level.device.play('crowd-cheering.wav', 100)
  const pieces = level.all(piece)
  pieces.forEach((one, i) => {
    const steps = level.time - level.wonAt - (pieces.length - i) * FAREWELL
    if (steps <= 0) return
    one.tint = FREE
    const way = Math.min(FASTEST, steps * LIFT)
    level.place(one, one.x - way, one.y - way * STEEP)
  })
})

/** Nothing but the notes of the pieces is heard until she is at the portal. A pause ends with music: that stops anew. */
const silenceFalls = always((level) => {
  const isQuiet = isBossBeaten(level) && !level.layers.Complete && !level.layers.Menu
  if (isQuiet && level.once()) level.device.stop(level.settings.ResumeChannel)
})

/** There the tune goes on. */
const tuneComesHome = encore((level) => {
  if (level.once()) level.device.loop('happy-8bit-loop-01.mp3', 70, level.settings.ResumeChannel)
})

export const ending: readonly LevelRule[] = [
  hallTrembles,
  seeWholeHall,
  hullOpens,
  bridgeStands,
  piecesComeDown,
  piecesWake,
  piecesFlyHome,
  silenceFalls,
  tuneComesHome,
]
