// What is seen of the walls at both ends of a level. Each world draws its own; how high they have to be is told here.
import type { Thing } from '../engine/thing.ts'
import { fitBox } from '../engine/thing.ts'
import { levelEnd, TiledGrassPlatform } from '../kinds/index.ts'
import type { Level } from '../rules/level.ts'

const WIDTH = 200
/** The lowest there is, and by how much higher ones grow: what the drawing repeats. */
const LOWEST = 340
const MORE = 100
/** So much of it stands behind the ground. */
const SUNK = 20
/** From what lies nearer than this she could leap at it, and so much higher (246 px, and some air). */
const NEAR = 320
const LEAP = 270
/** Where she has no room to stand there is no way to close. */
const ROOM = 90

/** Every floor with room above it, the highest first. */
const floors = (solids: readonly Thing[]) =>
  solids.filter(({ top }) => solids.every((other) => other.top >= top || other.bottom <= top - ROOM))

export function putEnds(level: Level, width: number, height: number) {
  const solids = level.things.filter((thing) => thing.solid && thing.visible && !thing.loose)
  const z = (level.first(TiledGrassPlatform)?.z ?? 10) - 0.5
  for (const side of [-1, 1]) {
    const x = side < 0 ? 1 : width - 1
    const here = solids.filter(({ left, right }) => left <= x && right >= x)
    const floor = here.length ? Math.max(...floors(here).map(({ top }) => top)) : height
    const near = solids.filter(({ left, right }) => left < x + NEAR && right > x - NEAR)
    // the level has a wall of its own
    if (near.some(({ top, bottom }) => top < ROOM && bottom > floor - ROOM)) continue
    const highest = Math.min(floor, ...near.filter(({ top }) => top > 0).map(({ top }) => top))
    // ground goes on behind the wall; what isn't ground ends there, and the wall reaches down to where nobody looks
    const foot = SUNK + (here.some(({ kind }) => kind === TiledGrassPlatform) ? floor : height)
    const more = Math.ceil(Math.max(0, foot - highest + LEAP - LOWEST) / MORE)
    const wall = level.create(levelEnd, side < 0 ? -WIDTH / 2 : width + WIDTH / 2, 0)
    wall.width = WIDTH
    wall.height = LOWEST + more * MORE
    wall.y = wall.wasY = foot - wall.height / 2
    wall.z = z
    wall.frame = side < 0 ? 1 : 0
    fitBox(wall)
  }
}
