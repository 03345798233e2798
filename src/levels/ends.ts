// Where a level ends: at a wall as its world has them, higher than she can leap, and behind it there is nothing.
import type { Layout } from '../engine/layout.ts'
import type { Thing } from '../engine/thing.ts'
import { fitBox } from '../engine/thing.ts'
import { blacklight, Ladder, levelEnd, ROPE, TiledGrassPlatform } from '../kinds/index.ts'
import type { Level } from '../rules/level.ts'

const WIDTH = 200
/** The ground goes on behind it for a step, and ends. */
const BEYOND = WIDTH + 44
/** The lowest there is, and by how much higher ones grow: what the drawing repeats. */
const LOWEST = 340
const MORE = 100
/** So much of it stands behind the ground. */
const SUNK = 8
/** From what lies nearer than this she could leap at it: 246 px, and her head reaches 90 px higher. */
const NEAR = 320
const LEAP = 310
/** Where she has no room to stand there is no way to close. */
const ROOM = 90
/** How much of it is seen in the dark, of 255. */
const GLEAM = 90

/** Every floor with room above it. */
const floors = (solids: readonly Thing[]) =>
  solids.filter(({ top }) => solids.every((other) => other.top >= top || other.bottom <= top - ROOM))

export function putEnds(level: Level, { width, height }: Layout) {
  const solids = level.things.filter((thing) => thing.solid && thing.visible && !thing.loose)
  const ground = level.first(TiledGrassPlatform)?.z ?? levelEnd.z
  const dark = level.first(blacklight)
  for (const side of [-1, 1]) {
    const end = side < 0 ? 0 : width
    const here = solids.filter(({ left, right }) => left <= end && right >= end)
    const floor = here.length ? Math.max(...floors(here).map(({ top }) => top)) : height
    const isNear = ({ left, right }: Thing) => left < end + NEAR && right > end - NEAR
    const near = solids.filter(isNear)
    const climbs = [...level.all(Ladder), ...level.all(ROPE)].filter(isNear)
    for (const thing of here) if (thing.top >= ROOM) endBehind(thing, side, end)
    // the level has a wall of its own
    if (near.some(({ top, bottom }) => top < ROOM && bottom > floor - ROOM)) continue
    const highest = Math.min(floor, ...[...near, ...climbs].map(({ top }) => top).filter((top) => top > 0))
    // where it doesn't stand on ground it reaches down to where nobody looks
    const foot = SUNK + (here.some(({ kind, top }) => kind === TiledGrassPlatform && top === floor) ? floor : height)
    const high = LOWEST + MORE * Math.ceil(Math.max(0, foot - highest + LEAP - LOWEST) / MORE)
    const put = (z: number, opacity = 255) => {
      const wall = level.create(levelEnd, end + (side * WIDTH) / 2, foot - high / 2)
      Object.assign(wall, { width: WIDTH, height: high, frame: side < 0 ? 1 : 0, z, opacity })
      fitBox(wall)
    }
    put(ground - 0.5)
    // the same once more above the dark: in the light nobody sees that there are two
    if (dark) put(dark.z + 0.5, GLEAM)
  }
}

function endBehind(thing: Thing, side: number, end: number) {
  const last = end + side * BEYOND
  const isGround = thing.kind === TiledGrassPlatform
  if (side < 0) stretch(thing, isGround ? last : Math.max(last, thing.left), thing.right)
  else stretch(thing, thing.left, isGround ? last : Math.min(last, thing.right))
}

export function stretch(thing: Thing, left: number, right: number) {
  thing.width = right - left
  thing.x = thing.wasX = (left + right) / 2
  fitBox(thing)
}
