// Searches for runs go back to a moment and play on from there.
import { expect, test } from 'vitest'
import { Key } from '../src/engine/input.ts'
import { comeBack, keep } from '../src/engine/snapshot.ts'
import { play } from './play.ts'

test('from a moment that is kept, everything goes on as it did the first time', () => {
  const { level, run } = play(`
    cannon 1400,600
    piranha 900,600
    boundfish 700,600
    SlimeWalk 500,600
    GoRight 400,560 10x40
    GoLeft 800,560 10x40
    Coin 230,560`)
  const playOn = () => {
    run(40, { keys: Key.Right })
    run(80, { keys: Key.Shoot | Key.Jump })
    const { Score, Ammo, things } = level
    return { Score, Ammo, things: things.map(({ id, x, y, frame, clock }) => ({ id, x, y, frame, clock })) }
  }
  run(10)
  const moment = keep(level)
  const first = playOn()
  comeBack(level, moment)
  expect(playOn()).toEqual(first)
  comeBack(level, moment)
  expect(playOn()).toEqual(first)
})
