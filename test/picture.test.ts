// How ground and stretched things are put together from pieces.
import { expect, test } from 'vitest'
import type { Frame } from '../src/platform/picture/brush.ts'
import { landscape } from '../src/platform/picture/landscape.ts'
import { divide } from '../src/platform/picture/stretch.ts'

const image = { slot: 0, width: 64 * 18, height: 64 }
/** Eighteen tiles in a row: where a frame was cut tells which one it is. */
const tiles = Array.from({ length: 18 }, (_, n): Frame => {
  return { image, fromX: n * 64, fromY: 0, toX: n * 64 + 64, toY: 64, left: 0, top: 0, width: 64, height: 64 }
})
const tileOf = ({ fromX }: Frame) => Math.floor(fromX / 64)
const INSIDE = [4, 5]
const SIDES = [6, 7]
const LOW = [8, 9, 10, 11]

const box = (left: number, top: number, right: number, bottom: number) => ({ left, top, right, bottom })
const at = (frames: Frame[], x: number, y: number) =>
  frames.filter((f) => f.left <= x && f.left + f.width > x && f.top <= y && f.top + f.height > y).map(tileOf)

test('ground that touches is one landmass', () => {
  const land = landscape([box(0, 600, 400, 720), box(400, 480, 800, 720), box(800, 480, 1000, 560)], tiles)
  for (let x = 10; x < 990; x += 7)
    for (let y = (x < 407 ? 600 : 480) + 10; y < (x < 793 ? 720 : 550); y += 7)
      expect(at(land, x, y).filter((tile) => INSIDE.includes(tile))).toHaveLength(1)
  // no line where the boxes meet, but one where the higher one rises
  expect(at(land, 405, 690)).not.toContain(SIDES[0])
  expect(at(land, 405, 580)).toContain(SIDES[0])
  // an underside only where there is air below
  expect(LOW).toContain(at(land, 900, 555).find((tile) => LOW.includes(tile)))
  expect(land.filter((frame) => frame.top + frame.height > 690 && LOW.includes(tileOf(frame)))).toEqual([])
})

test.each([10, 40, 131, 133, 700])('a picture covers %i px without a gap', (length) => {
  const pieces = divide(176, 84, 48, length)
  let end = 0
  for (const { at, size, from, to } of pieces) {
    expect(at).toBeCloseTo(end)
    expect(from).toBeGreaterThanOrEqual(0)
    expect(to).toBeLessThanOrEqual(176)
    end = at + size
  }
  expect(end).toBeCloseTo(length)
})
