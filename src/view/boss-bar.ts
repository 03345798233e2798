// A boss's life. It comes with him: his face flies from him to its place, and his bar unrolls from it. When he has
// fallen it goes.
import type { Thing } from '../engine/thing.ts'
import type { World } from '../engine/world.ts'
import { type Brush, putFrame } from './brush.ts'
import { pictureName } from './cast.ts'
import type { Gallery, Picture } from './gallery.ts'

/** Where his face ends up, and how large it is; then the bar, as long for every boss. */
const FACE = { x: 50, y: 109, size: 1 }
const BAR = { x: 90, y: 101, length: 458, high: 0.8 }
/** What one hit takes of his life. */
const HIT = 100

/** Steps: his face looms over him, flies, and then the bar unrolls; and how long all of it takes to go. */
const LOOMS = 16
const FLIES = 26
const UNROLLS = 24
const GOES = 40
/** How large it looms. */
const LARGE = 2.2

const ease = (t: number) => {
  const part = Math.max(0, Math.min(1, t))
  return part * part * (3 - 2 * part)
}

export class BossBar {
  readonly boss: Thing | undefined
  private readonly face: Picture | undefined
  private readonly groove: Picture | undefined
  private readonly life: Picture | undefined
  private readonly mark: Picture | undefined
  private whole = 0
  /** Steps since he was first seen, and since he fell. */
  private age = -1
  private gone = 0

  constructor(world: World, gallery: Gallery) {
    const { look, things } = world
    const isFight = things.some(({ is, layer }) => is.role === 'bossLife' && layer === 'Screen')
    this.boss = isFight ? things.find(({ is, layer }) => is.role === 'boss' && !layer) : undefined
    if (!this.boss) return
    const find = (name: string) => gallery.find(name, look.theme)
    this.face = find(`${pictureName(this.boss, look)}Face`)
    this.groove = find('bossGroove')
    this.life = find('bosslife')
    this.mark = find('bossMark')
  }

  get isThere() {
    return this.age >= 0 && this.gone < GOES
  }

  step(passed: number, left: number, top: number, right: number, bottom: number) {
    const { boss } = this
    if (!boss) return
    const isSeen = boss.x > left && boss.x < right && boss.top < bottom && boss.bottom > top
    if (this.age >= 0 || (isSeen && boss.visible)) this.age += passed
    if (boss.gone) this.gone += passed
  }

  /** `x`, `y`: where he is on the screen; `aside` trembles when he is hit. */
  put(brush: Brush, width: number, x: number, y: number, aside: number, opacity: number) {
    if (!this.isThere) return
    this.whole = Math.max(this.whole, width)
    const { age, whole } = this
    brush.opacity = opacity * (1 - this.gone / GOES)
    const unrolled = ease((age - LOOMS - FLIES + 6) / UNROLLS)
    if (unrolled) {
      const long = BAR.length * unrolled
      putFrame(brush, this.groove?.frames[0]?.[0], FACE.x + aside, BAR.y, unrolled, 1)
      const at = BAR.x + aside
      putFrame(brush, this.life?.frames[0]?.[0], at, BAR.y, (long * Math.max(0, width)) / whole, BAR.high)
      for (let left = whole - HIT; left > 0; left -= HIT)
        putFrame(brush, this.mark?.frames[0]?.[0], at + (long * left) / whole, BAR.y, 1, 1)
    }
    const way = ease((age - LOOMS) / FLIES)
    const size = FACE.size * (LARGE * ease(age / LOOMS) * (1 - way) + way)
    putFrame(brush, this.face?.frames[0]?.[0], x + (FACE.x - x) * way + aside, y + (FACE.y - y) * way, size, size)
  }
}
