// The last boss holds a piece of every world. When he has fallen they are the bridge to the portal, and then they fly home.
import { bosslife, chain, killgground, PlayerHitBox, skeleton } from '../../kinds/index.ts'
import type { SoundName } from '../../resources.ts'
import { BOSS_HIT } from '../../rules/foes/boss-fight.ts'
import type { Level, LevelRule } from '../../rules/level.ts'
import { breach, bridge, morning, piece } from './kinds.ts'

const KEGS = 3
/** By the number of kegs that have burst: how light the hall is, and how he glows. */
const HALL = [0xb4bfdc, 0xcdd4e6, 0xe6e9f2, 0xffffff]
const GLOW = [0xffffff, 0xffd6c4, 0xffae98]
/** By how much faster he shoots after each. */
const ANGER = 0.45

/** What hangs on a chain has lost its colours. */
const STOLEN = 0x8794b4
const FREE = 0xffffff
/** So begins the tune of the title: one note for each piece. */
const NOTES = ['bell-a', 'bell-d', 'bell-f', 'bell-e', 'bell-d', 'bell-b', 'bell-d'] satisfies SoundName[]

/** Where the bridge lies, and how the pieces come down: one after the other, slower and slower, when she looks. */
const BRIDGE = 640
const PAUSE = 0.12
const HASTE = 6
const SLOWEST = 60
const FALL = 'fall'

/** Opacity a step with which the hull opens. */
const DAWN = 3
/** Steps between two pieces that fly home; how each gathers speed, up to so many pixels a step, and how steeply it climbs. */
const FAREWELL = 9
const LIFT = 0.06
const FASTEST = 4
const STEEP = 0.6

const bursts = (level: Level) => KEGS - Math.max(0, level.first(bosslife)?.width ?? 0) / BOSS_HIT
const isOver = (level: Level) => bursts(level) === KEGS

/** Each keg tears holes into the hull, wherever she is, and snaps some of the chains. */
const hallTrembles: LevelRule = (level) => {
  const burst = Math.floor(bursts(level))
  level.look.tint = HALL[burst] ?? FREE
  for (const lord of level.all(skeleton)) {
    lord.tint = GLOW[burst] ?? FREE
    lord.animationSpeed = 1 + burst * ANGER
  }
  // one half of them with the first keg, one with the second
  level.all(breach).forEach((crack, i) => {
    if (i % 2 < burst) crack.animation = 1
  })
  const kept = Math.ceil(level.all(piece).length * (1 - burst / KEGS))
  level.remove(level.all(chain).slice(0, -kept || undefined))
}

const hullOpens: LevelRule = (level) => {
  if (!isOver(level)) return
  level.all(morning).forEach((sky, i) => {
    if (!sky.visible) sky.opacity = 0
    sky.visible = true
    level.fade(sky, DAWN)
    level.place(sky, level.cameraX + (i - 1) * (sky.right - sky.left), level.cameraY)
  })
}

/** Whoever runs ahead of the pieces doesn't fall either, nor does a winner fall into what is left of the storm. */
const bridgeStands: LevelRule = (level) => {
  if (!isOver(level) || !level.once()) return
  const floors = level.all(bridge)
  for (const floor of floors) level.place(floor, floor.x, BRIDGE + floor.height / 2)
  for (const storm of level.all(killgground))
    if (floors.some((floor) => storm.left < floor.right)) storm.visible = false
}

const piecesComeDown: LevelRule = (level) => {
  const pieces = level.all(piece)
  const isWatched = pieces.some((one) => level.away(one) < 1)
  if (!isOver(level) || !isWatched || level.layers.Complete) return
  const since = level.timer(FALL)
  pieces.forEach((one, i) => {
    const way = BRIDGE - one.y
    if (way > 0 && since > i * PAUSE) level.push(one, 0, Math.min(way * 60, Math.max(SLOWEST, way * HASTE)))
  })
}

/** Her steps give each piece its colours back. */
const piecesWake: LevelRule = (level) => {
  const hero = level.first(PlayerHitBox)
  if (!hero) return
  for (const [i, one] of level.all(piece).entries()) {
    if (level.isStart) one.tint = STOLEN
    const note = NOTES[i]
    const isUnderHer = hero.x > one.left && hero.x < one.right && Math.abs(hero.bottom - one.top) < 1
    if (!isUnderHer || one.tint === FREE || !note) continue
    one.tint = FREE
    level.device.play(note, 100)
  }
}

/** Up and past whoever stands at the portal, the nearest first. */
const piecesFlyHome: LevelRule = (level) => {
  if (!level.layers.Complete) return
  if (level.once()) level.device.play('crowd-cheering.wav', 100)
  const pieces = level.all(piece)
  pieces.forEach((one, i) => {
    const steps = level.time - level.wonAt - (pieces.length - i) * FAREWELL
    if (steps <= 0) return
    one.tint = FREE
    const way = Math.min(FASTEST, steps * LIFT)
    level.place(one, one.x - way, one.y - way * STEEP)
  })
}

/** Nothing but the notes of the pieces is heard until she is at the portal. */
const silenceFalls: LevelRule = (level) => {
  if (!isOver(level) || level.layers.Complete || level.layers.Menu) return
  if (level.once()) level.device.stop(level.settings.ResumeChannel)
}

/** There the tune goes on. */
const tuneComesHome: LevelRule = (level) => {
  if (!level.layers.Complete) return
  if (level.once()) level.device.loop('happy-8bit-loop-01.mp3', 70, level.settings.ResumeChannel)
}

export const ending: readonly LevelRule[] = [
  hallTrembles,
  hullOpens,
  bridgeStands,
  piecesComeDown,
  piecesWake,
  piecesFlyHome,
  silenceFalls,
  tuneComesHome,
]
