// Above the whale's fountain there are three slabs. They come back when the player lands on the whale again.
import { dieground, PlayerHitBox, shoal } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import { isOnFloor } from '../../rules/player/player-body.ts'

/** Pixels between the foot of the fountain and each slab. */
const STACK = [142, 252, 362]
/** Pixels to both sides of the fountain that belong to the whale. */
const NEAR = 260
/** Seconds that the player has to stand on the whale until the slabs come back. */
const BREATH = 0.6

const whaleLiftsSlabs: LevelRule = (level) => {
  const fountain = level.first(shoal)
  if (!fountain) return
  const { x, bottom } = fountain
  const isNear = (thing: { x: number }) => Math.abs(thing.x - x) < NEAR
  const slabs = level.which(dieground, isNear)
  const missing = STACK.map((height) => bottom - height).filter((y) => !slabs.some((slab) => Math.abs(slab.y - y) < 1))
  if (!missing.length || !level.which(PlayerHitBox, isOnFloor).some(isNear)) level.timers.breath = 0
  if (level.timer('breath') < BREATH) return
  for (const y of missing) {
    const slab = level.create(dieground, x, y)
    slab.z = slab.is.z
  }
  level.device.play('splash', 40)
}

export const rules: readonly LevelRule[] = [whaleLiftsSlabs]
