// Solid rectangles become one landmass: earth inside, and edges only where it is open.
import type { Box } from '../../engine/thing.ts'
import type { Frame } from '../graphics/brush.ts'
import { lay } from '../graphics/stretch.ts'

/** The frames of a terrain picture. All but those of the inside are laid over it, and are clear but for the edge. */
const Tile = {
  tops: [1, 2],
  inside: [4, 5],
  left: 6,
  right: 7,
  /** The lower edge: closed or open on the left, and for each of these closed or open on the right. */
  low: [
    [9, 10],
    [8, 11],
  ],
  topLeft: { open: 0, wall: 12 },
  topRight: { open: 3, wall: 13 },
  topAlone: { open: { open: 14, wall: 15 }, wall: { open: 16, wall: 17 } },
}

/** The width and height of a tile, in pixels. */
const SIZE = 64
/** How far inside its rectangle the earth ends where it is open: under the line that is drawn there. */
const INSET = 6
/** How far a side or lower edge goes on into other ground where it ends, up to the line there. */
const OVERLAP = 7
/** How far turf goes on into other ground where it ends. */
const TURF_OVERLAP = 13
/** The height of the lower edge, at the bottom of its tiles. */
const LOW = 24
/** How much of that height stays free of turf and sides on a thin island. */
const THIN = 10
/** How far down the rounded ends of the turf reach. */
const CORNER = 20
/** By how much pieces of an even length may miss their end: sums are a little inexact. */
const NEARLY = 0.01
/** The line of an open side lies in these outermost pixels of a tile. They are never stretched. */
const RIM = 8
const VIEW = 720

