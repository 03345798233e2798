// Solid rectangles become one landmass: earth inside, and edges only where it is open.
import type { Frame } from './gallery.ts'
import { lay } from './stretch.ts'

/** Tiles of a terrain picture, by frame. Through all but the inside shows what lies under them. */
const Tile = {
  top: { first: 0, middle: [1, 2], last: 3, alone: 8 },
  inside: [4, 5],
  left: 6,
  right: 7,
  low: { first: 9, middle: [10], last: 11, alone: 12 },
}

const SIZE = 64
/** How far inside its rectangle the earth ends where it is open: under the line that is drawn there. */
const INSET = 6
/** An edge that ends at a wall goes on to the wall's line. */
const OVERLAP = 7
/** How much of its tiles the lower edge uses, and what it needs for itself on a thin island. */
const LOW = 24
const THIN = 10
const VIEW = 720

export interface Box {
  left: number
  top: number
  right: number
  bottom: number
}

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
        const tile = width + height === 2 * SIZE && scatter(u + v * 3, 6) === 0 ? 1 : 0
        put(Tile.inside[tile] ?? 0, u + part.left, v + part.top, width, height, part)
      }
  }

  /** Spreads tiles evenly over an edge. `below` is -1 for the upper edge, 1 for the lower. */
  function putEdge(i: number, end: number, j: number, below: -1 | 1) {
    const { first, middle, last, alone } = below < 0 ? Tile.top : Tile.low
    const startsOpen = !isLand(i - 1, j)
    const endsOpen = !isLand(end, j)
    const left = x(i) - (startsOpen ? 0 : OVERLAP)
    const length = x(end) + (endsOpen ? 0 : OVERLAP) - left
    const count = Math.max(1, Math.round(length / SIZE))
    for (let n = 0; n < count; n++) {
      const starts = startsOpen && n === 0
      const ends = endsOpen && n === count - 1
      const between = middle[scatter(n + i, middle.length)] ?? 0
      const tile = starts && ends ? alone : starts ? first : ends ? last : between
      const width = length / count
      const at = left + n * width
      if (below > 0) put(tile, at, y(j + 1) - LOW, width, LOW, { top: SIZE - LOW })
      else {
        const height = Math.min(SIZE, depth(at, at + width, j) - THIN)
        put(tile, at, y(j), width, height, { bottom: height })
      }
    }
  }

  /** How deep the land is between two places. */
  function depth(left: number, right: number, j: number) {
    let bottom = j + 1
    while (bottom < ys.length && xs.every((at, i) => at >= right || x(i + 1) <= left || isLand(i, bottom))) bottom++
    return bottom === ys.length ? Infinity : y(bottom) - y(j)
  }

  function putSide(i: number, j: number, end: number, beside: -1 | 1) {
    // the ends of the upper and lower edge have their piece of the side with them
    const top = y(j) + (isLand(i, j - 1) ? -OVERLAP : SIZE)
    const bottom = y(end) + (isLand(i, end) ? OVERLAP : -LOW)
    for (let at = top; at < bottom; at += SIZE) {
      const height = Math.min(SIZE, bottom - at)
      if (beside < 0) put(Tile.left, x(i), at, SIZE, height, { bottom: height })
      else put(Tile.right, x(i + 1) - SIZE, at, SIZE, height, { bottom: height })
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
  for (const below of [-1, 1] as const)
    for (let j = 0; j < ys.length; j++)
      for (const [i, end] of runs(xs.length, (i) => y(j) !== lowest && isLand(i, j) && !isLand(i, j + below)))
        putEdge(i, end, j, below)
  return frames
}

const places = (values: number[]) => [...new Set(values)].sort((a, b) => a - b)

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
