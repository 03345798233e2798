// Which presses of the player reach the game.
import { expect, test } from 'vitest'
import { Key } from '../src/engine/input.ts'
import { Controls } from '../src/platform/input.ts'

test('a press counts for one scene; only held keys and touches of the touch pad go on into the next', () => {
  const controls = new Controls()
  controls.touch(7, 100, 100)
  controls.mouse(640, 360, true)
  controls.press('ArrowRight')
  expect(controls.take(0)).toMatchObject({ mouse: true, touch: true, pointers: { length: 2 } })

  controls.settle()
  controls.drag(7, 110, 100)
  controls.mouse(640, 360, true)
  const thumb = { x: 110, old: true }
  expect(controls.take(0)).toMatchObject({ keys: Key.Right, mouse: false, touch: false, pointers: [thumb] })
  controls.mouse(650, 360, true)
  expect(controls.take(0)).toMatchObject({ mouse: false, pointers: [thumb, { x: 650 }] })

  controls.lift(7)
  controls.touch(7, 100, 100)
  expect(controls.take(0)).toMatchObject({ touch: true, pointers: [{ x: 650 }, { old: false }] })
})

test('a mouse that has rested since the scene before can click', () => {
  const controls = new Controls()
  controls.mouse(640, 360, false)
  controls.settle()
  controls.mouse(640, 360, false)
  expect(controls.take(0).pointers).toEqual([])
  controls.mouse(640, 360, true)
  expect(controls.take(0)).toMatchObject({ mouse: true, pointers: [{ x: 640, y: 360 }] })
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

test('a key confirms when it is pressed, not while it is held', () => {
  const controls = new Controls()
  for (const fresh of [true, false]) {
    expect(controls.press('Enter')).toBe(true)
    expect(controls.take(0).confirm).toBe(fresh)
  }
})

test('the letters that signs name count wherever a keyboard has them', () => {
  const controls = new Controls()
  for (const [place, letter, key] of [
    ['KeyX', 'ч', Key.Shoot],
    ['KeyB', 'x', Key.Shoot],
    ['KeyB', 'X', Key.Shoot],
    ['KeyR', 'p', Key.Pause],
    ['KeyB', 'b', 0],
  ] as const) {
    controls.press(place, letter)
    expect(controls.take(0).keys).toBe(key)
    controls.release(place)
    expect(controls.take(0).keys).toBe(0)
  }
})

test('a page without focus holds no key, touch or mouse button down', () => {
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
