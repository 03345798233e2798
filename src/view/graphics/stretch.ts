// Pictures stretched to any size: their edges stay as they are, what is between repeats.
import type { Frame } from './brush.ts'
import type { Picture } from './gallery.ts'

/** A stretch of a picture, and where it is laid, along one axis. */
interface Piece {
  from: number
  to: number
  at: number
  size: number
}

/** The pieces that let a frame cover a thing of this size around its middle, and so much `above` and `below` it. */
export function stretch(picture: Picture, frame: Frame, width: number, height: number, above: number, below: number) {
  const { box, fits, slice = [0, 0, 0, 0] } = picture
  const beyond = [fits[0] - box[0], fits[1] - box[1], box[2] - fits[2], box[3] - fits[3]] as const
  const columns = divide(box[2] - box[0], slice[0], slice[2], width + beyond[0] + beyond[2])
  const rows = divide(box[3] - box[1], slice[1], slice[3], height + above + below + beyond[1] + beyond[3])
  return rows.flatMap((row) =>
    columns.map((column) => lay(frame, column, row, -width / 2 - beyond[0], -height / 2 - above - beyond[1])),
  )
}

/** One piece of a frame; `x` and `y` are where its columns and rows are counted from. */
export function lay(frame: Frame, column: Piece, row: Piece, x: number, y: number): Frame {
  const density = (frame.toX - frame.fromX) / frame.width
  return {
    image: frame.image,
    fromX: frame.fromX + column.from * density,
    toX: frame.fromX + column.to * density,
    fromY: frame.fromY + row.from * density,
    toY: frame.fromY + row.to * density,
    left: x + column.at,
    top: y + row.at,
    width: column.size,
    height: row.size,
  }
}

/** A middle thinner than this, in pixels, is drawn out: repeated, it would take a thousand pieces. */
const LINE = 4

/** Covers a length with a picture: the first edge, the middle as often as fits best, the last edge. */
export function divide(whole: number, first: number, last: number, length: number): Piece[] {
  const middle = length - first - last
  if (middle <= 0) {
    // too short for both edges: they meet where their shares end
    const share = (length * first) / (first + last)
    return [
      { from: 0, to: share, at: 0, size: share },
      { from: whole - length + share, to: whole, at: share, size: length - share },
    ].filter(({ size }) => size > 0)
  }
  const pattern = whole - first - last
  const times = pattern < LINE ? 1 : Math.max(1, Math.round(middle / pattern))
  const size = middle / times
  // too short to squeeze all of it in: what begins it will do
  const to = first + (middle < pattern / 2 ? middle : pattern)
  return [
    { from: 0, to: first, at: 0, size: first },
    ...Array.from({ length: times }, (_, i) => ({ from: first, to, at: first + i * size, size })),
    { from: whole - last, to: whole, at: length - last, size: last },
  ].filter((piece) => piece.size > 0)
}
