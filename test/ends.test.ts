// A wall is seen at both ends of a level: the player never runs against air, or sees a way that is closed to her.
import { expect, test } from 'vitest'
import { Key } from '../src/engine/input.ts'
import type { Thing } from '../src/engine/thing.ts'
import { levelEnd, PlayerHitBox, TiledGrassPlatform } from '../src/kinds/index.ts'
import { play } from './play.ts'

const END = 4000
/** Pixels of a wall that are drawn above its box. */
const CREST = 26

test.each([
  ['the floor', '', 600],
  ['a board', 'Jumpthru 3700,380 120x20', 380],
  ['a rope', 'ROPE 3760,330 16x200', 330],
])('a player who jumps at the end from %s has a wall before her, higher than her head', (_, lines, feet) => {
  const { level, only, put, run } = play(lines)
  const wall = level.all(levelEnd).find(({ x }) => x > END) as Thing
  const hero = only(PlayerHitBox)
  put(3760, feet - 60)
  let highest = hero.top
  for (let i = 0; i < 180; i++) {
    run(1, { keys: Key.Right | Key.Up | (i % 60 ? Key.Jump : 0) })
    highest = Math.min(highest, hero.top)
  }
  expect(hero.right).toBeCloseTo(END)
  expect(highest).toBeLessThan(feet - 200)
  expect(wall.top - CREST).toBeLessThanOrEqual(highest)
})

test('the wall stands on ground that goes on behind it out of sight, and on a ledge that ends there', () => {
  const { level } = play('TiledGrassPlatform 3700,300 300x40')
  const [ground, ledge] = level.all(TiledGrassPlatform) as [Thing, Thing]
  for (const { bottom } of level.all(levelEnd)) expect(bottom - ground.top).toBeLessThan(10)
  expect([ground.left, ground.right]).toEqual([expect.closeTo(-1120), expect.closeTo(END + 1120)])
  expect(ledge.right).toBeLessThan(END + 300)
})

test('a level with a wall of its own needs no other', () => {
  const { level } = play('TiledCastlePlatform 3960,-60 40x660')
  expect(level.all(levelEnd).map(({ x }) => x < 0)).toEqual([true])
})
