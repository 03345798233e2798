// It snows, and the snow comes to rest wherever there is ground that nobody sees. It lies deeper the longer one looks.
// Where it is deepest whoever lands on it knocks a lump off.
import { fitBox, type Thing, touch } from '../../engine/thing.ts'
import { Player, PlayerHitBox, skeleton } from '../../kinds/index.ts'
import { Z } from '../../kinds/shape.ts'
import type { Level, LevelRule } from '../../rules/level.ts'
import { drift, flake, snowbird } from './kinds.ts'

/** They are in the air so far to either side of the view's middle, and farther where it is wider: one for so many pixels. */
const REACH = 860
const APART = 14.4
/** Pixels a second, by their frame. From the third on they fall in front of everything. */
const FALL = [46, 62, 96, 78]
const WIND = 22
const NEAR = 60
/** The last frame of a drift. */
const DEEPEST = 5
/** What stays under her feet. */
const TRODDEN = 2
/** How wide a lump is, and the pixels a second at which it begins to fall. */
const LUMP = 76
const SLIDE = 120

function fall(level: Level, one: Thing) {
  one.opacity = 255
  level.send(one, WIND, FALL[one.frame] ?? 0)
}

/** So scattered that one after the other lands on the first drift, which is bare when she comes. */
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

/** None comes to rest under her feet. */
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

/** Flakes go with the view. What has come to rest fades, and falls anew. */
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

/** The first frame of his stride after a shot: the next one is two seconds away. */
const LOADS = 1

/** Whoever has bumped into him can get off: he marches on and shoots again only then. */
const birdHalts: LevelRule = (level) => {
  for (const bird of level.contact(Player, skeleton)?.b ?? []) {
    if (bird.body) bird.body.pressed = 0
    bird.frame = LOADS
  }
}

/** Nobody is left to guard the bridge. */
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
