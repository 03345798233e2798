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
async function open(step = () => {}) {
  const loop = openLoop(
    () => {
      steps++
      step()
    },
    (between) => shown.push(between),
  )
  await loop.waitFor(Promise.resolve())
  return loop
}

test.each([30, 60, 75, 144])('60 steps a second on a display of %i Hz', async (rate) => {
  await open()
  frame?.(1000)
  expect(steps).toBe(1)
  play(1000, 10, rate)
  expect(Math.abs(steps - 601)).toBeLessThanOrEqual(1)
  expect(shown.length).toBe(10 * rate + 1)
  expect(shown.every((between) => between >= 0 && between < 1)).toBe(true)
})

test('a stall is made up for by five steps at most, an absence by none', async () => {
  await open()
  frame?.(0)
  frame?.(500)
  expect(steps).toBe(6)
  frame?.(60_000)
  expect(steps).toBe(7)
})

test('the clock stops in the middle of a frame, and goes on once there is nothing left to wait for', async () => {
  const ends: (() => void)[] = []
  const waits: Promise<void>[] = []
  const loop = await open(() => {
    if (steps !== 3) return
    for (let i = 0; i < 2; i++) waits.push(loop.waitFor(new Promise<void>((end) => ends.push(end))))
  })
  frame?.(0)
  frame?.(80)
  expect(steps).toBe(3)
  expect(shown.length).toBe(1)
  ends[1]?.()
  await waits[1]
  expect(frame).toBeUndefined()
  ends[0]?.()
  await waits[0]
  frame?.(30_000)
  expect(steps).toBe(4)
})
