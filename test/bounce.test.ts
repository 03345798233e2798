// The behaviour by which things bounce off others.
import { expect, test } from 'vitest'
import '../src/kinds/bounce.ts'
import { noInput } from '../src/engine/input.ts'
import { defineKind } from '../src/engine/kind.ts'
import { step } from '../src/engine/step.ts'
import { type Rule, World } from '../src/engine/world.ts'
import type { Bounce } from '../src/kinds/bounce.ts'

const box = [-10, -10, 10, 10] as const
const Ball = defineKind('bouncing ball', { box, z: 0, behaviors: { 'Bounce::Bounce': { OldX: 7 } } })
const Wall = defineKind('bouncy wall', { box: [-10, -500, 10, 500], z: 0 })

function scene() {
  const world = new World()
  const ball = world.create(Ball, 0, 0)
  world.create(Wall, 100, 0)
  world.send(ball, 300, 60)
  const bounce = ball.behaviors.get('Bounce::Bounce') as Bounce
  return { world, ball, bounce }
}

test('a ball comes back from a wall at the angle at which it came, once a contact', () => {
  const { world, ball, bounce } = scene()
  expect(bounce.OldX).toBe(0)
  const rule: Rule = (world) => bounce.BounceOff(world.all(Wall))
  for (let i = 0; i < 60; i++) step(world, [rule], noInput)
  expect([ball.forceX, ball.forceY]).toEqual([-300, 60])
  expect(ball.x).toBeLessThan(0)
  expect(bounce.NormalAngle).toBe(180)
  expect(bounce.OldForceLength).toBeCloseTo(Math.hypot(300, 60))
})

test('without a call of BounceOff a ball flies on, and new data overwrites only what it changes', () => {
  const { world, ball, bounce } = scene()
  for (let i = 0; i < 60; i++) step(world, [], noInput)
  expect(ball.x).toBeCloseTo(300)
  bounce.OldY = 5
  expect(bounce.update({ OldX: 7, OldY: 1 }, { OldX: 9, OldY: 1 })).toBe(true)
  expect([bounce.OldX, bounce.OldY]).toEqual([9, 5])
})
