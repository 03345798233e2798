// The whale plays with whoever falls back onto her: her fountain lifts the slabs that are missing.
import { dieground, PlayerHitBox, shoal } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import { isOnFloor } from '../../rules/player/player-body.ts'

/** How high above her back they float. */
const STACK = [142, 252, 362]
/** So far from the fountain one is still on her. */
const NEAR = 260
/** How long she takes, in seconds. */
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
