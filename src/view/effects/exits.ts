// How things leave the play: flattened, knocked away, in pieces.
import type { Thing } from '../../engine/thing.ts'
import type { Frame } from '../graphics/brush.ts'
import { lay } from '../graphics/stretch.ts'
import type { Effect, Effects } from './effects.ts'

/** Steps for which a stomped foe lies flat. */
const FLAT = 9
/** Steps for which pieces of ground are seen to fall, at least. */
const CRUMBLING = 42
/** Steps for which a beaten boss trembles before it bursts. */
export const SUFFERING = 38
/** A boss bursts into so many pieces across, and as many down, if it has no drawn ones. */
const GRID = 6

/** By how many pixels a step stones fall faster with every step. */
const WEIGHT = 1
/** Pixels by which pieces overlap: they are drawn with their outlines. */
const OUTLINE = 6
/** One puff of smoke fills so many pixels, across and down. */
const SMOKE = 60

export const random = (from: number, to: number) => from + Math.random() * (to - from)

/** The scale of a thing's frames across: below 0 it looks the other way. */
const wideness = ({ flip, scaleX }: Thing) => (flip ? -scaleX : scaleX)

/** A thing that is gone is still seen for so many steps: it stands there, or does `more`. */
export function linger(effects: Effects, thing: Thing, frame: Frame, lasts: number, more?: Partial<Effect>) {
  effects.toss(frame, thing.x, thing.y, lasts, { wide: wideness(thing), high: thing.scaleY, ...more })
}

/** A stomped foe lies flat for a moment; then a puff is left of it. */
export function flatten(effects: Effects, thing: Thing, frame: Frame) {
  const { left, right, bottom, scaleY } = thing
  const middle = (left + right) / 2
  const high = 0.36
  const y = bottom - (bottom - thing.y) * high
  linger(effects, thing, frame, FLAT, { y, wide: 1.3 * wideness(thing), high: high * scaleY })
  effects.show('dust', middle - 44, bottom, { vx: -1.5 })
  effects.show('dust', middle + 44, bottom, { vx: 1.5, wide: -1 })
  effects.show('puff', middle, bottom - 12, { age: -FLAT })
}

/** A foe flies off the way the ball flew. */
export function knock(effects: Effects, thing: Thing, frame: Frame, ball: Thing) {
  const way = Math.sign(ball.vx)
  linger(effects, thing, frame, 26, { vx: way * 6, vy: -8, weight: 0.6, spin: way * 7 })
  effects.show('hit', way < 0 ? thing.right : thing.left, ball.y)
}

/** A ball ends at a wall. */
export function rebound(effects: Effects, ball: Thing, frame: Frame) {
  const way = -Math.sign(ball.vx)
  effects.show('puff', ball.x, ball.y, { lasts: 9, wide: 0.3, high: 0.3 })
  linger(effects, ball, frame, 12, { wide: ball.scaleX, vx: way * 3, vy: -3, weight: 0.5, spin: way * 9 })
}

/** Pieces laid like bricks fall, the lowest first: onto the ground that the thing `stood` on, or out of sight. */
export function crumble(effects: Effects, thing: Thing, pieces: readonly Frame[], stood: boolean) {
  const { left, top, right, bottom } = thing
  let x = left
  let y = top
  for (let i = 0; y < bottom - OUTLINE; i++) {
    const piece = pieces[i % pieces.length] as Frame
    const width = piece.width - OUTLINE
    const height = piece.height - OUTLINE
    const middleX = x + width / 2
    const middleY = y + height / 2
    const way = middleX < (left + right) / 2 ? -1 : 1
    const vy = random(-3, 0)
    const depth = Math.max(0, bottom - y - height - random(0, 40))
    const vx = way * random(0.6, 2.6)
    const rests = random(0, 3) + (bottom - y) / 70
    const flies = stood ? (Math.sqrt(vy * vy + 2 * WEIGHT * depth) - vy) / WEIGHT : Infinity
    const flight = { rests, flies, vx, vy, weight: WEIGHT, spin: way * random(1, 5) }
    // those of a high wall are longer on their way
    const lasts = stood ? Math.max(CRUMBLING, rests + flies + 10) : CRUMBLING
    effects.toss(piece, middleX, middleY, lasts, flight)
    if (i % 3 === 0) effects.show('puff', middleX, middleY, { wide: 0.7, high: 0.7, age: random(-9, 0) })
    if (i % 3 === 1 && stood)
      effects.show('dust', middleX + vx * flies, bottom, {
        lasts: 18,
        wide: -1.6 * way,
        high: 1.6,
        age: -rests - flies,
      })
    x += width
    if (x + width / 2 < right) continue
    x = left
    y += height
  }
}

/** Smoke is left of a large thing that has no pieces. */
export function dissolve(effects: Effects, { left, top, right, bottom }: Thing) {
  const count = Math.ceil(((right - left) * (bottom - top)) / SMOKE ** 2)
  for (let i = 0; i < count; i++)
    effects.show('puff', random(left, right), random(top, bottom), { age: random(-12, 0) })
}

/** Cuts a frame into a grid of pieces, each with its origin in its middle, and tells where that lay. */
function shatter(frame: Frame) {
  const width = frame.width / GRID
  const height = frame.height / GRID
  const strip = (i: number, size: number) => ({ from: i * size, to: (i + 1) * size, at: 0, size })
  return Array.from({ length: GRID * GRID }, (_, i) => {
    const [column, row] = [i % GRID, Math.floor(i / GRID)]
    const piece = lay(frame, strip(column, width), strip(row, height), -width / 2, -height / 2)
    return { piece, x: frame.left + (column + 0.5) * width, y: frame.top + (row + 0.5) * height }
  })
}

/** A boss trembles under blow after blow; then it bursts, and what is left of it rains down. */
export function collapse(effects: Effects, thing: Thing, frame: Frame, drawn: readonly Frame[]) {
  const { x, y, left, right, top, bottom, scaleY } = thing
  const wide = wideness(thing)
  linger(effects, thing, frame, SUFFERING, { suffers: true })
  for (let age = 0; age > -SUFFERING; age -= 8) {
    const place = [random(left, right), random(top, bottom)] as const
    effects.show('hit', ...place, { age })
    effects.show('puff', ...place, { age: age - 5 })
  }
  for (const { piece, x: aside, y: below } of shatter(frame)) {
    const own = drawn[Math.floor(random(0, drawn.length))] ?? piece
    const flight = { vx: (aside * wide) / 9 + random(-2, 2), vy: random(-15, -4), weight: 0.6, spin: random(-7, 7) }
    const looks = { wide, high: scaleY, age: -SUFFERING }
    effects.toss(own, x + aside * wide, y + below * scaleY, 60, { ...flight, ...looks })
  }
  const size = Math.max(1, (bottom - top) / 130)
  burst(effects, (left + right) / 2, (top + bottom) / 2, size, SUFFERING)
}

/** A bang: a large star, and smoke on all sides. */
export function burst(effects: Effects, x: number, y: number, size: number, delay = 0) {
  effects.show('hit', x, y, { lasts: 12, age: -delay, wide: 2.4 * size, high: 2.4 * size })
  for (let i = 0; i < 12; i++) {
    const [across, down] = [Math.cos((i * Math.PI) / 6), Math.sin((i * Math.PI) / 6)]
    const [far, large] = [random(30, 80) * size, random(0.7, 1.2) * size]
    const flight = { vx: across * 4 * size, vy: down * 3 * size, age: -delay - random(2, 6) }
    effects.show('puff', x + across * far, y + down * far, { lasts: 26, wide: large, high: large, ...flight })
  }
}
