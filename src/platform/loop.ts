// The clock: 60 steps a second whatever the display does, and one picture for each of its frames.
import { STEP } from '../engine/world.ts'

/** At most so many steps are made up for after a stall. */
const MOST = 5
/** After a gap of more steps than this, the page was hidden: the game goes on where it stood, and makes up for none. */
const AWAY = 60

export interface Loop {
  /** Stops the clock until all work that it waits for is done. Before the first call it doesn't run at all. */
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
