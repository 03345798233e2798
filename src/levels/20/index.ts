// The shooting gallery: the prize is at the top.
import {
  BaseballBall,
  bosslife,
  bossprotector,
  enterbackground,
  gobackground,
  Ladder,
  MovingPlatform,
  Player,
  piranha,
  piranha2,
  piranha3,
} from '../../kinds/index.ts'
import { frames, loop } from '../../kinds/shape.ts'
import type { SoundName } from '../../resources.ts'
import { BOSS_HIT, hurtBoss } from '../../rules/foes/boss-fight.ts'
import type { LevelRule } from '../../rules/level.ts'
import { stops } from '../../rules/player/shot-hits.ts'
import type { LevelParts } from '../scene.ts'
import { boothRoof, chute, lanterns, shutter, target, tinDuck } from './kinds.ts'

/** The notes of the bells in the booth, one for every hit except the last. */
const TUNE = ['bell-a', 'bell-b', 'bell-d', 'bell-a', 'bell-b', 'bell-d', 'bell-b', 'bell-e'] satisfies SoundName[]
/** Seconds for which the target pulls a face after a hit. */
const OUCH = 0.9
const CLOCK = 'ouch'

/** The y of a shutter after 0, 1, 2 and 3 hits from its side. */
const HANGS = [116, 132, 148, 208] as const
/** The animation of a shutter that is shut. */
const SHUT = 3
/** Pixels that a shutter drops in a step. */
const DROPS = 12
/** Pixels that a shutter rises in a step. */
const RISES = 2

const shotHitsTarget: LevelRule = (level) => {
  const hit = level.contact(BaseballBall, target)
  if (!hit || !level.once()) return
  level.remove(hit.a)
  hurtBoss(level)
  const left = Math.ceil((level.first(bosslife)?.width ?? 0) / BOSS_HIT)
  const note = TUNE[TUNE.length - left]
  if (note) level.device.play(note, 100)
  for (const one of hit.b) one.animation = 1
  level.timers[CLOCK] = 0
  const shutters = level.all(shutter)
  const [here, there] = (hit.a[0]?.vx ?? 0) > 0 ? shutters : shutters.toReversed()
  if (!here || !there || ++here.animation < SHUT) return
  there.animation = 0
  level.device.play('landslide', 70)
}

const shuttersSlide: LevelRule = (level) => {
  for (const one of level.all(shutter)) {
    const way = (HANGS[one.animation] ?? 0) - one.y
    level.place(one, one.x, one.y + Math.max(-RISES, Math.min(DROPS, way)))
  }
}

/** The last frame of the flowers on the counters. They swell with it, and then they spit. */
const BREATH = 4
/** The factor by which a flower swells in a step. */
const SWELLS = 1.006

const flowersSwell: LevelRule = (level) => {
  for (const one of level.all(piranha3)) level.scale(one, one.frame === BREATH ? SWELLS : 1 / one.scaleX)
}

/** The frame with which the flowers rest. */
const RESTING = 2

/** The flowers don't spit at a player behind a shut shutter, because their shots would fly through it. */
const flowersRest: LevelRule = (level) => {
  const [left, right] = level.all(shutter)
  const hero = level.first(Player)
  if (!left || !right || !hero) return
  const near = hero.x < (left.x + right.x) / 2 ? left : right
  if (near.animation === SHUT) for (const one of level.all(piranha3)) one.frame = RESTING
}

const shutterStops = stops(shutter)

const targetDozesOff: LevelRule = (level) => {
  if (level.timer(CLOCK) > OUCH) for (const one of level.all(target)) one.animation = 0
}

/** The moving platforms are tin ducks here. Their second animation looks to the right. */
const ducksLookAhead: LevelRule = (level) => {
  for (const duck of level.all(MovingPlatform)) duck.animation = duck.forceX > 0 ? 1 : 0
}

/** Seconds for which the chute shakes and drips. */
const SPILLS = 0.8
const DUCT = 'chute'

/** A player who has fallen off a duck comes out of the chute. A bell rings, as for every duck that is hit. */
const chuteShakes: LevelRule = (level) => {
  if (level.contact(Player, gobackground) && level.once()) {
    level.device.play('bell-a', 100)
    level.timers[DUCT] = 0
  }
  for (const one of level.all(chute)) one.animation = level.timer(DUCT) < SPILLS ? 1 : 0
}

/** When the target has fallen, the tin ducks fall over and the lanterns light up, one after the other. */
const fairWakes: LevelRule = (level) => {
  if (level.time % 7 || level.first(target)) return
  for (const kind of [tinDuck, lanterns]) {
    const next = level.all(kind).find(({ animation }) => animation === 0)
    if (next) next.animation = 1
  }
}

export default {
  look: { backdrop: 'worlds/4/gallery', pictures: { MovingPlatform: 'rideDuck', bossprotector: 'blind' } },
  settings: {
    CameraMode: 'FollowBoth',
    HiddenAtStart: [Ladder],
    BossFalls: [target, boothRoof, bossprotector, shutter, piranha, piranha2, piranha3],
  },
  kinds: [
    // there are two here: the second one spits only when the first is gone. In their last frame they swell
    [piranha3, { needs: undefined, animations: frames(0.4, 0.6, 0.8, 0.6, 1) }],
    [MovingPlatform, { animations: [...loop(4, 0.2), ...loop(4, 0.2)] }],
    // as wide as the painted waves, to catch a player who falls off a duck
    [enterbackground, { picture: '', box: [-595, -10, 595, 0] }],
  ],
  rules: [
    shutterStops,
    shotHitsTarget,
    shuttersSlide,
    flowersSwell,
    flowersRest,
    targetDozesOff,
    ducksLookAhead,
    chuteShakes,
    fairWakes,
  ],
} satisfies LevelParts
