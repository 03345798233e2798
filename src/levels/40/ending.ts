// The last boss has stolen a piece of every world. When he has fallen, the pieces are the player's bridge to the
// portal, and then they fly home.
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
/** Pixels a second at which the view moves from one lookout to the other. */
const GLIDE = 160
/** Pixels from the middle of the view within which the player stays. */
const ASIDE = 580
/** Pixels to the left of the middle within which the player stays. They shrink to 0 when the hull opens. */
const LEFT = 220

/** The tint of a piece that hangs on its chain. */
const STOLEN = 0x8794b4
const FREE = 0xffffff
/** The length of a piece in the bridge, in pixels. */
const LENGTH = 2 * piece.box[2]
/** Seconds from one piece to the next when they come down. */
const PAUSE = 0.12
/** Pixels a second that a piece comes down for each pixel that is left of its way: so it gets slower and slower. */
const HASTE = 6
/** Pixels a second that a piece comes down at least. */
const SLOWEST = 60
const FALL = 'fall'
/** Seconds from the boss's defeat until the hull opens. */
const AGONY = 0.65
/** The kinds that are removed with the hull. */
const HULL = [
  ...[TiledCastlePlatform2, TiledGrassPlatform2, Jumpthru, MovingPlatform, net, hurdle, rack, scaffold, breach],
  ...[shadow, dummy, scenery, eyes, enterbackground, godoor, ROPE, SlimeWalk, Fly, Coin, LifeHeart, BaseballBallCharge],
]

/** Opacity that the morning sky gains in a step. */
const DAWN = 3
/** Steps from one piece to the next when they fly home. */
const FAREWELL = 9
/** Pixels a step by which a piece gets faster on each step. */
const LIFT = 0.06
/** The highest speed of a piece to the left, in pixels a step. */
const FASTEST = 4
/** Pixels that a piece climbs for each pixel to the left. */
const STEEP = 0.6

/** Seconds since the boss was beaten; before that 0. */
const sinceFall = (level: Level) => (isBossBeaten(level) ? level.timer(FALL) : 0)
/** Seconds since the hull began to open; before that less than 0. */
const sinceDawn = (level: Level) => sinceFall(level) - AGONY

/** Each keg makes the hall lighter, tears holes into the hull and removes some of the chains. */
const hallTrembles: LevelRule = (level) => {
  const burst = level.bossHits
  level.look.tint = LIGHT[burst] ?? FREE
  // one half of the cracks with the first keg, the other half with the second
  level.all(breach).forEach((crack, i) => {
    if (i % 2 < burst) crack.animation = 1
  })
  const kept = Math.ceil(level.all(piece).length * (1 - burst / KEGS))
  level.remove(level.all(chain).slice(0, -kept || undefined))
}

/** In the hall the view stands still and shows all of it. When the hull opens, the view moves on toward the portal. */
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

/** The bridge carries the player as soon as the boss is beaten, even where no piece has come down yet. */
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
    // the part of its way that a piece makes in a second: down, to the side and to its full size
    const part = Math.min(60, Math.max(SLOWEST / way, HASTE))
    level.push(one, (floor.right - (i + 0.5) * LENGTH - one.x) * part, way * part)
    level.scale(one, 1 + ((1 / one.scaleX - 1) * part) / 60)
  })
}

/** A piece plays a note and gets its colours back when the player steps on it. */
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

/** The pieces fly up and past the player at the portal, the nearest one first. */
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

/** Stops the music until the player is at the portal, for the notes of the pieces. It also stops that after a pause. */
const silenceFalls = always((level) => {
  const isQuiet = isBossBeaten(level) && !level.layers.Complete && !level.layers.Menu
  if (isQuiet && level.once()) level.device.stop(level.settings.ResumeChannel)
})

/** At the portal there is music again. */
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
