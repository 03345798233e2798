// Closes both ends of a level with a wall that the player can't leap over. Behind it the ground goes on as scenery.
import { WIDEST } from '../engine/input.ts'
import type { Layout } from '../engine/layout.ts'
import { fitBox, type Thing } from '../engine/thing.ts'
import { blacklight, Ladder, levelEnd, ROPE, TiledGrassPlatform } from '../kinds/index.ts'
import { Z } from '../kinds/shape.ts'
import type { Level } from '../rules/level.ts'

const WIDTH = 200
/** Pixels that a wall stands beyond the end of the level, so that the picture doesn't show its outline. */
const LINE = 2
/** Pixels behind the ends up to which ground goes on: farther than any camera sees. */
export const BEYOND = 640 + WIDEST + 40
/** Pixels behind the ends up to which ledges go on: a little farther than the wall. */
const STEP = WIDTH + 44
/** The height of the lowest wall, in pixels. */
const LOWEST = 340
/** Higher walls grow in steps of so many pixels: this part of their drawing repeats. */
const MORE = 100
/** Pixels of a wall that are hidden behind the ground. */
const SUNK = 8
/** Ledges, ladders and ropes nearer to an end than this, in pixels, are footholds for a leap at the wall. */
const NEAR = 420
/**
 * Pixels by which a wall's box is higher than the highest foothold near it. From there the player's head gets 336 px
 * up, and each wall is drawn 26 px higher than its box.
 */
const LEAP = 310
/** The height in pixels that the player needs to stand. Where there is less, no wall has to close the way. */
const ROOM = 90
/** The opacity of a wall in the dark, of 255. */
const GLEAM = 90

export function putEnds(level: Level, { width, height }: Layout) {
  const solids = level.things.filter((thing) => thing.solid && thing.visible && !thing.loose)
  putEnd(level, solids, -1, 0, height)
  putEnd(level, solids, 1, width, height)
}

/** `side` is -1 for the left end and 1 for the right one, `end` is its x, and `depth` is the height of the level. */
function putEnd(level: Level, solids: readonly Thing[], side: number, end: number, depth: number) {
  const here = solids.filter(({ left, right }) => left <= end && right >= end)
  const floor = lowestFloor(here)
  const lowest = floor?.top ?? depth
  const grounds = here.filter((thing) => endBehind(thing, side, end, depth) && thing.top >= lowest)

  const isNear = ({ left, right }: Thing) => left < end + NEAR && right > end - NEAR
  const near = solids.filter(isNear)
  const hasOwnWall = near.some(({ top, bottom }) => top < ROOM && bottom > lowest - ROOM)
  if (hasOwnWall) return
  const footholds = [...near, ...level.all(Ladder).filter(isNear), ...level.all(ROPE).filter(isNear)]
  const highest = Math.min(lowest, ...footholds.map(({ top }) => top).filter((top) => top > 0))
  // without ground the wall reaches down to the lower edge of the level
  const foot = SUNK + Math.min(depth, ...grounds.map(({ top }) => top))
  const height = LOWEST + MORE * Math.ceil(Math.max(0, foot - highest + LEAP - LOWEST) / MORE)
  const put = (z: number, opacity: number) => {
    const wall = level.create(levelEnd, end + side * (WIDTH / 2 + LINE), foot - height / 2)
    Object.assign(wall, { width: WIDTH, height, frame: side < 0 ? 1 : 0, z, opacity })
    fitBox(wall)
  }
  put(Math.min(floor?.z ?? Z.ground, Z.player) - 0.5, 255)
  // a faint copy in front of the dark: without the dark it can't be told from the wall
  for (const { z } of level.all(blacklight)) put(z + 0.5, GLEAM)
}

/** The lowest solid on which the player has room to stand. */
const lowestFloor = (solids: readonly Thing[]) =>
  solids
    .filter(({ top }) => solids.every((other) => other.top >= top || other.bottom <= top - ROOM))
    .reduce<Thing | undefined>((lowest, thing) => (lowest && lowest.top > thing.top ? lowest : thing), undefined)

const reaches = ({ left, right }: Thing, side: number, end: number) =>
  side < 0 ? left <= end - STEP : right >= end + STEP

/**
 * Lets ground go on behind an end, and any other solid that the layout stretches far enough beyond it. Returns whether
 * a wall can stand on it.
 */
function endBehind(thing: Thing, side: number, end: number, depth: number) {
  const isEarth = thing.bottom >= depth
  if (!reaches(thing, side, end) && (thing.top < ROOM || !(isEarth || thing.kind === TiledGrassPlatform))) return false
  // earth goes on until it is out of sight
  const to = end + side * (isEarth ? BEYOND : STEP)
  stretch(thing, side < 0 ? to : thing.left, side < 0 ? thing.right : to)
  // a solid that reaches the upper edge of the level is a wall itself
  return thing.top >= ROOM
}

export function stretch(thing: Thing, left: number, right: number) {
  thing.width = right - left
  thing.x = thing.wasX = (left + right) / 2
  fitBox(thing)
}
