// The clock on displays of any speed.
import { beforeEach, expect, test, vi } from 'vitest'
import { openLoop } from '../src/platform/loop.ts'

let frame: ((now: number) => void) | undefined
let steps: number
let shown: number[]

beforeEach(() => {
  frame = undefined
  steps = 0
  shown = []
  vi.stubGlobal('requestAnimationFrame', (next: (now: number) => void) => {
    frame = next
    return 1
  })
  vi.stubGlobal('cancelAnimationFrame', () => {
    frame = undefined
  })
})

function play(from: number, seconds: number, rate: number) {
  for (let i = 1; i <= seconds * rate; i++) frame?.(from + (i * 1000) / rate)
}
const open = (step = () => {}) =>
  openLoop(
    () => {
      steps++
      step()
    },
    (between) => shown.push(between),
  )

test.each([30, 60, 75, 144])('60 steps a second on a display of %i Hz', (rate) => {
  open().start()
  frame?.(1000)
  expect(steps).toBe(1)
  play(1000, 10, rate)
  expect(Math.abs(steps - 601)).toBeLessThanOrEqual(1)
  expect(shown.length).toBe(10 * rate + 1)
  expect(shown.every((between) => between >= 0 && between < 1)).toBe(true)
})

test('a stall is made up for by five steps at most, an absence by none', () => {
  open().start()
  frame?.(0)
  frame?.(500)
  expect(steps).toBe(6)
  frame?.(60_000)
  expect(steps).toBe(7)
})

test('stops in the middle of a frame when the scene changes', () => {
  const loop = open(() => steps === 3 && loop.stop())
  loop.start()
  frame?.(0)
  frame?.(80)
  expect(steps).toBe(3)
  expect(frame).toBeUndefined()
  expect(shown.length).toBe(1)
})