/** The frames that make up the land, in the order in which they are drawn. */
export function landscape(boxes: readonly Box[], tiles: readonly Frame[]): Frame[] {
  const isIn = (x: number, y: number) => boxes.some((b) => b.left <= x && b.right > x && b.top <= y && b.bottom > y)
  const allX = places(boxes.flatMap(({ left, right }) => [left, right]))
  const allY = places(boxes.flatMap(({ top, bottom }) => [top, bottom]))
  // only where the outline turns
  const xs = allX.filter((x, i) => allY.some((y) => isIn(x, y) !== isIn(allX[i - 1] ?? -Infinity, y)))
  const ys = allY.filter((y, j) => xs.some((x) => isIn(x, y) !== isIn(x, allY[j - 1] ?? -Infinity)))
  const land = ys.map((y) => xs.map((x) => isIn(x, y)))
  const x = (i: number) => xs[i] ?? 0
  const y = (j: number) => ys[j] ?? 0
  const lowest = Math.max(VIEW, y(ys.length - 1))
  const isLand = (i: number, j: number) => (y(j) === lowest ? land[j - 1] : land[j])?.[i] === true

  const frames: Frame[] = []
  /** Lays the part of a tile that `part` tells. */
  function put(tile: number, left: number, top: number, width: number, height: number, part: Partial<Box> = {}) {
    const frame = tiles[tile]
    const column = { from: part.left ?? 0, to: part.right ?? SIZE, at: left, size: width }
    const row = { from: part.top ?? 0, to: part.bottom ?? SIZE, at: top, size: height }
    if (frame && width > 0 && height > 0) frames.push(lay(frame, column, row, 0, 0))
  }

  /** Lays a tile of an edge as wide as needed. */
  function putWide(tile: number, left: number, top: number, width: number, height: number, part: Partial<Box>) {
    put(tile, left, top, RIM, height, { ...part, right: RIM })
    put(tile, left + RIM, top, width - 2 * RIM, height, { ...part, left: RIM, right: SIZE - RIM })
    put(tile, left + width - RIM, top, RIM, height, { ...part, left: SIZE - RIM })
  }

  /** The inside is the same all over the scene, whatever its outline. */
  function putEarth(left: number, top: number, right: number, bottom: number) {
    for (let v = Math.floor(top / SIZE) * SIZE; v < bottom; v += SIZE)
      for (let u = Math.floor(left / SIZE) * SIZE; u < right; u += SIZE) {
        const part = {
          left: Math.max(0, left - u),
          top: Math.max(0, top - v),
          right: Math.min(SIZE, right - u),
          bottom: Math.min(SIZE, bottom - v),
        }
        const width = part.right - part.left
        const height = part.bottom - part.top
        // stones lie only where there is room for a whole one
        const tile = width + height === 2 * SIZE && scatter((u * 31 + v * 17) / SIZE, 7) === 0 ? 1 : 0
        put(Tile.inside[tile] ?? 0, u + part.left, v + part.top, width, height, part)
      }
  }

  /** Turf on the upper edge of row `j`, from column `i` to `end`. */
  function putTop(i: number, end: number, j: number) {
    const start = isLand(i - 1, j) ? 'wall' : 'open'
    const stop = isLand(end, j) ? 'wall' : 'open'
    const left = x(i) - (start === 'wall' ? TURF_OVERLAP : 0)
    const right = x(end) + (stop === 'wall' ? TURF_OVERLAP : 0)
    const spread = evenly(left, right)
    spread.forEach(([at, width], n) => {
      const last = n === spread.length - 1
      const between = Tile.tops[scatter(n + i, 2)] ?? 0
      const tile = n ? (last ? Tile.topRight[stop] : between) : last ? Tile.topAlone[start][stop] : Tile.topLeft[start]
      const height = Math.min(SIZE, depth(at, at + width, j) - THIN)
      putWide(tile, at, y(j), width, height, { bottom: height })
    })
  }

  function putLow(i: number, end: number, j: number) {
    const opensLeft = !isLand(i - 1, j)
    const opensRight = !isLand(end, j)
    const spread = evenly(x(i) - (opensLeft ? 0 : OVERLAP), x(end) + (opensRight ? 0 : OVERLAP))
    spread.forEach(([at, width], n) => {
      const tile = Tile.low[+(opensLeft && n === 0)]?.[+(opensRight && n === spread.length - 1)] ?? 0
      putWide(tile, at, y(j + 1) - LOW, width, LOW, { top: SIZE - LOW })
    })
  }

  /** How deep the land is between two places. */
  function depth(left: number, right: number, j: number) {
    let bottom = j + 1
    while (
      bottom < ys.length &&
      xs.every((at, i) => at > right - NEARLY || x(i + 1) < left + NEARLY || isLand(i, bottom))
    )
      bottom++
    return bottom === ys.length ? Infinity : y(bottom) - y(j)
  }

  function putSide(i: number, j: number, end: number, beside: -1 | 1) {
    // the ends of the upper and lower edge have their piece of the side with them, but not under a thin ceiling
    const isUnderTurf = !isLand(i, j - 1)
    const first = y(j) - (isUnderTurf ? 0 : OVERLAP)
    const bottom = y(end) + (isLand(i, end) ? OVERLAP : -THIN)
    for (let at = first; at < bottom; at += SIZE) {
      const top = isUnderTurf && at === first ? CORNER : 0
      const height = Math.min(SIZE, bottom - at) - top
      const part = { top, bottom: top + height }
      if (beside < 0) put(Tile.left, x(i), at + top, SIZE, height, part)
      else put(Tile.right, x(i + 1) - SIZE, at + top, SIZE, height, part)
    }
  }

  for (let j = 0; j < ys.length; j++)
    for (let i = 0; i < xs.length; i++) {
      if (!isLand(i, j) || y(j) === lowest) continue
      const open = (di: number, dj: number) => (isLand(i + di, j + dj) ? 0 : INSET)
      putEarth(x(i) + open(-1, 0), y(j) + open(0, -1), x(i + 1) - open(1, 0), y(j + 1) - open(0, 1))
    }
  for (const beside of [-1, 1] as const)
    for (let i = 0; i < xs.length; i++)
      for (const [j, end] of runs(ys.length, (j) => y(j) !== lowest && isLand(i, j) && !isLand(i + beside, j)))
        putSide(i, j, end, beside)
  for (let j = 0; j < ys.length && y(j) !== lowest; j++) {
    for (const [i, end] of runs(xs.length, (i) => isLand(i, j) && !isLand(i, j + 1))) putLow(i, end, j)
    for (const [i, end] of runs(xs.length, (i) => isLand(i, j) && !isLand(i, j - 1))) putTop(i, end, j)
  }
  return frames
}

const places = (values: number[]) => [...new Set(values)].sort((a, b) => a - b)

/** Cuts a length into pieces of about the size of a tile: where each begins, and how long it is. */
function evenly(from: number, to: number): [number, number][] {
  const count = Math.max(1, Math.round((to - from) / SIZE))
  const length = (to - from) / count
  return Array.from({ length: count }, (_, n) => [from + n * length, length])
}

/** Where a test holds without a break: first and behind last. */
function runs(count: number, test: (i: number) => boolean): [number, number][] {
  const found: [number, number][] = []
  for (let i = 0; i < count; i++) {
    if (!test(i)) continue
    const start = i
    while (i < count && test(i)) i++
    found.push([start, i])
  }
  return found
}

/** Looks random and is always the same. */
const scatter = (seed: number, count: number) => ((seed * 2654435761) >>> 8) % count
