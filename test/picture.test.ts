// How ground and stretched things are put together from pieces, and fall into pieces.
import { expect, test } from 'vitest'
import { fitBox, Thing } from '../src/engine/thing.ts'
import { World } from '../src/engine/world.ts'
import { dieground, TiledGrassPlatform } from '../src/kinds/index.ts'
import type { Effect, Effects } from '../src/view/effects/effects.ts'
import { crumble } from '../src/view/effects/exits.ts'
import { Canvas, type Frame } from '../src/view/graphics/brush.ts'
import type { BackdropLayer } from '../src/view/graphics/gallery.ts'
import { pack } from '../src/view/graphics/pack.ts'
import { divide } from '../src/view/graphics/stretch.ts'
import { putBackdrop } from '../src/view/scene/backdrop.ts'
import { Land } from '../src/view/scene/land.ts'
import { landscape } from '../src/view/scene/landscape.ts'

const image = { slot: 0, width: 64 * 18, height: 64, x: 0, y: 0 }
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

test('turf is as high at its end as everywhere, whatever begins beside it', () => {
  // eighteen tiles of 62.2 px
  const land = landscape([box(-840, 360, 280, 720), box(400, 380, 800, 420)], tiles)
  expect(land.find((frame) => tileOf(frame) === 3)?.height).toBeGreaterThan(50)
})

test('a wall under a thin ceiling has its line as far as the turf', () => {
  const land = landscape([box(0, 200, 600, 240), box(0, 240, 40, 600)], tiles)
  for (let y = 230; y < 590; y += 7) expect(at(land, 5, y)).toContain(SIDES[0])
})

test('ground that reaches the lower edge of a scene is seen below it, and an island ends', () => {
  const world = new World()
  for (const [x, y] of [[200, 660] as const, [600, 560] as const])
    fitBox(Object.assign(world.create(TiledGrassPlatform, x, y), { width: 400, height: 120 }))
  const seen = new Land(world, TiledGrassPlatform, tiles).near(0, 800)
  expect(at([...seen], 200, 780)).not.toEqual([])
  expect(at([...seen], 600, 630)).toEqual([])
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

test.each([1, 0.4, 0.27])('at a scale of %d nothing is taken from beyond the sides of an image', (scale) => {
  const bitmap = { width: Math.round(200 * scale), height: Math.round(100 * scale) }
  const corners = [
    { fromX: 4, fromY: 4, toX: 60, toY: 40 },
    { fromX: 100, fromY: 50, toX: 196, toY: 96 },
  ]
  const { moves } = pack(
    corners.map((part) => ({ ...part, image })),
    scale,
    bitmap,
  )
  for (const { fromX, fromY, width, height } of moves) {
    expect(Math.min(fromX, fromY)).toBeGreaterThanOrEqual(0)
    expect(fromX + width).toBeLessThanOrEqual(bitmap.width)
    expect(fromY + height).toBeLessThanOrEqual(bitmap.height)
  }
})

test('the pieces of a thing that crumbles cover its place at first, then land where it stood or fall out of sight', () => {
  const slab = new Thing(0, dieground, dieground, 400, 300)
  const piece = { image, fromX: 0, fromY: 0, toX: 72, toY: 84, left: -18, top: -21, width: 36, height: 42 }
  const pieces: { x: number; flies: number; lands: number }[] = []
  const effects = {
    show() {},
    toss: (_: Frame, x: number, y: number, _lasts: number, { vy = 0, weight = 0, flies = 0 }: Partial<Effect>) =>
      pieces.push({ x, flies, lands: y + 21 + vy * flies + (weight * flies ** 2) / 2 }),
  } as unknown as Effects

  crumble(effects, slab, [piece], true)
  for (let x = slab.left; x <= slab.right; x += 5)
    expect(pieces.some((piece) => Math.abs(piece.x - x) <= 18)).toBe(true)
  for (const { lands } of pieces) expect(Math.abs(lands - slab.bottom)).toBeLessThan(45)

  pieces.length = 0
  crumble(effects, slab, [piece], false)
  for (const { flies } of pieces) expect(flies).toBe(Infinity)
})

test.each([
  { speed: 0.25, every: 1280 },
  { speed: 0.45, every: 2560, drift: 7 },
  { speed: 0, every: 1280, drift: -30 },
])('a backdrop has no gap, wherever the view is and whatever the wind does: %o', ({ every, ...moves }) => {
  const put: { left: number; right: number; bottom: number }[] = []
  const brush = {
    zoom: 1,
    x: 0,
    put(_: unknown, x: number, y: number, width: number, height: number) {
      const left = x * this.zoom + this.x
      put.push({ left, right: left + width * this.zoom, bottom: (y + height) * this.zoom })
    },
  }
  const layer = { image: { brush }, whole: {}, box: [0, 100, every, 620], every, ...moves } as unknown as BackdropLayer
  for (const camera of [-300, 640, 5003, 90_000])
    for (const [time, below] of [[0, 0] as const, [999.5, 96] as const, [500_000, 240] as const]) {
      put.length = 0
      putBackdrop([layer], { from: -700 }, camera, time, 160, below)
      expect(put[0]?.bottom).toBeCloseTo(720 + below)
      expect(put[0]?.left).toBeLessThanOrEqual(-160)
      expect(put.at(-1)?.right).toBeGreaterThanOrEqual(1440)
      for (const [i, { left }] of put.entries()) if (i) expect(left).toBeCloseTo(put[i - 1]?.right ?? 0)
    }
})

test('ground of any size leaves room in the brush for what is drawn over it', () => {
  const gl = new Proxy(
    { canvas: { addEventListener() {} } },
    { get: (own, name) => Reflect.get(own, name) ?? (() => 1) },
  )
  const canvas = new Canvas(gl as unknown as WebGL2RenderingContext)
  canvas.resize(1, 1600, 720)
  const brush = canvas.addBrush(1)
  const part = tiles[0] as Frame
  for (let x = -6400; x < 6400; x += 64) for (let y = -6400; y < 6400; y += 64) brush.put(part, x, y, 64, 64)
  const land = brush.end
  expect(land).toBeLessThan(450)
  // mirrored and turned, at the edge of the widest screen
  brush.turn = 32
  brush.put(part, 1440 + 10, 300, -64, 64)
  expect(brush.end).toBe(land + 1)
})
