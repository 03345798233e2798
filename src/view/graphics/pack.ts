// Only what a scene shows of an image goes to the graphics card, and lies close together there.
import type { Image, Part } from './brush.ts'

/** From a bitmap to its place on the card. */
export interface Move {
  /** The image that learns of its new place. */
  image: Image
  fromX: number
  fromY: number
  x: number
  y: number
  width: number
  height: number
}

/** Pixels around each part that go with it: where it is shown smaller, neighbours would shine into it. */
const EDGE = 2

/**
 * Lays parts into rows, the highest first: about a square. The bitmap has `scale` pixels for each of its file's, and
 * nothing can be taken from beyond its sides.
 */
export function pack(parts: readonly Part[], scale: number, bitmap: { width: number; height: number }) {
  const moves = parts.map(({ image, fromX, fromY, toX, toY }): Move => {
    const left = Math.max(0, Math.floor(fromX * scale) - EDGE)
    const top = Math.max(0, Math.floor(fromY * scale) - EDGE)
    const right = Math.min(bitmap.width, Math.ceil(toX * scale) + EDGE)
    const bottom = Math.min(bitmap.height, Math.ceil(toY * scale) + EDGE)
    return { image, fromX: left, fromY: top, x: 0, y: 0, width: right - left, height: bottom - top }
  })
  const area = moves.reduce((sum, { width, height }) => sum + width * height, 0)
  const width = Math.max(Math.ceil(Math.sqrt(area)), ...moves.map(({ width }) => width))
  let [x, y, height] = [0, 0, 0]
  for (const move of moves.sort((a, b) => b.height - a.height)) {
    if (x + move.width > width) [x, y] = [0, height]
    Object.assign(move, { x, y })
    x += move.width
    height = Math.max(height, y + move.height)
  }
  return { width, height, moves }
}
