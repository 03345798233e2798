// Searches for runs go back to a moment and play on from there.
import { expect, test } from 'vitest'
import { Key } from '../src/engine/input.ts'
import { comeBack, keep } from '../src/engine/snapshot.ts'
import { Coin, PlayerHitBox, TiledGrassPlatform } from '../src/kinds/index.ts'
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

test('what rules do to the scene and to bodies is undone and done again', () => {
  const { level, only } = play('Coin 900,560')
  const hero = only(PlayerHitBox)
  const coin = only(Coin)
  const { body } = hero
  if (!body) throw new Error('the hero has no body')
  const look = () => ({
    things: level.things.map(({ id }) => id),
    coins: level.all(Coin).map(({ id, gone }) => [id, gone]),
    hero: [hero.x, hero.y, hero.left, body.gravity, body.active, body.ground?.id],
  })
  const [before, lookedBefore] = [keep(level), look()]

  level.remove(coin)
  level.create(Coin, 300, 300)
  level.place(hero, 2000, 100)
  body.gravity = 600
  body.active = false
  const [after, lookedAfter] = [keep(level), look()]
  expect(lookedAfter).not.toEqual(lookedBefore)

  comeBack(level, before)
  expect(look()).toEqual(lookedBefore)
  comeBack(level, after)
  expect(look()).toEqual(lookedAfter)
})

test('every field of a thing comes back, of the ground too', () => {
  const { level, only } = play('')
  const ground = only(TiledGrassPlatform) as unknown as Record<string, unknown>
  const others: Record<string, (value: never) => unknown> = {
    number: (value: number) => value + 1,
    boolean: (value: boolean) => !value,
    string: () => 'another',
  }
  // the world's lists tell whether a thing is gone, and its id never changes
  const changing = Object.keys(ground).filter((name) => name !== 'id' && name !== 'gone')
  for (const name of changing) {
    const value = ground[name]
    const other = others[typeof value]?.(value as never)
    if (other === undefined) continue
    const before = keep(level)
    ground[name] = other
    const after = keep(level)
    comeBack(level, before)
    expect(ground[name], name).toBe(value)
    comeBack(level, after)
    expect(ground[name], name).toBe(other)
    comeBack(level, before)
  }
})
