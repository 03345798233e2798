// It snows, and the snow comes to rest wherever there is ground that nobody sees. It lies deeper the longer one looks.
import { type Thing, touch } from '../../engine/thing.ts'
import type { Level, LevelRule } from '../../rules/level.ts'
import { drift, flake } from './kinds.ts'

/** So many are in the air, and so far to either side of the view's middle. */
const FLAKES = 120
const REACH = 860
/** Pixels a second, by their frame. From the third on they fall in front of everything. */
const FALL = [46, 62, 96, 78]
const WIND = 22
const NEAR = 60
/** The last frame of a drift. */
const DEEPEST = 6

function fall(level: Level, one: Thing) {
  one.opacity = 255
  level.send(one, WIND, FALL[one.frame] ?? 0)
}

/** So scattered that one after the other lands on the first drift, which is bare when she comes. */
const snowBegins: LevelRule = (level) => {
  if (!level.isStart) return
  for (let i = 0; i < FLAKES; i++) {
    const one = level.create(flake, level.cameraX - REACH + ((i * 629) % (2 * REACH)), (i * 259) % 720)
    one.frame = i % 7 === 6 ? 3 : i % 3
    if (one.frame > 1) one.z = NEAR
    fall(level, one)
  }
}

const snowLies: LevelRule = (level) => {
  const hit = level.contact(flake, drift)
  if (!hit) return
  for (const one of hit.a) {
    if (!one.forceY) continue
    level.send(one, 0, 0)
    const below = hit.b.find((snow) => touch(one, snow))
    if (below) below.frame = Math.min(DEEPEST, below.frame + 1)
  }
}

/** Flakes go with the view. What has come to rest fades, and falls anew. */
const snowFalls: LevelRule = (level) => {
  for (const one of level.all(flake)) {
    if (!one.forceY) level.fade(one, -3)
    const aside = one.x - level.cameraX
    if (Math.abs(aside) > REACH) level.place(one, one.x - Math.sign(aside) * 2 * REACH, one.y)
    if (one.opacity && one.y < level.height + 20) continue
    level.place(one, one.x + 140, -20)
    fall(level, one)
  }
}

export const rules: readonly LevelRule[] = [snowBegins, snowLies, snowFalls]
