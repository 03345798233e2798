// Every hit on the slime knocks a gun port open; with the last one the ship sails.
import { BALL_SPEED, Player, SlimeWalk2 } from '../../kinds/index.ts'
import { isBossBeaten } from '../../rules/foes/boss-fight.ts'
import { encore, type LevelRule } from '../../rules/level.ts'
import { gunport, sail, slimeRing, slimeShadow, swell } from './kinds.ts'

/** The ship's speed, in pixels a step. */
const SPEED = 9
/** Seconds until the ship goes that fast. */
const GATHERING = 3
/** Half the height of the swell, in pixels. */
const SWELL = 5
/** Seconds from crest to crest. */
const PERIOD = 4.5
const CLOCK = 'sailing'
/** The slime's tint, by the number of hits. */
const GLOW = [0xffffff, 0xfff0e4, 0xffe0cc, 0xffd0b4, 0xffbe9c, 0xffac84] as const
/** Pixels above the floor at which the slime's shadow would have no width any more. */
const HIGH = 800

/** Seconds in which the ring closes. */
const CLOSING = 0.6
/** The same until the first hit: slower, so that the player understands the ring. */
const FIRST_CLOSING = 1.1
/** Part of its size by which the ring is wider at first. */
const WIDER = 1.2
/** Seconds that it stays shut: then it is time to throw. */
const SHUT = 0.2
/** Seconds by which a ball can be late and still hit. */
const LATE = 0.03
/** A player whose feet are more pixels than this above the slime's floor throws over the slime. */
const LOW = 40

/** Each hit opens a gun port and makes the slime glow more. There are as many ports as the slime takes hits. */
const portsOpen: LevelRule = (level) => {
  for (const port of level.all(gunport).slice(0, level.bossHits)) port.animation = 1
  for (const slime of level.all(SlimeWalk2)) slime.tint = GLOW[level.bossHits] ?? 0xffffff
}

const shadowFollows: LevelRule = (level) => {
  const slime = level.first(SlimeWalk2)
  for (const shadow of level.all(slimeShadow)) {
    if (!slime) level.remove(shadow)
    else {
      level.place(shadow, slime.x, shadow.y)
      shadow.scaleX = 1 - (shadow.y - slime.bottom) / HIGH
    }
  }
}

/** A ring closes around the shadow: a ball that the player throws as it shuts hits the slime as it lands. */
const ringCloses: LevelRule = (level) => {
  const [slime, hero, ring] = [level.first(SlimeWalk2), level.first(Player), level.first(slimeRing)]
  if (!ring || !hero) return
  if (!slime?.body) return level.remove(ring)
  const { vx, vy, gravity, jumpSpeed } = slime.body
  // seconds until the slime lands, that a ball takes to get there, from landing to landing, and until it is time to throw
  const fall = (Math.sqrt(vy * vy + 2 * gravity * Math.max(0, ring.y - slime.bottom)) - vy) / gravity
  const flight = Math.abs(hero.x - slime.x - vx * fall) / BALL_SPEED
  const leap = (2 * jumpSpeed) / gravity
  const left = (fall - flight + LATE + 2 * leap) % leap
  const closing = level.bossHits ? CLOSING : FIRST_CLOSING
  // balls vanish at the edge of the picture
  const isInReach = level.away({ x: slime.x + vx * fall, y: ring.y }) < 1 && hero.bottom > ring.y - LOW
  ring.visible = level.Ammo > 0 && left < SHUT + closing && isInReach
  ring.animation = left < SHUT ? 1 : 0
  ring.scaleX = ring.scaleY = 1 + (Math.max(0, left - SHUT) / closing) * WIDER
  level.place(ring, slime.x, ring.y)
}

/** The ship stays where it is, and the backdrop goes by. */
const shipSails: LevelRule = (level) => {
  if (!isBossBeaten(level)) return
  const since = level.timer(CLOCK)
  const way = Math.min(1, since / GATHERING)
  for (const one of level.all(sail)) one.animation = 1
  for (const sea of level.all(swell)) sea.animationSpeed = 1 + way * 3
  level.look.from = (level.look.from ?? 0) + SPEED * way
  level.cameraY = level.height / 2 - SWELL * (1 - Math.cos((since / PERIOD) * 2 * Math.PI))
}

export const rules: readonly LevelRule[] = [portsOpen, shadowFollows, ringCloses, shipSails, encore(shipSails)]
