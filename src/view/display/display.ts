// The display gives way: as long as the player, her friend or a boss is behind one half of it, that half is nearly clear.
// For a foe it does so only while she is high up herself. Her life, her balls and her coins can always be read.
import type { Thing } from '../../engine/thing.ts'
import type { OnScreen } from '../camera.ts'

/** The player is high up when her head is above this y of the picture. */
const HIGH = 200

/** The kind of the heart beside her bar of life. It is always seen in full. */
const HEART = 'lifeFront'

/** The part of its opacity that a half keeps when it gives way. */
const CLEAR = 0.3
/** Steps in which a half would turn quite clear. */
const GOES = 8
/** Steps in which it would come back from there. */
const COMES = 30

/** The left and right end of each half, in game pixels. */
const LEFT = [16, 566] as const
const RIGHT = [846, 1256] as const
/** The y down to which the player's row reaches. */
const ROW = 66
/** The y down to which a boss's bar below it reaches. */
const BOSS_ROW = 146
/** The display begins to give way at this distance, in pixels, and so is clear in time. */
const AROUND = 24

export class Display {
  /** How much is seen of each half, from 0 to 1. */
  private left = 1
  private right = 1

  step(passed: number, actors: readonly { thing: Thing }[], camera: OnScreen, hasBoss: boolean) {
    let [left, right] = [1, 1]
    const isHigh = actors.some(({ thing }) => thing.is.role === 'hero' && camera.screenY(thing.top) < HIGH)
    for (const { thing } of actors) {
      const { role } = thing.is
      const isSeen = role === 'hero' || role === 'companion' || role === 'boss' || (role === 'foe' && isHigh)
      if (!isSeen || !thing.visible || !thing.opacity) continue
      const [head, feet] = [camera.screenY(thing.top), camera.screenY(thing.bottom)]
      if (feet < 0) continue
      // it does no harm if only the top fifth of a large foe is behind it, or the upper half of a boss
      const top = head + (feet - head) / (role === 'boss' ? 2 : 5) - AROUND
      const isBehind = ([from, to]: readonly [number, number], beside: number, low: number) =>
        top < low &&
        camera.screenX(thing.left) - AROUND < to + beside &&
        camera.screenX(thing.right) + AROUND > from + beside
      if (isBehind(LEFT, -camera.margin, hasBoss ? BOSS_ROW : ROW)) left = CLEAR
      if (isBehind(RIGHT, camera.margin, ROW)) right = CLEAR
    }
    this.left = toward(this.left, left, passed)
    this.right = toward(this.right, right, passed)
  }

  /** How much is seen of something that lies on the screen. Buttons under thumbs never change. */
  shown({ anchor, foot, is, kind, text }: Thing) {
    if (foot || !anchor) return 1
    if (kind.name === HEART || text) return 1
    const shown = anchor < 0 ? this.left : this.right
    // what is behind these bars shines through, and they can still be read
    if (is.role === 'life' || is.role === 'bossLife') return (2 + shown) / 3
    return is.role === 'lifeFrame' ? shown : Math.sqrt(shown)
  }
}

const toward = (now: number, then: number, steps: number) =>
  then < now ? Math.max(then, now - steps / GOES) : Math.min(then, now + steps / COMES)
