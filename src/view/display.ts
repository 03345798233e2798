// The display gives way to her and her friend: as long as one of them is behind one half of it, that half is nearly
// clear. A foe there matters only while she is high up herself. Her life, her balls and her coins can always be read.
import type { Thing } from '../engine/thing.ts'

/** From places in the scene to those on the screen, of 1280 by 720 and a margin on either side. */
export interface OnScreen {
  x(x: number): number
  y(y: number): number
  margin: number
}

/** With her head above this she is high up. */
const HIGH = 200

/** The heart beside her life; the frame behind it is a thing of its own. */
const HEART = 'lifeFront'

/** How much of it stays, and the steps that it takes to go and to come back. */
const CLEAR = 0.3
const GOES = 8
const COMES = 30

/** Where its two halves lie, and how low the row of the hero and that of a boss reach, in game pixels. */
const LEFT = [16, 566] as const
const RIGHT = [846, 1256] as const
const ROW = 66
const BOSS_ROW = 146
/** Who comes as near as this is as good as behind it: it is clear when he arrives. */
const AROUND = 24

export class Display {
  private left = 1
  private right = 1

  step(passed: number, actors: readonly { thing: Thing }[], onScreen: OnScreen, hasBoss: boolean) {
    let [left, right] = [1, 1]
    const isHigh = actors.some(({ thing }) => thing.is.role === 'hero' && onScreen.y(thing.top) < HIGH)
    for (const { thing } of actors) {
      const { role } = thing.is
      const isSeen = role === 'hero' || role === 'companion' || (role === 'foe' && isHigh)
      if (!isSeen || !thing.visible || !thing.opacity) continue
      const [head, feet] = [onScreen.y(thing.top), onScreen.y(thing.bottom)]
      if (feet < 0) continue
      // it does no harm if only the tip of somebody large is behind it
      const top = head + (feet - head) / 5 - AROUND
      const isBehind = ([from, to]: readonly [number, number], beside: number, low: number) =>
        top < low && onScreen.x(thing.left) - AROUND < to + beside && onScreen.x(thing.right) + AROUND > from + beside
      if (isBehind(LEFT, -onScreen.margin, hasBoss ? BOSS_ROW : ROW)) left = CLEAR
      if (isBehind(RIGHT, onScreen.margin, ROW)) right = CLEAR
    }
    this.left = toward(this.left, left, passed)
    this.right = toward(this.right, right, passed)
  }

  /** How much is seen of something that lies on the screen. Buttons under thumbs never change. */
  shown({ anchor, foot, is, kind, text }: Thing) {
    if (foot || !anchor) return 1
    if (kind.name === HEART || text) return 1
    const shown = anchor < 0 ? this.left : this.right
    // whoever is behind them shines through, and they can still be read
    if (is.role === 'life' || is.role === 'bossLife') return (2 + shown) / 3
    return is.role === 'lifeFrame' ? shown : Math.sqrt(shown)
  }
}

const toward = (now: number, then: number, steps: number) =>
  then < now ? Math.max(then, now - steps / GOES) : Math.min(then, now + steps / COMES)
