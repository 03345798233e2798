// Finds what would spoil a level: a goal that is missing, a walker that nothing turns, a platform that never moves.
import type { Kind } from '../engine/kind.ts'
import type { Layout } from '../engine/layout.ts'
import { type Thing, touch } from '../engine/thing.ts'
import {
  boundfish,
  cannon,
  cannon2,
  cannon3,
  cannon4,
  cannon5,
  ENTER,
  Fly,
  GoLeft,
  GoRight,
  MovingPlatform,
  MovingPlatform2,
  minecart,
  PlayerHitBox,
  piranha2,
  piranha3,
  piranha4,
  portal,
  SlimeWalk,
  SlimeWalk2,
} from '../kinds/index.ts'
import type { Level } from '../rules/level.ts'

const walkers = [SlimeWalk, SlimeWalk2, Fly, minecart]
const platforms = [MovingPlatform, MovingPlatform2]
/** Of several of such a kind only one would shoot. */
const single = [piranha2, piranha3, piranha4, cannon, cannon2, cannon3, cannon4, cannon5]

/** Throws with file and line at the first fault. `level` has just been made from the layout. */
export function checkLevel(level: Level, layout: Layout) {
  const { CompletionMode, BoundfishWalks } = level.settings
  const fail = (message: string, thing?: Thing) => {
    const line = thing && layout.placements[level.things.indexOf(thing)]?.line
    throw new Error(`${layout.file}${line ? `:${line}` : ''}: ${message}`)
  }
  const needOne = (kind: Kind) => {
    if (level.all(kind).length !== 1) fail(`a level needs one ${kind.name}, this one has ${level.all(kind).length}`)
  }
  needOne(PlayerHitBox)
  if (!level.first(CompletionMode === 'TouchPortal' ? portal : ENTER)) fail('the goal is missing')

  for (const kind of BoundfishWalks ? [...walkers, boundfish] : walkers)
    for (const walker of level.all(kind)) {
      const inLine = (marker: Thing) => marker.top <= walker.bottom && marker.bottom >= walker.top
      if (!level.all(GoLeft).some((marker) => inLine(marker) && marker.left > walker.x))
        fail(`nothing turns this ${kind.name} back on its right: place a GoLeft there`, walker)
      if (!level.all(GoRight).some((marker) => inLine(marker) && marker.right < walker.x))
        fail(`nothing turns this ${kind.name} back on its left: place a GoRight there`, walker)
    }
  for (const kind of platforms)
    for (const platform of level.all(kind))
      if (![...level.all(GoLeft), ...level.all(GoRight)].some((marker) => touch(marker, platform)))
        fail(`this ${kind.name} touches no marker, so it never moves`, platform)
  for (const kind of single) {
    const second = level.all(kind)[1]
    if (second) fail(`only one ${kind.name} of a level shoots: this is the second`, second)
  }
}
