// How things other than the player are drawn at this moment: a boss that was hit trembles, a raft gives way under her.
import type { Thing } from '../../engine/thing.ts'
import type { World } from '../../engine/world.ts'
import { BALL } from '../effects/shots.ts'
import type { Hero } from '../player/hero.ts'
import type { Actor } from './cast.ts'

/** Steps for which a boss that was hit is white. */
const WHITE = 4
/** Steps for which a bar that has lost life trembles, and a boss with its own. */
const SHAKE = 16
/** Steps for which a heart shakes its head, and the bar of life shows that it is full. */
const SPARE = 24
/** Steps in which a number hops when it changes. */
const HOP = 8
/** How large a touch button is under a finger. */
const PRESSED = 0.94
/** A friend who is nearer to the player than this, in pixels, would be hidden behind her. */
const CLOSE = 80
/** Pixels that such a friend is drawn beside his place at most. */
const BESIDE = 40

/** How a thing is drawn at this moment, where that isn't as usual. */
export interface Pose {
  /** Pixels from its place. */
  x?: number
  y?: number
  size?: number
  /** How much plain white covers it: 0 to 255. */
  glow?: number
  opacity?: number
}

const hop = (since: number, lasts: number) => (since < lasts ? -5 * Math.sin((since / lasts) * Math.PI) : 0)
const shakeHead = (since: number) => (since < SPARE ? 7 * Math.sin((since / SPARE) * Math.PI * 4) : 0)
const shine = (since: number) => 120 * Math.max(0, 1 - since / SPARE)
const tremble = (since: number) => (since < SHAKE ? Math.sin(since * 1.9) * 5 * (1 - since / SHAKE) : 0)

export class Poses {
  /** Steps since the boss was hurt. */
  sinceBossHurt = Infinity
  private readonly world: World
  private readonly hero: Hero
  /** The heart that was touched last while life was full, and steps since then. */
  private spare: Thing | undefined
  private sinceSpare = SPARE

  constructor(world: World, hero: Hero) {
    this.world = world
    this.hero = hero
  }

  step(passed: number) {
    this.sinceBossHurt += passed
    this.sinceSpare += passed
  }

  /** A heart is touched, and life is full. */
  decline(heart: Thing) {
    if (this.sinceSpare < SPARE) return
    this.spare = heart
    this.sinceSpare = 0
  }

  of({ thing, textSince }: Actor): Pose {
    const pose = this.byRole(thing)
    const since = this.world.time - textSince
    return thing.text && since < HOP ? { ...pose, y: hop(since, HOP) } : pose
  }

  private byRole(thing: Thing): Pose {
    const { hero, sinceBossHurt, sinceSpare } = this
    switch (thing.is.role) {
      case 'companion':
        return { x: this.beside(thing) }
      case 'ball':
        return { size: Math.max(1, BALL / (thing.bottom - thing.top)) }
      case 'treasure':
        // a coin that was taken is a small white one, so that it doesn't look like one that is left
        if (thing.opacity < 255) return { size: (1 + thing.opacity / 255) / 2, glow: 200 }
        return { x: thing === this.spare ? shakeHead(sinceSpare) : 0 }
      case 'life':
      case 'lifeFrame':
        return { x: tremble(hero.sinceHurt), y: hop(sinceSpare, SPARE), glow: shine(sinceSpare) }
      case 'boss':
        return { x: tremble(sinceBossHurt), glow: sinceBossHurt < WHITE ? 230 : 0 }
      case 'bossLife':
        return { x: tremble(sinceBossHurt) }
      case 'pad':
        return this.world.over(thing.kind).length ? { size: PRESSED, glow: 170, opacity: 255 } : {}
      default:
        return { y: hero.sagOf(thing) }
    }
  }

  private beside({ x, bottom }: Thing) {
    const { player } = this.hero
    const away = player ? Math.hypot(x - player.x, bottom - player.bottom) : CLOSE
    return BESIDE * Math.max(0, 1 - away / CLOSE)
  }
}
