// It snows, and the snow lies on invisible ground: deeper with every flake. Where it is deepest, a lump falls off when
// the player lands on it.
import { fitBox, type Thing, touch } from '../../engine/thing.ts'
import { Player, PlayerHitBox, skeleton } from '../../kinds/index.ts'
import { Z } from '../../kinds/shape.ts'
import type { Level, LevelRule } from '../../rules/level.ts'
import { drift, flake, snowbird } from './kinds.ts'

/** Pixels to both sides of the view's middle in which flakes fall. A wider view adds its margin. */
const REACH = 860
/** There is one flake for so many pixels of this width. */
const APART = 14.4
/** Pixels a second that flakes fall, by their frame. Those with the last two frames fall in front of everything. */
const FALL = [46, 62, 96, 78]
const WIND = 22
const NEAR = 60
/** The last frame of a drift. */
const DEEPEST = 5
/** The frame of a drift from which a lump has fallen. */
const TRODDEN = 2
/** The width of a lump in pixels. */
const LUMP = 76
/** Pixels a second at which a lump begins to fall. */
const SLIDE = 120

function fall(level: Level, one: Thing) {
  one.opacity = 255
  level.send(one, WIND, FALL[one.frame] ?? 0)
}

/** Scatters the flakes so that they reach the first drift one after the other. It is bare when the player comes. */
const snowBegins: LevelRule = (level) => {
  if (!level.isStart) return
  const wide = 2 * (REACH + level.input.margin)
  for (let i = 0; i < wide / APART; i++) {
    const one = level.create(flake, level.cameraX - wide / 2 + ((i * 629) % wide), (i * 259) % 720)
    one.frame = i % 7 === 6 ? 3 : i % 3
    if (one.frame > 1) one.z = NEAR
    fall(level, one)
  }
}

/** A flake that falls on a drift stays there and makes it deeper, unless the player stands on it. */
const snowLies: LevelRule = (level) => {
  const hit = level.contact(flake, drift)
  if (!hit) return
  const trodden = level.contact(PlayerHitBox, drift)?.b
  for (const one of hit.a) {
    const below = one.forceY && hit.b.find((snow) => !snow.forceY && touch(one, snow))
    if (!below) continue
    level.send(one, 0, 0)
    if (!trodden?.includes(below)) below.frame = Math.min(DEEPEST, below.frame + 1)
  }
}

/** Flakes follow the view. Those that have come to rest fade, and then fall anew. */
const snowFalls: LevelRule = (level) => {
  const reach = REACH + level.input.margin
  for (const one of level.all(flake)) {
    if (!one.forceY) level.fade(one, -3)
    const aside = one.x - level.cameraX
    if (Math.abs(aside) > reach) level.place(one, one.x - Math.sign(aside) * 2 * reach, one.y)
    if (one.opacity && one.y < level.height + 20) continue
    level.place(one, one.x + 140, -20)
    fall(level, one)
  }
}

const snowSlides: LevelRule = (level) => {
  const hit = level.contact(PlayerHitBox, drift)
  const [hero] = hit?.a ?? []
  if (hero?.body?.state !== 'floor' || !level.once()) return
  for (const snow of hit?.b ?? []) {
    if (snow.frame < DEEPEST || snow.forceY) continue
    const x = Math.max(snow.left + LUMP / 2, Math.min(snow.right - LUMP / 2, hero.x))
    const lump = level.create(drift, x, snow.y)
    Object.assign(lump, { width: LUMP, height: snow.height, frame: DEEPEST, z: Z.scenery })
    fitBox(lump)
    level.send(lump, 0, SLIDE)
    snow.frame = TRODDEN
    level.device.play('rubble', 60)
  }
}

const snowIsGone: LevelRule = (level) => {
  for (const snow of level.which(drift, ({ forceY }) => forceY > 0)) {
    level.send(snow, 0, snow.forceY + SLIDE / 10)
    level.fade(snow, -3)
    if (!snow.opacity) level.remove(snow)
  }
}

/** The skeleton's first frame after a shot. The next shot is two seconds away. */
const LOADS = 1

/** While the player touches the skeleton, it neither walks nor shoots: so she can get away. */
const birdHalts: LevelRule = (level) => {
  for (const bird of level.contact(Player, skeleton)?.b ?? []) {
    if (bird.body) bird.body.pressed = 0
    bird.frame = LOADS
  }
}

/** When the skeleton is gone, the snowbird gives up the bridge. */
const friendGivesUp: LevelRule = (level) => {
  if (!level.first(skeleton)) for (const friend of level.all(snowbird)) friend.animation = 1
}

export const rules: readonly LevelRule[] = [
  snowBegins,
  snowLies,
  snowFalls,
  snowSlides,
  snowIsGone,
  birdHalts,
  friendGivesUp,
]
