// How things leave the play: flattened, knocked away, in pieces.
import type { Thing } from '../engine/thing.ts'
import type { Frame } from './brush.ts'
import type { Effects } from './effects.ts'

/** Times in steps. */
const FLAT = 9
const KNOCKED = 26
const REBOUND = 12
const CRUMBLING = 42

/** By how much faster stones fall with every step. */
const WEIGHT = 1
/** Pieces are drawn with their outlines: this much closer they lie. */
const OUTLINE = 6

export const random = (from: number, to: number) => from + Math.random() * (to - from)

/** A stomped foe lies flat for a moment; then a puff is left of it. */
export function flatten(effects: Effects, { x, y, left, right, bottom, flip }: Thing, frame: Frame) {
  const middle = (left + right) / 2
  const high = 0.36
  effects.toss(frame, x, bottom - (bottom - y) * high, FLAT, { wide: flip ? -1.3 : 1.3, high })
  effects.show('dust', middle - 44, bottom, 16, { vx: -1.5 })
  effects.show('dust', middle + 44, bottom, 16, { vx: 1.5, wide: -1 })
  effects.show('puff', middle, bottom - 12, 18, { age: -FLAT })
}

/** A foe flies off the way the ball flew. */
export function knock(effects: Effects, { x, y, left, right, flip }: Thing, frame: Frame, ball: Thing) {
  const way = Math.sign(ball.vx)
  effects.toss(frame, x, y, KNOCKED, { wide: flip ? -1 : 1, vx: way * 6, vy: -8, weight: 0.6, spin: way * 7 })
  effects.show('hit', way < 0 ? right : left, ball.y, 10)
}

/** A ball ends at a wall. */
export function rebound(effects: Effects, { x, y, vx, scaleX, scaleY }: Thing, frame: Frame) {
  const way = -Math.sign(vx)
  effects.show('puff', x, y, 9, { wide: 0.3, high: 0.3 })
  effects.toss(frame, x, y, REBOUND, { wide: scaleX, high: scaleY, vx: way * 3, vy: -3, weight: 0.5, spin: way * 9 })
}

/** Pieces are laid like bricks and fall, the lowest first: onto what the thing stood on, or out of sight. */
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
    effects.toss(piece, middleX, middleY, CRUMBLING, {
      rests: random(0, 3) + (bottom - y) / 70,
      flies: stood ? (Math.sqrt(vy * vy + 2 * WEIGHT * depth) - vy) / WEIGHT : Infinity,
      vx: way * random(0.6, 2.6),
      vy,
      weight: WEIGHT,
      spin: way * random(1, 5),
    })
    if (i % 3 === 0) effects.show('puff', middleX, middleY, 18, { wide: 0.7, high: 0.7, age: random(-9, 0) })
    x += width
    if (x + width / 2 < right) continue
    x = left
    y += height
  }
}
