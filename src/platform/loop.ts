// The clock: 60 steps a second whatever the display does, and one picture for each of its frames.
import { STEP } from '../engine/world.ts'

/** After a stall no more than this is made up for. */
const MOST = 5
/** Steps after which it was no stall: the page was hidden, and the game goes on where it stood. */
const AWAY = 60

export interface Loop {
  /** The clock stands still until this is done. It begins to go once there is nothing left to wait for. */
  waitFor(work: Promise<unknown>): Promise<void>
}

export function openLoop(step: () => void, draw: (between: number) => void): Loop {
  let frame = 0
  let last = -Infinity
  let due = 0
  let waiting = 0

  function tick(now: number) {
    frame = requestAnimationFrame(tick)
    const passed = (now - last) / (1000 * STEP)
    last = now
    due = passed > AWAY ? 1 : Math.min(due + passed, MOST)
    while (frame && due >= 1) {
      due--
      step()
    }
    if (frame) draw(due)
  }

  return {
    async waitFor(work) {
      waiting++
      cancelAnimationFrame(frame)
      frame = 0
      await work
      if (--waiting) return
      // the first frame makes a step at once: no scene is drawn before its rules have run
      last = -Infinity
      frame = requestAnimationFrame(tick)
    },
  }
}
