// What reaches the game of the player's presses.
import { expect, test } from 'vitest'
import { Key } from '../src/engine/input.ts'
import { Controls } from '../src/platform/input.ts'

test('a press counts for one scene', () => {
  const controls = new Controls()
  controls.touch(7, 100, 100)
  controls.mouse(640, 360, true)
  controls.press('ArrowRight')
  expect(controls.take(0)).toMatchObject({ mouse: true, touch: true, pointers: { length: 2 } })

  controls.settle()
  controls.drag(7, 110, 100)
  controls.mouse(640, 360, true)
  expect(controls.take(0)).toMatchObject({ keys: Key.Right, mouse: false, touch: false, pointers: [] })

  // the resting mouse counts once it moves, its button once it was let go
  controls.mouse(650, 360, true)
  expect(controls.take(0)).toMatchObject({ mouse: false, pointers: [{ x: 650 }] })
  controls.lift(7)
  controls.touch(8, 100, 100)
  controls.mouse(650, 360, false)
  controls.mouse(650, 360, true)
  expect(controls.take(0)).toMatchObject({ mouse: true, touch: true, pointers: { length: 2 } })
})

test('presses shorter than a step count for one', () => {
  const controls = new Controls()
  controls.press('Space')
  controls.release('Space')
  controls.mouse(10, 10, true)
  controls.mouse(10, 10, false)
  controls.touch(1, 200, 300)
  controls.lift(1)
  expect(controls.take(0)).toMatchObject({ keys: Key.Jump, mouse: true, touch: true, pointers: { length: 2 } })
  expect(controls.take(0)).toMatchObject({ keys: 0, mouse: false, touch: false, pointers: { length: 1 } })
})

test('a page without focus holds nothing down', () => {
  const controls = new Controls()
  controls.press('KeyD')
  controls.press('ArrowRight')
  controls.release('KeyD')
  controls.touch(1, 200, 300)
  controls.mouse(10, 10, true)
  expect(controls.take(0).keys).toBe(Key.Right)
  controls.letGo()
  expect(controls.take(0)).toMatchObject({ keys: 0, mouse: false, touch: false, pointers: [] })
})
