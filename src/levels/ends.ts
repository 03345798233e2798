// Where a level ends: at a wall such as its theme has, higher than she can leap, and behind it there is only ground.
import { WIDEST } from '../engine/input.ts'
import type { Layout } from '../engine/layout.ts'
import { fitBox, type Thing } from '../engine/thing.ts'
import { blacklight, Ladder, levelEnd, ROPE, TiledGrassPlatform } from '../kinds/index.ts'
import { Z } from '../kinds/shape.ts'
import type { Level } from '../rules/level.ts'

const WIDTH = 200
/** Where the picture ends with the level, the wall's outline isn't seen. */
const LINE = 2
/** Farther behind the ends than any camera sees. */
export const BEYOND = 640 + WIDEST + 40
/** Ledges go on behind the wall for a step, and end. */
const STEP = WIDTH + 44
/** There it begins to sink into mist: nobody takes it for a way. */
const MIST = 60
/** The lowest there is, and by how much higher ones grow: what the drawing repeats. */
const LOWEST = 340
const MORE = 100
/** So much of it stands behind the ground. */
const SUNK = 8
/** From what lies nearer than this she could leap at it. Her head gets 336 px up; of each wall 26 px rise above its box. */
const NEAR = 420
const LEAP = 310
/** Where she has no room to stand there is no way to close. */
const ROOM = 90
/** How much of it is seen in the dark, of 255. */
const GLEAM = 90

export function putEnds(level: Level, { width, height }: Layout) {
  const solids = level.things.filter((thing) => thing.solid && thing.visible && !thing.loose)
  putEnd(level, solids, -1, 0, height)
  putEnd(level, solids, 1, width, height)
}

/** `side`: -1 is left, 1 right. `depth`: of the whole level. */
function putEnd(level: Level, solids: readonly Thing[], side: number, end: number, depth: number) {
  const here = solids.filter(({ left, right }) => left <= end && right >= end)
  const floor = lowestFloor(here)
  const lowest = floor?.top ?? depth
  const grounds = here.filter((thing) => endBehind(thing, side, end, depth) && thing.top >= lowest)
  const isClosed = here.some((thing) => thing.top < ROOM && reaches(thing, side, end))
  if (grounds.length && !isClosed) level.mist[side < 0 ? 0 : 1] = end + side * MIST

  const isNear = ({ left, right }: Thing) => left < end + NEAR && right > end - NEAR
  const near = solids.filter(isNear)
  const hasOwnWall = near.some(({ top, bottom }) => top < ROOM && bottom > lowest - ROOM)
  if (hasOwnWall) return
  const footholds = [...near, ...level.all(Ladder).filter(isNear), ...level.all(ROPE).filter(isNear)]
  const highest = Math.min(lowest, ...footholds.map(({ top }) => top).filter((top) => top > 0))
  // without any ground below it reaches down to where nobody looks
  const foot = SUNK + Math.min(depth, ...grounds.map(({ top }) => top))
  const height = LOWEST + MORE * Math.ceil(Math.max(0, foot - highest + LEAP - LOWEST) / MORE)
  const put = (z: number, opacity: number) => {
    const wall = level.create(levelEnd, end + side * (WIDTH / 2 + LINE), foot - height / 2)
    Object.assign(wall, { width: WIDTH, height, frame: side < 0 ? 1 : 0, z, opacity })
    fitBox(wall)
  }
  put(Math.min(floor?.z ?? Z.ground, Z.player) - 0.5, 255)
  // the same once more above the dark: in the light nobody sees that there are two
  for (const { z } of level.all(blacklight)) put(z + 0.5, GLEAM)
}

/** The lowest of all that have room above them. */
const lowestFloor = (solids: readonly Thing[]) =>
  solids
    .filter(({ top }) => solids.every((other) => other.top >= top || other.bottom <= top - ROOM))
    .reduce<Thing | undefined>((lowest, thing) => (lowest && lowest.top > thing.top ? lowest : thing), undefined)

const reaches = ({ left, right }: Thing, side: number, end: number) =>
  side < 0 ? left <= end - STEP : right >= end + STEP

/** Ground goes on, and other floors do where the layout says so. Tells whether this one does. */
function endBehind(thing: Thing, side: number, end: number, depth: number) {
  const isEarth = thing.bottom >= depth
  if (!reaches(thing, side, end) && (thing.top < ROOM || !(isEarth || thing.kind === TiledGrassPlatform))) return false
  // earth has no end
  const to = end + side * (isEarth ? BEYOND : STEP)
  stretch(thing, side < 0 ? to : thing.left, side < 0 ? thing.right : to)
  // on a wall there is no place for another
  return thing.top >= ROOM
}

export function stretch(thing: Thing, left: number, right: number) {
  thing.width = right - left
  thing.x = thing.wasX = (left + right) / 2
  fitBox(thing)
}
